/*
 * Checks the street names, the opening hours and the whole way through the shop screen. The screen
 * tests open the real screen group with a prepared answer and press by label; only the map
 * component is replaced, by plain buttons. Clustering and searching therefore run for real.
 */
import { screen } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';

import type { MapProps } from '@/platform/map';
import { device } from '@/platform/simulatedDevice';
import { openGroup, press } from '@/test/openGroup';
import { TouchableOpacity } from '@/ui-kit';

import { formatPointName } from './formatPointName';
import { getOpeningHours } from './openingHours';
import { salesPointsGroup } from './SalesPointsGroup';

/** A map that stays where it is put. */
function mockMap({ region, markers, onRegionChange }: MapProps) {
  // Reports the region once on mount and again when it changes, without running anew for each new
  // callback.
  const report = useEffectEvent(onRegionChange);
  useEffect(() => report(region), [region]);
  return markers.map(({ id, title, onPress }) => (
    <TouchableOpacity key={id} accessibilityLabel={title} onPress={onPress} />
  ));
}
// Jest lifts this call above the imports and lets its factory use outer names only if they begin
// with `mock`, so `mockMap` has to keep that prefix.
jest.mock('@/platform/map', () => ({
  ...jest.requireActual<object>('@/platform/map'),
  Map: (props: MapProps) => mockMap(props),
}));

const shop = (id: string, address: string, rest: object = {}) => ({
  id,
  name: `Salon ${id}`,
  address,
  city: 'Warszawa',
  postalCode: '00-001',
  phoneNumber: '790500500',
  latitude: 52.2371,
  longitude: 21.0176,
  mondayToFridayHours: '9:00-19:00',
  saturdayHours: '10:00-15:00',
  sundayHours: '',
  ...rest,
});

/**
 * Called without shops, the request has no answer, which leads to the retry screen.
 */
const openMap = (salesPoints?: object[]) =>
  openGroup(salesPointsGroup, 'SalesPointsMapView', {
    answers: { 'GET /api/v1/tarvik/sales-points': salesPoints && { salesPoints } },
  });

// The fixed day decides which weekdays the hour tests expect, and in which order.
beforeEach(() => {
  // A Friday.
  jest.useFakeTimers({ now: new Date('2026-05-08T12:00') });
  // The simulated device is shared between tests, so links opened earlier have to be dropped.
  device.opened = [];
});
afterEach(() => jest.useRealTimers());

// Only digits at the very end are cut off: "104" goes, but "43a" stays. The last case has no space
// after the dot.
test.each([
  ['ul. Marszałkowska 104', 'Marszałkowska'],
  ['al. Jerozolimskie 43a', 'Jerozolimskie 43a'],
  ['Plac Puławska 3', 'Puławska'],
  ['Galeria Osowa', 'Galeria Osowa'],
  ['ul.Długa 7', 'Długa'],
])('%s is %s on the map', (address, name) => expect(formatPointName(address)).toBe(name));

test('each day has its own hours; a day without any is closed', () => {
  const hours = getOpeningHours(shop('a', ''), { today: 'Dziś', closed: 'Zamknięte' });
  expect(hours.slice(0, 4)).toEqual([
    { day: 'Dziś, 08 maja', hours: '9:00-19:00' },
    { day: 'Sobota, 09 maja', hours: '10:00-15:00' },
    { day: 'Niedziela, 10 maja', hours: 'Zamknięte' },
    { day: 'Poniedziałek, 11 maja', hours: '9:00-19:00' },
  ]);
  expect(hours).toHaveLength(8);
});

// Null has to count as closed just like the empty string in `shop`. All eight days then show the
// same text.
test('a shop that tells no hours is closed', async () => {
  const silent = { mondayToFridayHours: null, saturdayHours: null, sundayHours: null };
  await openMap([shop('a', 'ul. Długa 1', silent)]);
  await press('Szukaj tutaj');
  await press('Długa');
  expect(screen.getAllByText('Zamknięte')).toHaveLength(8);
});

// Shop b lies more than two degrees further south, and c is dropped because a latitude of 0 counts
// as unknown. That leaves a as the only one in the list.
test('the shops of the area are found when asked for, and lead to a call and a way', async () => {
  await openMap([
    shop('a', 'ul. Długa 1'),
    shop('b', 'ul. Krótka 2', { latitude: 50.06, longitude: 19.94 }),
    shop('c', 'ul. Polna 3', { latitude: 0 }),
  ]);
  // Before the search there are no markers, even though the shops have loaded.
  expect(screen.queryByRole('button', { name: 'Długa' })).toBeNull();
  await press('Szukaj tutaj');
  screen.getByRole('button', { name: 'Długa' });
  await press('Pokaż listę');
  expect(screen.queryAllByText(/^Salon/)).toHaveLength(1);
  await press(/^Salon a/);
  await press(/^Zadzwoń/);
  await press(/^Adres/);
  expect(device.opened).toEqual(['tel:790500500', 'geo:52.2371,21.0176']);
  await press('Zamknij');
  expect(screen.queryByText('Salon a')).toBeNull();
});

test('a map without an answer says so', async () => {
  await openMap();
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
});
