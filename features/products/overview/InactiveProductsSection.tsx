/*
 * Lists the kinds of products as tiles under one heading, with whatever the caller passes as
 * children between the heading and the tiles. The tiles, their order and their names come from
 * useProductTypeTiles; a press hands the kind and the shown name to onProductTypeTilePress.
 */
import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import type { ProductType } from '@/core/products';
import { SimpleProductTile, Typography } from '@/ui-kit';
import { useProductNavigation } from '@/shell/products';

import { useProductTypeTiles } from './useProductTypeTiles';

interface InactiveProductsSectionProps {
  /** In place of all kinds. */
  types?: readonly ProductType[];
  /** Offers that stand before the kinds. */
  children?: ReactNode;
}

/** What the number can still have, kind by kind. */
export function InactiveProductsSection({ types, children }: InactiveProductsSectionProps) {
  const { t } = useTranslation('ProductsView');
  const { onProductTypeTilePress } = useProductNavigation();
  // Without types the optional call gives undefined and the tile is kept; an empty array gives
  // false for each tile and leaves none. The types narrow the list but do not reorder it.
  const tiles = useProductTypeTiles().filter(({ productType }) => types?.includes(productType) ?? true);
  return (
    <>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={8} marginBottom={8}>
        {t('InActive')}
      </Typography>
      {children}
      {tiles.map(({ productType, icon, displayName }) => (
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
