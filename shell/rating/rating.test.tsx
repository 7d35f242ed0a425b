/*
 * Follows the rating tile through repeated visits, a smile and a frown, using fake timers and a
 * simulated device that records what was opened. The store keeps its contents between renders
 * within a test, and the tests rely on that to count visits and to remember a rating.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { incrementEntryCount, setIsRatingApp } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { RatingAppTile } from './RatingAppTile';

const question = 'Lubisz tę aplikację?';
const isAsked = () => screen.queryByText(question) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  device.opened = [];
});
afterEach(() => jest.useRealTimers());

test('the customer is asked ever more seldom', () => {
  const visit = () => {
    const { unmount } = renderScreen(<RatingAppTile isSeldom />);
    const result = isAsked();
    unmount();
    return result;
  };
  // The question is due on entries 2, 3 and 5 of the first six.
  expect([1, 2, 3, 4, 5, 6].map(visit)).toEqual([false, true, true, false, true, false]);
  // This tile does not count its own visit, so the 83 actions raise the count from 6 to 89. The
  // visit after it is the 90th, past the last one on which the question is due.
  renderScreen(<RatingAppTile />, { actions: Array.from({ length: 83 }, () => incrementEntryCount()) });
  expect(visit()).toBe(false);
});

test('a smile leads to the store; after that the question is gone where it is not a part of the screen', async () => {
  const { getState } = renderScreen(<RatingAppTile />);
  fireEvent.press(screen.getByRole('button', { name: 'Lubię tę apikacje' }));
  // Covers the wait between the review request and the second look at the store. The rating is
  // stored only after that.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(device.opened).toEqual(['store review']);
  expect(getState().ratingApp.isRatingApp).toBe(true);
  expect(isAsked()).toBe(false);

  // The rating is still stored, so only `isPermanent` keeps the tile. Its smile now brings up an
  // alert, and the list of opened things stays at one.
  renderScreen(
    <>
      <RatingAppTile isPermanent />
      <SystemAlertHost />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Lubię tę apikacje' }));
  screen.getByText('Dziękujemy, mamy już Twoją ocenę.');
  fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }));
  expect(device.opened).toHaveLength(1);
});

test('who frowns is asked why, and may be asked again', async () => {
  const { getState } = renderScreen(
    <>
      <RatingAppTile />
      <SystemAlertHost />
    </>,
    { actions: [setIsRatingApp(false)] },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Nie lubię tej apikacji' }));
  // The alert's buttons come after the two faces, so the last two are those for sending and for
  // declining.
  const [send, later] = screen.getAllByRole('button').slice(-2);
  expect(send).toHaveTextContent('Prześlij opinię');
  fireEvent.press(later!);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // Declining stores no rating, which is why the question stays.
  expect(getState().ratingApp.isRatingApp).toBe(false);
  expect(isAsked()).toBe(true);
});
