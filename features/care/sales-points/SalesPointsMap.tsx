/*
 * Draws the shops that `useMarkers` finds as markers, with a button below and a sheet for the list
 * or for one shop. The button first searches the visible area and, once that area is the searched
 * one, opens the list. Pressing a cluster searches the region where it splits, while pressing a
 * shop opens its details. `opened` alone decides which sheet is there, so the list and the details
 * replace each other.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { selectHasHuaweiServices, useAppSelector } from '@/core/store';
import { CameraMap, Map, type MapHandle, type MapMarker, type MapRegion } from '@/platform/map';
import { useScreenDimensions } from '@/shell/accessibility';
import { Box, PrimaryButton, scrollContainerStyles, useAppTheme } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import type { SalesPoint } from './api';
import { formatPointName } from './formatPointName';
import { darkMapStyle, lightMapStyle } from './mapStyles';
import { CustomMapMarker, CustomMapCluster } from './markers';
import { SalesPointDetails } from './SalesPointDetails';
import { SalesPointTile } from './SalesPointTile';
import { Sheet } from './Sheet';
import { isCluster, useMarkers } from './useMarkers';

/** The part of a Huawei map that the sheet may cover. */
const COVERED = 0.7;
/**
 * Matches the head that `Sheet` draws: 12 of padding, the 36 high close button and 12 of padding
 * again make 60. Change both together.
 */
const HEAD = 60;
const ROW = 86;
const ROWS = 3;

/**
 * The name stands in only for an address that is null or undefined; an empty address stays empty.
 */
const nameOf = (point?: SalesPoint) => formatPointName(point?.address ?? point?.name);

interface SalesPointsMapProps {
  points: SalesPoint[];
  isLoading: boolean;
  region: MapRegion;
  showsPosition: boolean;
}

/** The shops of the area that the customer asks about, on a map and in a list. */
export function SalesPointsMap({ points, isLoading, region, showsPosition }: SalesPointsMapProps) {
  const { t } = useTranslation('SalesPointsMapView');
  const { isDark } = useAppTheme();
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const { height } = useScreenDimensions();
  const map = useRef<MapHandle>(null);
  const area = useMarkers(points, region);
  // Undefined for no sheet, 'list' for the shops nearby, otherwise the shop whose details are
  // shown.
  const [opened, setOpened] = useState<SalesPoint | 'list'>();
  const close = () => setOpened(undefined);
  // Room for the head and up to three rows: one shop gives 60 + 86 = 146, three or more give 60 +
  // 258 = 318. The details sheet uses the same height.
  const sheetHeight = HEAD + ROW * Math.min(area.nearby.length, ROWS);

  // The coordinates are in GeoJSON order, longitude before latitude. Cluster ids get a prefix so
  // that they cannot collide with the id of a shop.
  const markers = area.found.map((one): MapMarker => {
    const [longitude = 0, latitude = 0] = one.geometry.coordinates;
    if (isCluster(one)) {
      // The title names one shop and counts the others, so a cluster of 3 reads as the first
      // street and "+2".
      const { cluster_id: id, point_count: count } = one.properties;
      const title = `${nameOf(area.firstOf(one))} +${count - 1} ${t('More')}`;
      return {
        id: `cluster ${id}`,
        latitude,
        longitude,
        title,
        picture: <CustomMapCluster name={title} count={count} />,
        // `map.current` is set only by `Map`. With `CameraMap` it stays null, and `expand` then
        // searches without moving anything.
        onPress: () => area.expand(one, map.current),
      };
    }
    const point = one.properties;
    const title = nameOf(point);
    return {
      id: String(point.id),
      latitude,
      longitude,
      title,
      picture: <CustomMapMarker name={title} isSelected={point === opened} />,
      // The marker's `isSelected` compares by identity, so this has to store the very object from
      // `area`, not a copy.
      onPress: () => setOpened(point),
    };
  });

  const shared = {
    onRegionChange: area.onRegionChange,
    showsPosition,
    zoomNames: { in: t('ZoomIn'), out: t('ZoomOut') },
  };

  return (
    <Box flex={1}>
      {hasHuaweiServices ? (
        <CameraMap {...shared} target={region} pins={markers} bottomInset={COVERED * height} />
      ) : (
        <Map
          {...shared}
          ref={map}
          region={region}
          markers={markers}
          mapStyle={isDark ? darkMapStyle : lightMapStyle}
        />
      )}
      <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
        <Box style={scrollContainerStyles.scrollView} pointerEvents="box-none">
          <PrimaryButton
            isLoading={isLoading}
            onPress={() => (area.isSearched ? setOpened('list') : area.search())}
          >
            {t(area.isSearched ? 'ShowListButton' : 'SearchHereButton')}
          </PrimaryButton>
        </Box>
      </Box>
      {opened === 'list' && (
        <Sheet title={t('NearbyLocations')} height={sheetHeight} onClose={close}>
          <LongList
            contentContainerStyle={{ paddingTop: 0 }}
            data={area.nearby}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <SalesPointTile point={item} onPress={setOpened} />}
          />
        </Sheet>
      )}
      {opened && opened !== 'list' && (
        <Sheet title={opened.name ?? ''} height={sheetHeight} onClose={close}>
          <ScrollView contentContainerStyle={[scrollContainerStyles.scrollView, { paddingTop: 0 }]}>
            <SalesPointDetails point={opened} />
          </ScrollView>
        </Sheet>
      )}
    </Box>
  );
}
