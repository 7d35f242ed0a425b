export { accountEmailKey, useAccountEmailQuery } from './prepaid/api';
export { type InstallmentPlan, useInstallmentPlansQuery } from './instalments/api';
export { getBillingPeriod, getLeftOfBill } from './bills/bills';
export { BalanceTileState, getBalanceState } from './postpaid/balanceState';
export { tileVariant } from './postpaid/tileVariant';
export { useBalancePayment } from './overview/useBalancePayment';
export { useTopUpPage } from './prepaid/useLinks';
export { usePrepaidBalance } from './prepaid/usePrepaidBalance';
export { usePrepaidPayments } from './prepaid/usePrepaidPayments';
export { useSubscriptionEmail } from './prepaid/useSubscriptionEmail';
export { formatBankAccountNumber } from './formatters';
export { paymentsGroup } from './PaymentsGroup';
export { toWholeGrosz } from './wholeGrosz';
export { PaymentsMainView } from './overview/PaymentsMainGroup';
export { PostpaidPayments } from './postpaid/PostpaidPaymentsGroup';
export { Installments, InstallmentsTile } from './instalments/InstallmentsGroup';
export { inSequence, type InstallmentPlanItem, useInstallments } from './instalments/useInstallments';
export type { TopUp } from './top-ups/api';
export { useTopUpHistory } from './top-ups/useTopUpHistory';
export { usePaymentReferenceQuery } from './cards/api';
export {
  CardOperatorConsents,
  CardOperatorEmail,
  manageCardGroup,
  MsisdnCardTile,
} from './cards/ManageCardGroup';
export { CardOperatorTerms } from './cards/CardOperatorTerms';
export { usePaymentOperatorCardActivation } from './cards/usePaymentOperatorCardActivation';
export { usePaymentReferencePendingOperation } from './cards/usePaymentReferencePendingOperation';
