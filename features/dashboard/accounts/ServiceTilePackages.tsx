import { accessibleGroup, Column } from '@/ui-kit';

import { PackageUsageRow } from '../PackageUsageRow';
import type { SubscriptionPackage } from './useBillingAccountDetails';

/** What is left of each package of a number. A screen reader reads it as one text. */
export const ServiceTilePackages = ({ packages }: { packages: SubscriptionPackage[] }) => (
  <Column gap={12} {...accessibleGroup}>
    {packages.map(({ name, usage }, position) => (
      <PackageUsageRow key={position} title={name} usage={usage} />
    ))}
  </Column>
);
