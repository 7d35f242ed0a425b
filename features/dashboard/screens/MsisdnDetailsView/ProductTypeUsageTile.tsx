/*
 * Shows a kind of product as a tile that leads to its details. The summary is looked up by
 * `productType`; its usages become the rows of the body, and `isExpireDate` decides whether the
 * tile is marked. While there is no summary, the header stands alone and can still be pressed.
 */
import type { ReactElement } from 'react';

import { useProductNavigation, type ProductType } from '@/features/products';
import { Tile, Typography, useReTheme, WarningIcon } from '@/ui-kit';

import { isExpireDate } from './isExpireDate';
import { PackageUsageRows } from './PackageUsageRows';
import { useProductUsageSummary } from './useProductUsageSummary';

interface ProductTypeUsageTileProps {
  productType: ProductType;
  icon: ReactElement;
  displayName: string;
}

/** One kind of product with what is left of it. A package that has just run out is marked. */
export function ProductTypeUsageTile({ productType, icon, displayName }: ProductTypeUsageTileProps) {
  const { onProductTypeTilePress } = useProductNavigation();
  const { warning } = useReTheme().components.ExtendedSvgIcon;
  const { summaryPackage } = useProductUsageSummary(productType);
  // One answer drives both marks, the warning icon in place of `icon` and the colour of the name,
  // so they cannot disagree.
  const isExpiring = isExpireDate(summaryPackage);
  // A missing summary and one without usages both end as an empty list, which leaves out the body.
  const usages = summaryPackage?.usages ?? [];

  return (
    <Tile marginBottom={16}>
      <Tile.Header
        alignItems="center"
        leftIcon={isExpiring ? <WarningIcon size={36} /> : icon}
        onPress={() => onProductTypeTilePress(productType, displayName, true)}
      >
        <Typography variant="bodyMedium2" color={isExpiring ? warning : undefined}>
          {displayName}
        </Typography>
      </Tile.Header>
      {usages.length > 0 && (
        <Tile.Body>
          <PackageUsageRows usages={usages} />
        </Tile.Body>
      )}
    </Tile>
  );
}
