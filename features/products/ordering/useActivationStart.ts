import { useEventPublisher } from '@/core/events';
import { usePaymentReferencePendingOperation } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';

import type { SelectedProduct } from '../useSelectedProduct';
import { showCardPendingAlert } from './showCardPendingAlert';

/** Opens the order form that fits the product and the way in which the number pays. */
export function useActivationStart(selected: SelectedProduct) {
  const navigation = useAppNavigation();
  const { contextMsisdn, publishProductsAndServicesEvent } = useEventPublisher();
  const { product, isPrepaid, isSubscription, card, cardQuery } = selected;
  const isCardPending = usePaymentReferencePendingOperation(isPrepaid ? selected.msisdn : '') === 'ADD';

  const start = () => {
    publishProductsAndServicesEvent(
      'product_activation_view',
      contextMsisdn,
      product.productId,
      product.name,
    );
    if (!isSubscription) navigation.navigate('ActivateProductView');
    else if (card) navigation.navigate('ActivateSubscriptionProductView');
    else if (isCardPending) showCardPendingAlert();
    else navigation.navigate('ActivateCardAndSubscriptionProductView');
  };
  return {
    start,
    /** For products paid by card: wait until it is known whether there is one, so that no second card is asked for. */
    cardQuery: isSubscription ? cardQuery : undefined,
  };
}
