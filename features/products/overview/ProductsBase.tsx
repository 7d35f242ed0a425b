/*
 * Lays out one scrolling screen: header, running products, recurring top-ups, pending products,
 * then what can still be had. Products and top-ups load separately, yet share the heading for what
 * is active: the top-ups take it over when there are no active products. Pending products get
 * read-only tiles, which lead nowhere.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { useProducts } from '@/core/products';
import { useTopUpHistory } from '@/features/payments';
import { RatingAppTile } from '@/shell/rating';
import { LoadProblem, ProductsSection, ScrollContainer } from '@/ui-kit';
import { ProductTile } from '@/shell/products';

import { InactiveProductsSection } from './InactiveProductsSection';
import { InactiveSubscriptionSection } from './InactiveSubscriptionSection';
import { ProductsHeader } from './ProductsHeader';
import { TopUpProductTile } from './TopUpProductTile';
import { useLearnedNames } from './useLearnedNames';
import { useProductsFocus } from './useProductsFocus';

/** The products of a number: what runs, what is ordered, and what there is besides. */
export function ProductsBase({ scrollToBottom }: { scrollToBottom?: boolean }) {
  const { t } = useTranslation('ProductsView');
  const scroll = useRef<ScrollView>(null);
  const products = useProducts();
  const { activeProducts, pendingProducts, isLoading } = products;
  // The top-ups pass on their loading state only after the products have loaded, so the two
  // sections do not both show as loading.
  const { activeRecurringTopUps, isLoading: areTopUpsLoading } = useTopUpHistory();
  // Puts the operator's names into the store, where the tiles of InactiveProductsSection read
  // them.
  useLearnedNames(products.allProducts);
  // The ref is read when the callback runs, not when it is passed. useProductsFocus calls it once
  // loading is over and then sets the route parameter back to false, so the next visit does not
  // scroll again.
  useProductsFocus(products, () => scroll.current?.scrollToEnd(), scrollToBottom);

  return (
    <ScrollContainer safeAreView noBottomInset scrollRef={scroll}>
      <ProductsHeader />
      {products.hasFailed && <LoadProblem onRetry={products.refetch} />}
      <ProductsSection
        title={t('Active')}
        products={activeProducts}
        renderProduct={(product) => <ProductTile product={product} />}
        isLoading={isLoading}
      />
      <ProductsSection
        title={activeProducts.length > 0 ? undefined : t('Active')}
        products={activeRecurringTopUps}
        renderProduct={(topUp) => <TopUpProductTile topUp={topUp} />}
        isLoading={areTopUpsLoading && !isLoading}
      />
      <ProductsSection
        title={t('Pending')}
        products={pendingProducts}
        renderProduct={(product) => <ProductTile readOnly product={product} />}
      />
      <RatingAppTile isSeldom marginBottom={24} />
      <InactiveProductsSection>
        <InactiveSubscriptionSection />
      </InactiveProductsSection>
    </ScrollContainer>
  );
}
