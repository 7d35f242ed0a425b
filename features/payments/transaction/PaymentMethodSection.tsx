import { SkeletonTileWithIcon } from '@/ui-kit';

import { AmountToPay } from './AmountToPay';
import { usePaymentTransactionFeeQuery } from './api';

/** What is to be paid through one operator; its fee is asked for once it is chosen. */
export function PaymentMethodSection({ operatorId, amount }: { operatorId: string; amount: number }) {
  const { data, isLoading } = usePaymentTransactionFeeQuery(operatorId);
  if (isLoading) return <SkeletonTileWithIcon marginBottom={24} />;
  if (!data) return <AmountToPay amount={amount} />;
  const { fixAmountCommission = 0, percentageCommission = 0 } = data;
  return <AmountToPay amount={amount} commission={fixAmountCommission + amount * percentageCommission} />;
}
