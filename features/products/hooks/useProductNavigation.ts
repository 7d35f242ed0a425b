/*
 * Turns a press on a product type tile into navigation: OTHER goes straight to its own view
 * without an event, while the other types first publish product_view and then open
 * ProductTypeView.
 */
import { useEventPublisher } from '@/core/events';
import { useAppNavigation } from '@/shell/navigation';

import { ProductType } from '../productTypeTiles';

/** Where the tiles of products lead. */
export function useProductNavigation() {
  const navigation = useAppNavigation();
  const { contextMsisdn, publishEventBasic } = useEventPublisher();

  return {
    onProductTypeTilePress: (type: ProductType, name: string, showActiveProducts = false) => {
      if (type === ProductType.OTHER) return navigation.navigate('OtherProductsView');
      publishEventBasic('product_view', contextMsisdn);
      navigation.navigate('ProductTypeView', { name, type, showActiveProducts });
    },
  };
}
