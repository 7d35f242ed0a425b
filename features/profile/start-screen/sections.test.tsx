/*
 * Opens the sections screen with a screen reader on and drives it by presses, checking both the
 * spoken messages and the visible sections in the store. The steps build on each other: a refused
 * move, then a section hidden, then the same one shown again.
 */
import { act, screen } from '@testing-library/react-native';

import * as accessibility from '@/platform/accessibility';
import { openGroup, press } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
// Gives the real clock back, so that the fake one does not reach other tests.
afterEach(() => jest.useRealTimers());

test('a press moves a section and says so; the one that every home screen has stays', async () => {
  const said = jest.spyOn(accessibility, 'announce');
  const { getState } = await openGroup(profileGroup, 'SectionsMenuConfigurationView', {
    device: { screenReader: true },
  });
  // Until then the header has the word.
  await act(() => jest.advanceTimersByTimeAsync(500));
  const shown = () => getState().dashboardSections.visibleSections.map(({ title }) => title);

  await press(/^Sekcja Numery należące do Ciebie/);
  // Announcements come with a delay, so the fake clock has to move before the spy is asked.
  jest.advanceTimersByTime(1000);
  expect(said).toHaveBeenCalledWith('Sekcja Numery należące do Ciebie nie może zostać przeniesiona', {
    queue: true,
  });
  expect(shown()).toHaveLength(3);

  await press(/^Sekcja Oferty dla Ciebie, widoczne/);
  jest.advanceTimersByTime(1000);
  expect(said).toHaveBeenCalledWith(
    'Przeniesiono sekcję Oferty dla Ciebie, od teraz ukryta na ekranie startowym',
    { queue: true },
  );
  expect(shown()).toEqual(['Sections.ActiveSubscriptions', 'Sections.RecurringPackages']);

  await press(/^Sekcja Oferty dla Ciebie, niewidoczne/);
  // Showing a section appends it, so it comes back last, whatever its place was before.
  expect(shown().at(-1)).toBe('Sections.Offers');
  // No button carries the hidden wording any more, so the hidden list is empty.
  expect(screen.queryByRole('button', { name: /niewidoczne na ekranie/ })).toBeNull();
});
