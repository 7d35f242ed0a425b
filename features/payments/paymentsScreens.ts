import { manageCardGroup } from './cards/ManageCardGroup';
import { financialDocumentsGroup } from './documents/FinancialDocumentsGroup';
import { installmentsGroup } from './instalments/InstallmentsGroup';
import { paymentsGroup } from './overview/PaymentsGroup';
import { postpaidPaymentsGroup } from './postpaid/PostpaidPaymentsGroup';
import { topUpsGroup } from './top-ups/TopUpsGroup';
import { paymentGroup } from './transaction/PaymentGroup';

/** All screens about money. */
export const paymentsScreens = [
  ...paymentsGroup,
  ...postpaidPaymentsGroup,
  ...paymentGroup,
  ...financialDocumentsGroup,
  ...installmentsGroup,
  ...topUpsGroup,
  ...manageCardGroup,
];
