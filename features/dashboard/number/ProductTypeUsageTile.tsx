import type { ReactElement } from 'react';

import type { MsisdnPackage } from '@/core/api';
import type { ProductType } from '@/core/products';
import { useProductNavigation } from '@/shell/products';
import { Tile, Typography, WarningIcon } from '@/ui-kit';

import { isExpireDate } from './isExpireDate';
import { PackageUsageRows } from './PackageUsageRows';

interface ProductTypeUsageTileProps {
  productType: ProductType;
  icon: ReactElement;
  displayName: string;
  /** Absent when the operator tells nothing about this kind. */
  summaryPackage?: MsisdnPackage;
}

/** One kind of product with what is left of it. A package that has just run out is marked. */
export function ProductTypeUsageTile({
  productType,
  icon,
  displayName,
  summaryPackage,
}: ProductTypeUsageTileProps) {
  const { onProductTypeTilePress } = useProductNavigation();
  const isExpiring = isExpireDate(summaryPackage);
  const usages = summaryPackage?.usages ?? [];

  return (
    <Tile marginBottom={16}>
      <Tile.Header
        alignItems="center"
        leftIcon={isExpiring ? <WarningIcon size={36} /> : icon}
        onPress={() => onProductTypeTilePress(productType, displayName, true)}
      >
        <Typography variant="bodyMedium2">{displayName}</Typography>
      </Tile.Header>
      {usages.length > 0 && (
        <Tile.Body>
          <PackageUsageRows usages={usages} />
        </Tile.Body>
      )}
    </Tile>
  );
}
