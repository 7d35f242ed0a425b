import type { PackageUsage } from '@/core/api';
import { Box, ProgressBar, Row, Typography, type BoxProps } from '@/ui-kit';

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

/** One package: what it is and what is left of it, in words and as a bar that empties. */
export function PackageUsageRow({ title, usage = {}, ...rowProps }: PackageUsageRowProps) {
  const share = getShareLeft(usage);
  return (
    <Row alignItems="center" gap={16} {...rowProps}>
      <Box flex={1}>
        {title ? <Typography variant="bodySmall1">{title}</Typography> : null}
        <PackageUsageText packageUsage={usage} />
      </Box>
      <Box flex={1}>{share === undefined ? null : <ProgressBar value={share} />}</Box>
    </Row>
  );
}
