export { accountEmailKey, useAccountEmailQuery } from './api/accountEmail';
export { type InstallmentPlan, useInstallmentPlansQuery } from './api/installmentPlans';
export { tileVariant } from './balances/components/tileVariant';
export { useBalancePayment } from './balances/useBalancePayment';
export { useLinks } from './balances/useLinks';
export { usePrepaidPayments } from './balances/usePrepaidPayments';
export { useSubscriptionEmail } from './balances/useSubscriptionEmail';
export { convertStringToNumber, formatBankAccountNumber } from './formatters';
export { paymentsGroup, PaymentsMainView, PostpaidPayments } from './PaymentsGroup';
export { transactionScreens } from './transaction/transactionScreens';
export { documentScreens } from './documents/documentScreens';
export { Installments, InstallmentsTile, instalmentScreens } from './instalments/instalmentScreens';
export { type InstallmentPlanItem, useInstallments } from './instalments/useInstallments';
export { topUpScreens } from './top-ups/topUpScreens';
export type { TopUp } from './api/topUps';
export { useTopUpHistory } from './top-ups/useTopUpHistory';
export { usePaymentReferenceQuery } from './cards/api';
export {
  CardOperatorConsents,
  CardOperatorEmail,
  manageCardGroup,
  MsisdnCardTile,
} from './cards/ManageCardGroup';
export { CardOperatorTerms } from './cards/CardOperatorTerms';
export { useCardAdding } from './cards/useCardAdding';
export { useCardOperation } from './cards/useCardOperation';
