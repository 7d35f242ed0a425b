/*
 * Shows content with an icon in a bordered tile, and gives plain text its typography.
 */
import type { ReactNode } from 'react';

import { SimpleTile, Typography } from '@/ui-kit';

interface ProductInfoTileProps {
  icon: ReactNode;
  /**
   * Only a single string is wrapped: `{count} GB` arrives as an array and is rendered as it is.
   */
  children: ReactNode;
}

/** One fact about a product or its order. */
export const ProductInfoTile = ({ icon, children }: ProductInfoTileProps) => (
  <SimpleTile border icon={icon} importantForAccessibility="yes">
    {typeof children === 'string' ? <Typography variant="bodyMedium1">{children}</Typography> : children}
  </SimpleTile>
);
