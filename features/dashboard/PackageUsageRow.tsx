import type { PackageUsage } from '@/core/api';
import type { BoxProps } from '@/ui-kit';

import { LeftoverRow } from './LeftoverRow';
import { PackageUsageText } from './PackageUsageText';

interface PackageUsageRowProps extends BoxProps {
  title?: string;
  usage?: PackageUsage;
}

/** The share that is left, in percent. Undefined when the operator does not tell. */
function getShareLeft({ unlimited, remaining, total }: PackageUsage) {
  if (unlimited) return 100;
  if (remaining === undefined || total === undefined) return undefined;
  return (Number(remaining) / Number(total)) * 100;
}

/** One package with what is left of it. */
export const PackageUsageRow = ({ usage = {}, ...rowProps }: PackageUsageRowProps) => (
  <LeftoverRow share={getShareLeft(usage)} {...rowProps}>
    <PackageUsageText packageUsage={usage} />
  </LeftoverRow>
);
