import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import type { useProducts } from '@/core/products';
import { useAppNavigation } from '@/shell/navigation';

type Products = Pick<ReturnType<typeof useProducts>, 'pendingProducts' | 'isLoading' | 'refetch'>;

/** What happens each time the customer comes to the products. */
export function useProductsFocus(
  { pendingProducts, isLoading, refetch }: Products,
  scrollToEnd: () => void,
  scrollToBottom = false,
) {
  const navigation = useAppNavigation();
  const { contextMsisdn, publishProductsAndServicesEvent } = useEventPublisher();

  useFocusEffect(
    useCallback(
      () => publishProductsAndServicesEvent('packages_services_view', contextMsisdn),
      [publishProductsAndServicesEvent, contextMsisdn],
    ),
  );
  // What was ordered may have come meanwhile. The ids, not the list: each answer may bring a new list of the same.
  const pending = pendingProducts.map(({ productId }) => productId).join();
  useFocusEffect(
    useCallback(() => {
      if (pending) void refetch();
    }, [pending, refetch]),
  );
  useFocusEffect(
    useCallback(() => {
      if (!scrollToBottom || isLoading) return;
      scrollToEnd();
      navigation.setParams({ scrollToBottom: false });
      // eslint-disable-next-line react-hooks/exhaustive-deps -- runs when it is asked for and there is an end
    }, [scrollToBottom, isLoading]),
  );
}
