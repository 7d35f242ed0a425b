import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { createClusterer, Map, type MapHandle, type MapPoint } from './index.web';

const point = (id: string, longitude: number, latitude: number): MapPoint<{ id: string }> => ({
  type: 'Feature',
  properties: { id },
  geometry: { type: 'Point', coordinates: [longitude, latitude] },
});
const poland = { latitude: 52, longitude: 19.4, latitudeDelta: 7, longitudeDelta: 11 };

test('near points are one cluster until the map is near enough', () => {
  const shops = [point('a', 21.01, 52.23), point('b', 21.02, 52.22), point('c', 19.94, 50.06)];
  const clusterer = createClusterer(shops, 360);
  const far = clusterer.within(poland);
  const cluster = far.find(({ properties }) => 'cluster_id' in properties)!;
  expect(far).toHaveLength(2);

  const { cluster_id: id } = cluster.properties as { cluster_id: number };
  expect(
    clusterer
      .leavesOf(id)
      .map(({ properties }) => properties.id)
      .sort(),
  ).toEqual(['a', 'b']);
  const near = clusterer.within(clusterer.expansionOf(id));
  expect(near.map(({ properties }) => 'id' in properties && properties.id).sort()).toEqual(['a', 'b']);
  expect(clusterer.within({ latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 })).toEqual([]);
});

test('the map tells what it shows, moves where it is sent, and passes presses on', () => {
  const onRegionChange = jest.fn();
  const onPress = jest.fn();
  const ref = createRef<MapHandle>();
  const shop = {
    id: 'a',
    latitude: 52.23,
    longitude: 21.01,
    title: 'Marszałkowska',
    picture: <Text>*</Text>,
    onPress,
  };
  render(<Map ref={ref} region={poland} markers={[shop]} onRegionChange={onRegionChange} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 360, height: 600 } } });

  const shown = () => onRegionChange.mock.lastCall?.[0];
  expect(shown()).toMatchObject({ latitude: 52, longitude: 19.4 });
  expect(shown().latitudeDelta).toBeGreaterThanOrEqual(7);
  expect(shown().longitudeDelta).toBeGreaterThanOrEqual(11);

  fireEvent.press(screen.getByRole('button', { name: 'Marszałkowska' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => ref.current!.animateTo({ latitude: 50, longitude: 20, latitudeDelta: 1, longitudeDelta: 1 }));
  const before = shown();
  expect(before).toMatchObject({ latitude: 50, longitude: 20 });
  fireEvent.press(screen.getByRole('button', { name: '+' }));
  expect(shown().latitudeDelta).toBeCloseTo(before.latitudeDelta / 2);
});
