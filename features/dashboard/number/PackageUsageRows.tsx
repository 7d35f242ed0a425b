/*
 * Stacks one row per usage in the given order, keyed by position, so two usages with the same
 * description don't clash.
 */
import type { PackageUsage } from '@/core/api';
import { Column } from '@/ui-kit';

import { PackageUsageRow } from '../PackageUsageRow';

export const PackageUsageRows = ({ usages }: { usages: PackageUsage[] }) => (
  <Column gap={12}>
    {usages.map((usage, position) => (
      <PackageUsageRow key={position} title={usage.description} usage={usage} />
    ))}
  </Column>
);
