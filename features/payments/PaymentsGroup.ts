import { manageCardGroup } from './cards/ManageCardGroup';
import { financialDocumentsGroup } from './documents/FinancialDocumentsGroup';
import { installmentsGroup } from './instalments/InstallmentsGroup';
import { paymentsMainGroup } from './overview/PaymentsMainGroup';
import { postpaidPaymentsGroup } from './postpaid/PostpaidPaymentsGroup';
import { topUpsGroup } from './top-ups/TopUpsGroup';
import { paymentMethodGroup } from './transaction/PaymentMethodGroup';

/** All screens about money. */
export const paymentsGroup = [
  ...paymentsMainGroup,
  ...postpaidPaymentsGroup,
  ...paymentMethodGroup,
  ...financialDocumentsGroup,
  ...installmentsGroup,
  ...topUpsGroup,
  ...manageCardGroup,
];
