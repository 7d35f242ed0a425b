/*
 * Draws a product as a tile with its icon, name, state and price. The words about the state come
 * from `useProductsTitle`, and a failed payment takes their place in red. A press goes to the
 * caller's handler if there is one, otherwise to `useProductNavigation`, which picks the screen.
 */
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { Product } from '@/core/products';
import { TextWithAmount, Tile, Typography, useReTheme } from '@/ui-kit';

import { useProductNavigation } from './useProductNavigation';
import { useProductsTitle } from './useProductsTitle';
import { ProductTileIcon } from './ProductTileIcon';

interface ProductTileProps {
  product: Product;
  /** Without the line about its state. */
  abbreviated?: boolean;
  /**
   * Wins over `onPress`: the header then gets no handler at all.
   */
  readOnly?: boolean;
  /** In place of the product's details. */
  onPress?: () => void;
}

/** A product in a list: what it is, how it stands, what it costs. */
export function ProductTile({ product, abbreviated, readOnly, onPress }: ProductTileProps) {
  const { t } = useTranslation('common');
  const { contrastRed } = useReTheme().components.Typography;
  const { onProductTilePress } = useProductNavigation();
  const { sectionDescription, isGracePeriod } = useProductsTitle(product);
  // The failure hides the usual description: a product in its grace period that would renew on 1
  // April reads as unpaid, not as renewing.
  const state = isGracePeriod ? t('PaymentFailed') : sectionDescription;
  // A missing price counts as 0, and only a price above 0 is formatted, so neither a free product
  // nor one without a price shows an amount.
  const { name, price = 0 } = product;
  return (
    <Tile marginBottom={16} importantForAccessibility="yes">
      <Tile.Header
        alignItems="center"
        leftIcon={<ProductTileIcon product={product} />}
        onPress={readOnly ? undefined : (onPress ?? (() => onProductTilePress(product)))}
      >
        <TextWithAmount amount={price > 0 && formatCurrency(price)}>
          <Typography variant="bodyMedium2">{name}</Typography>
          {!abbreviated && state ? (
            <Typography variant="bodySmall1" color={isGracePeriod ? contrastRed : undefined}>
              {state}
            </Typography>
          ) : null}
        </TextWithAmount>
      </Tile.Header>
    </Tile>
  );
}
