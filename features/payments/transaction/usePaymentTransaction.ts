import { usePaymentTransactionMutation } from '@/core/api';
import { useAppNavigation } from '@/shell/navigation';
import type { ScrollBehavior } from '@/ui-kit';

import type { PaymentDetail } from '../PaymentDetail';
import { useTransactionActor } from './useTransactionActor';

/** Rounded by its decimal form: 12.345 times 100 is a little less than 1234.5. */
const toWholeGrosz = (amount: number) => Number(`${Math.round(Number(`${amount}e2`))}e-2`);

/** Asks the operator for a payment and opens its page. */
export function usePaymentTransaction() {
  const navigation = useAppNavigation();
  const [, send] = useTransactionActor();
  const { mutateAsync, isLoading } = usePaymentTransactionMutation();

  const startTransaction = async (
    operatorId: string,
    paymentDetails: readonly PaymentDetail[],
    scrollBehavior?: ScrollBehavior,
  ) => {
    const items = paymentDetails
      .map(({ billAccountCode, amount }) => ({ billAccountCode, amount: toWholeGrosz(amount) }))
      .filter(({ amount }) => amount > 0);
    const { url, transactionId } = (await mutateAsync({ operatorId, items }).catch(() => undefined)) ?? {};
    if (!url || !transactionId) {
      navigation.navigate('DataLoadErrorView', { onPress: () => navigation.popToTop() });
      return;
    }
    send({ type: 'Initialize', transactionId, transactionUrl: url, scrollBehavior });
    navigation.navigate('TransactionGroup');
  };

  return { startTransaction, isStarting: isLoading };
}
