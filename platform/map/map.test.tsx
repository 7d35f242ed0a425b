/*
 * Checks the browser's maps and the arithmetic under them. The clusterer and the functions of the
 * view are called directly with numbers. The two components are rendered, given a size by a layout
 * event, and then judged by the last region they report. Nothing is drawn before that event, so it
 * has to come ahead of any query for a button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import { CameraMap, createClusterer, Map, type MapHandle, type MapPoint } from './index.web';
import { fit, keepApart, seenBy } from './view';

/**
 * Coordinates follow GeoJSON, longitude first, the other way round from the latitude and longitude
 * of a region.
 */
const point = (id: string, longitude: number, latitude: number): MapPoint<{ id: string }> => ({
  type: 'Feature',
  properties: { id },
  geometry: { type: 'Point', coordinates: [longitude, latitude] },
});
const zoomNames = { in: 'Przybliż', out: 'Oddal' };
const poland = { latitude: 52, longitude: 19.4, latitudeDelta: 7, longitudeDelta: 11 };

test.each([
  ['upright', { width: 360, height: 740 }],
  ['lying', { width: 740, height: 360 }],
])('near points are one cluster until the map is near enough, the phone %s', (_how, window) => {
  // The first two shops are a hundredth of a degree apart, less than a pixel at the zoom of the
  // whole country; the third is some two degrees further south and stays single.
  const shops = [point('a', 21.01, 52.23), point('b', 21.02, 52.22), point('c', 19.94, 50.06)];
  const clusterer = createClusterer(shops, window);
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
  // A part of the window is the screen's header.
  const shown = fit(clusterer.expansionOf(id), { ...window, height: window.height - 56 });
  // The header makes the window lower, so fit widens the span: lying, by 360 / 304, about 1.18.
  // The base 2 logarithm of that is 0.24, less than half a zoom step, so within still rounds to
  // the zoom at which the cluster falls apart.
  const near = clusterer.within(shown);
  expect(near.map(({ properties }) => 'id' in properties && properties.id).sort()).toEqual(['a', 'b']);
  // Without the early return for an empty extent, the zoom would come from a division by zero.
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
  render(
    <Map ref={ref} region={poland} markers={[shop]} onRegionChange={onRegionChange} zoomNames={zoomNames} />,
  );
  // Sized draws its children only once it knows a width and a height other than zero.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 360, height: 600 } } });

  const shown = () => onRegionChange.mock.lastCall?.[0];
  expect(shown()).toMatchObject({ latitude: 52, longitude: 19.4 });
  // The window's proportions differ from the region's, so a span may come out larger than asked,
  // but not smaller.
  expect(shown().latitudeDelta).toBeGreaterThanOrEqual(7);
  expect(shown().longitudeDelta).toBeGreaterThanOrEqual(11);

  fireEvent.press(screen.getByRole('button', { name: 'Marszałkowska' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => ref.current!.animateTo({ latitude: 50, longitude: 20, latitudeDelta: 1, longitudeDelta: 1 }));
  const before = shown();
  expect(before).toMatchObject({ latitude: 50, longitude: 20 });
  fireEvent.press(screen.getByRole('button', { name: 'Przybliż' }));
  expect(shown().latitudeDelta).toBeCloseTo(before.latitudeDelta / 2);
});

// The latitude span is 360 / 2 ** zoom: 360 / 4096 for zoom 12, and 360 / 1024 for the default of
// 10. Dividing by the cosine of the latitude, about 0.612, gives the longitude span.
test.each([
  ['near', 12, 0.087890625, 0.1435],
  ['without a word about how near', undefined, 0.3515625, 0.574],
])('a camera %s sees so much', (_name, cameraZoom, latitudeDelta, longitudeDelta) => {
  const seen = seenBy({ latitude: 52.237049, longitude: 21.017532 }, cameraZoom);
  expect(seen).toMatchObject({ latitude: 52.237049, longitude: 21.017532, latitudeDelta });
  expect(seen.longitudeDelta).toBeCloseTo(longitudeDelta, 3);
});

test('the camera keeps its target above what may be covered, and magnifies around it', () => {
  const target = { latitude: 52.237049, longitude: 21.017532 };
  const onRegionChange = jest.fn();
  const onPress = jest.fn();
  const pins = [{ ...target, id: 'a', title: 'Marszałkowska', onPress }];
  render(
    <CameraMap
      target={target}
      pins={pins}
      bottomInset={400}
      onRegionChange={onRegionChange}
      zoomNames={zoomNames}
    />,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 360, height: 600 } } });
  const seen = () => onRegionChange.mock.lastCall?.[0];
  // What is reported is centred on the target, even though the target does not lie in the middle
  // of the window.
  expect(seen().latitude).toBe(target.latitude);
  expect(seen().latitudeDelta).toBeCloseTo(0.087890625);

  const pin = screen.getByRole('button', { name: 'Marszałkowska' });
  const place = () => StyleSheet.flatten(pin.props.style).transform;
  // The inset leaves 600 - 400 = 200 pixels uncovered, whose middle is at 100; across, it is 360 /
  // 2 = 180. The pattern leaves the rest of the transform open.
  expect(place()).toMatch(/^translate\(180.0px, 100.0px\)/);
  fireEvent.press(screen.getByRole('button', { name: 'Oddal' }));
  expect(seen().latitude).toBe(target.latitude);
  expect(seen().latitudeDelta).toBeCloseTo(2 * 0.087890625);
  expect(place()).toMatch(/^translate\(180.0px, 100.0px\)/);
});

test('of two labels in one place the first is drawn', () => {
  const label = (x: number) => ({ x, y: 50, width: 40, height: 16 });
  // Labels 40 wide meet when their middles are less than 40 apart. The one at 80 is 30 from the
  // first and goes; the one at 95 is 45 from the first and stays, as a dropped label blocks
  // nobody. The one at 200 gives way to the taken spot at 220.
  expect(keepApart([label(50), label(80), label(95), label(200)], [label(220)])).toEqual([
    label(50),
    label(95),
  ]);
});
