import { LoadFailed } from '@/shell/screens';
import { LoadingSpinner, ScrollContainer } from '@/ui-kit';

import { useSalesPointsQuery, type SalesPoint } from '../api/salesPoints';
import { SalesPointsMap } from './SalesPointsMap';
import { useStartRegion } from './useStartRegion';

const none: SalesPoint[] = [];

/** The way to the operator's shops. */
export function SalesPointsMapView() {
  const { data, isLoading, isFetching, refetch } = useSalesPointsQuery();
  const { region, hasPosition } = useStartRegion();

  if (!isLoading && !data) return <LoadFailed onRetry={() => void refetch()} isWaiting={isFetching} />;
  return (
    <ScrollContainer noScroll noBottomInset>
      {region ? (
        <SalesPointsMap
          points={data?.salesPoints ?? none}
          isLoading={isLoading}
          region={region}
          showsPosition={hasPosition}
        />
      ) : (
        <LoadingSpinner />
      )}
    </ScrollContainer>
  );
}
