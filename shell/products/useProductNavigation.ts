/*
 * Provides the press handlers for tiles of single products and of product types. A single product
 * is routed by its status, a type by whether it is `OTHER`. Where an event is published, that
 * happens before the navigation.
 */
import { useEventPublisher } from '@/core/events';
import { ProductType, type Product } from '@/core/products';
import { selectProduct, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

/** Where a product in each state leads. What is only ordered leads nowhere. */
const detailsOf = {
  active: 'ActiveProductInfoView',
  grace_period: 'ActiveProductInfoView',
  inactive: 'ProductPriceInfoView',
  pending: undefined,
  pending_activation: undefined,
} as const;

/** Where the tiles of products lead. */
export function useProductNavigation() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { contextMsisdn, publishEventBasic, publishProductsAndServicesEvent } = useEventPublisher();

  return {
    onProductTilePress: (product: Product) => {
      // The routes below get no parameters, so the choice has to be in the store before the screen
      // opens. It is stored even for a product whose status leads nowhere.
      dispatch(selectProduct(product));
      const target = detailsOf[product.status];
      if (!target) return;
      publishProductsAndServicesEvent('view_change', contextMsisdn, null, null, null, target);
      navigation.navigate(target);
    },
    onProductTypeTilePress: (type: ProductType, name: string, showActiveProducts = false) => {
      // Returns before the event, so opening the other products publishes no `product_view`.
      if (type === ProductType.OTHER) return navigation.navigate('OtherProductsView');
      publishEventBasic('product_view', contextMsisdn);
      navigation.navigate('ProductTypeView', { name, type, showActiveProducts });
    },
  };
}
