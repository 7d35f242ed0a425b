/*
 * Shows an introduction and a tile for each subscription that can be activated, or nothing when
 * one is already active or none can be had.
 */
import { useTranslation } from '@/core/i18n';
import { isPossible, useProducts } from '@/core/products';
import { IconInformationTile } from '@/ui-kit';
import { ProductTile } from '@/shell/products';

/** Subscriptions for a customer who has none, the cheapest first. */
export function InactiveSubscriptionSection() {
  const { t } = useTranslation('ProductsView');
  const { activeProducts, inactiveProducts } = useProducts(undefined, 'Subscription');
  // The filter gives a new array, so the in-place sort leaves the hook's list alone. A missing
  // price counts as 0: prices 30, none and 10 come out as none, 10, 30.
  const offer = inactiveProducts
    .filter((product) => isPossible('activate', product))
    .sort((one, other) => (one.price ?? 0) - (other.price ?? 0));
  if (activeProducts.length > 0 || offer.length === 0) return null;
  return (
    <>
      <IconInformationTile
        marginBottom={16}
        title={t('InactiveSubscriptionSection.Title')}
        content={t('InactiveSubscriptionSection.Content')}
      />
      {offer.map((product) => (
        <ProductTile key={product.productId} product={product} />
      ))}
    </>
  );
}
