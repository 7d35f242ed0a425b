import { useEventPublisher } from '@/core/events';
import { useAppNavigation } from '@/shell/navigation';

import { useSelectedProduct } from '../hooks/useSelectedProduct';

/** Opens the order form that fits the product and the way in which the number pays. */
export function useActivationStart() {
  const navigation = useAppNavigation();
  const { contextMsisdn, publishProductsAndServicesEvent } = useEventPublisher();
  const { product, isPrepaid, isSubscription, card, cardQuery, activation } = useSelectedProduct();
  const needsCard = Boolean(activation?.parameters) && isPrepaid && isSubscription;

  const start = () => {
    publishProductsAndServicesEvent(
      'product_activation_view',
      contextMsisdn,
      product.productId,
      product.name,
    );
    if (!needsCard) navigation.navigate('ActivateProductView');
    else if (card) navigation.navigate('ActivateSubscriptionProductView');
    else navigation.navigate('ActivateCardAndSubscriptionProductView');
  };
  return {
    start,
    /** Where a card pays, its answer decides which form fits: nobody is asked for a second card. */
    cardQuery: needsCard ? cardQuery : undefined,
  };
}
