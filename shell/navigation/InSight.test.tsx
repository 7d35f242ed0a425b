/*
 * Checks when a screen's queries are asked again: on its return to the front, and on the return of
 * the app or the connection while it is in front. List holds two queries and opens Details above
 * it, which goes back. The tests read a list of the requests made since the opening, and it grows
 * through a test, so a later expectation includes the earlier requests.
 */
import { AppState } from 'react-native';
import { act } from '@testing-library/react-native';

import { api, getFrom, makeStale, useApiQuery } from '@/core/api';
import { device } from '@/platform/simulatedDevice';
import { openGroup, press, settle } from '@/test/openGroup';
import { PrimaryButton } from '@/ui-kit';

import { loadedScreen, useAppNavigation } from './routes';

// The cache listens from its first import on.
const changeAppState = jest
  .spyOn(AppState, 'addEventListener')
  .mock.calls.find(([event]) => event === 'change')![1];

function List() {
  const navigation = useAppNavigation();
  const options = { staleTime: 60_000 };
  useApiQuery(
    ['money', 'bills'],
    getFrom(() => api`/api/bills`),
    options,
  );
  useApiQuery(
    ['shops'],
    getFrom(() => api`/api/shops`),
    options,
  );
  return (
    <PrimaryButton onPress={() => navigation.navigate('GenericInfoView', {} as never)}>Dalej</PrimaryButton>
  );
}
function Details() {
  const navigation = useAppNavigation();
  return <PrimaryButton onPress={() => navigation.goBack()}>Gotowe</PrimaryButton>;
}

async function open(shops: unknown = {}) {
  const { request, cache } = await openGroup(
    [
      loadedScreen('TodoView', List, { titleKey: null }),
      loadedScreen('GenericInfoView', Details, { titleKey: null }),
    ],
    'TodoView',
    { answers: { 'GET /api/bills': {}, 'GET /api/shops': shops } },
  );
  // Forgets the requests of the opening itself.
  request.mockClear();
  // Keeps what follows /api/, so a URL ending in /api/bills counts as bills; other requests are
  // dropped.
  const asked = () =>
    request.mock.calls
      .map(([url]) => url.replace(/.*\/api\//, ''))
      .filter((path) => /^(bills|shops)$/.test(path));
  return { cache, asked };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A query that has failed without data counts as out of date at once, whatever its staleTime.
 */
const refused = Response.json({ status: 500 }, { status: 500 });

test('a screen that comes back asks for what has changed or failed, and not before', async () => {
  const { asked, cache } = await open(refused);
  await press('Dalej');
  act(() => makeStale(cache, [['money']]));
  await settle();
  // By now bills is stale and shops has failed, but List is still covered.
  expect(asked()).toEqual([]);
  await press('Gotowe');
  expect(asked()).toEqual(['bills', 'shops']);
});

test('what is fresh is not asked for', async () => {
  const { asked } = await open();
  await press('Dalej');
  await press('Gotowe');
  expect(asked()).toEqual([]);
  await press('Dalej');
  // As long as the staleTime of List, so both answers are out of date afterwards.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await press('Gotowe');
  expect(asked()).toEqual(['bills', 'shops']);
});

test.each([
  ['app', () => changeAppState('background'), () => changeAppState('active')],
  ['connection', () => void (device.connection = 'none'), () => void (device.connection = 'wifi')],
])('when the %s comes back, the screen in front asks again', async (_what, go, comeBack) => {
  // Only shops fails here, so bills stays fresh and is missing from both lists below.
  const { asked } = await open(refused);
  act(go);
  act(comeBack);
  await settle();
  expect(asked()).toEqual(['shops']);

  await press('Dalej');
  act(go);
  act(comeBack);
  await settle();
  // Still the one request from before: covered, List has added none.
  expect(asked()).toEqual(['shops']);
});
