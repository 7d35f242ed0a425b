/*
 * Resolves a product link and hands over to the screen that fits it. Once the products are loaded
 * and this screen has focus, it looks for the product by id, then falls back to the kind, then to
 * the other products. The hand-over replaces this screen, so going back does not run the link
 * again. Until then a skeleton is shown, or a retry if loading failed.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/core/i18n';
import { isPossible, ProductType, useProducts } from '@/core/products';
import { selectProduct, useAppDispatch } from '@/core/store';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonProductSection } from '@/ui-kit';

/**
 * The values are widened to plain strings so that includes accepts any text from a link. A missing
 * type gives false.
 */
const isProductType = (type?: string): type is ProductType =>
  Object.values<string | undefined>(ProductType).includes(type);

/** Stands for a link until it is known which product, or which kind, it means. */
export function DeeplinkProductsView({ route }: ScreenProps<'DeeplinkProductsView'>) {
  const { id, type } = route.params.data;
  const { t } = useTranslation('ProductsView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { allProducts, activeProducts, isLoading, hasFailed, refetch } = useProducts();

  // An effect event sees the products of the latest render without being a dependency, so a
  // changed list alone does not navigate again.
  const follow = useEffectEvent(() => {
    const meant = allProducts.filter(({ productId }) => productId === id);
    // What the number has may be on offer once more.
    const product = meant.find(({ status }) => status === 'inactive') ?? meant[0];
    if (product) {
      // Neither target screen gets the product as a parameter, so it has to be in the store before
      // the move.
      dispatch(selectProduct(product));
      const isOnlyHeld = activeProducts.includes(product) && !isPossible('activate', product);
      navigation.replace(isOnlyHeld ? 'ActiveProductInfoView' : 'ProductPriceInfoView');
    } else if (isProductType(type)) {
      navigation.replace('ProductTypeView', { type, name: t(type), showActiveProducts: true });
    } else navigation.replace('OtherProductsView');
  });
  useEffect(() => {
    // Under another screen it would take that one's place, and its number.
    if (isFocused && !isLoading && !hasFailed) follow();
  }, [isFocused, isLoading, hasFailed]);

  if (hasFailed) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      <SkeletonProductSection />
    </ScrollContainer>
  );
}
