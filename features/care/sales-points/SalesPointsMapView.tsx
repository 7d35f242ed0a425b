/*
 * Chooses what the shop screen shows: a notice when a Huawei device has no camera map, a retry
 * screen when loading ended without data, otherwise the map. The map waits for a start region but
 * not for the shops, whose loading shows on its button.
 */
import { useTranslation } from '@/core/i18n';
import { selectHasHuaweiServices, useAppSelector } from '@/core/store';
import { hasCameraMap } from '@/platform/map';
import { LoadFailed } from '@/shell/screens';
import { IconInformationTile, LoadingSpinner, ScrollContainer } from '@/ui-kit';

import { useSalesPointsQuery, type SalesPoint } from './api';
import { SalesPointsMap } from './SalesPointsMap';
import { useLocation } from './useLocation';

/**
 * One shared array keeps the same reference between renders. A fresh `[]` each time would make
 * `useMarkers` rebuild its clusterer on every render while there is no data.
 */
const none: SalesPoint[] = [];

/** The way to the operator's shops. */
export function SalesPointsMapView() {
  const { t } = useTranslation('SalesPointsMapView');
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const { data, isLoading, isFetching, refetch } = useSalesPointsQuery();
  const start = useLocation();

  if (hasHuaweiServices && !hasCameraMap())
    return (
      <ScrollContainer>
        <IconInformationTile content={t('NoMap')} />
      </ScrollContainer>
    );
  if (!isLoading && !data) return <LoadFailed onRetry={() => void refetch()} isWaiting={isFetching} />;
  return (
    <ScrollContainer noScroll>
      {start ? (
        <SalesPointsMap points={data?.salesPoints ?? none} isLoading={isLoading} {...start} />
      ) : (
        <LoadingSpinner />
      )}
    </ScrollContainer>
  );
}
