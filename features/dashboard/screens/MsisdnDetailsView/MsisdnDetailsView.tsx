/*
 * Lists the packages of the selected number, one line for each, with the remaining amount and unit
 * of the first usage. Further usages of a package are not shown.
 */
import { useChangeContext } from '@/core/accounts';
import { useMsisdnDetailsQuery } from '@/core/api';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonTile, Typography } from '@/ui-kit';

export function MsisdnDetailsView() {
  const { selectedMsisdnRequired } = useChangeContext();
  const { data, isLoading, refetch } = useMsisdnDetailsQuery(selectedMsisdnRequired());
  if (isLoading) return <SkeletonTile />;
  // Loading is ruled out above, so missing data here means that there is no answer to show, and
  // the customer may ask again.
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      {data.packages?.map((entry) => (
        <Typography key={entry.connectionType}>
          {entry.connectionType} {entry.usages?.[0]?.remaining} {entry.usages?.[0]?.unit}
        </Typography>
      ))}
    </ScrollContainer>
  );
}
