import { usePaymentTransactionMutation } from '@/core/api';
import { useAppNavigation } from '@/shell/navigation';

import type { PaymentDetail } from '../PaymentDetail';
import { useTransactionActor } from './useTransactionActor';

/** Asks the operator for a payment and opens its page. */
export function usePaymentTransaction() {
  const navigation = useAppNavigation();
  const [, send] = useTransactionActor();
  const { mutateAsync, isLoading } = usePaymentTransactionMutation();

  const startTransaction = async (operatorId: string, items: PaymentDetail[]) => {
    const { url, transactionId } = (await mutateAsync({ operatorId, items }).catch(() => undefined)) ?? {};
    if (!url || !transactionId) {
      navigation.navigate('DataLoadErrorView', { onPress: () => navigation.popToTop() });
      return;
    }
    send({ type: 'Initialize', transactionId, transactionUrl: url });
    navigation.navigate('TransactionGroup');
  };

  return { startTransaction, isStarting: isLoading };
}
