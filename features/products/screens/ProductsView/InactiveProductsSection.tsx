/*
 * Shows the heading, the subscription offers and then a tile for every kind from
 * useProductTypeTiles. A press passes on the kind together with the name shown on the tile.
 */
import { useTranslation } from '@/core/i18n';
import { SimpleProductTile, Typography } from '@/ui-kit';

import { useProductNavigation } from '../../hooks/useProductNavigation';
import { useProductTypeTiles } from '../../useProductTypeTiles';
import { InactiveSubscriptionSection } from './InactiveSubscriptionSection';

/** What the number can still have, kind by kind. */
export function InactiveProductsSection() {
  const { t } = useTranslation('ProductsView');
  const { onProductTypeTilePress } = useProductNavigation();
  // useProductTypeTiles is called inside the markup, but with no condition or early return before
  // it, so the order of hooks stays the same on every render.
  return (
    <>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={8} marginBottom={8}>
        {t('InActive')}
      </Typography>
      <InactiveSubscriptionSection />
      {useProductTypeTiles().map(({ productType, icon, displayName }) => (
        <SimpleProductTile
          key={productType}
          icon={icon}
          title={displayName}
          onPress={() => onProductTypeTilePress(productType, displayName)}
        />
      ))}
    </>
  );
}
