/*
 * Takes `useApiQuery` through the whole request chain with only the operator's replies mocked, and
 * checks what goes out, how answers and refusals are read, and when callbacks and repeats happen.
 * The plain cases share one key and endpoint through `renderThings`; `dataOf` and `errorOf` render
 * it, wait for the outcome and return it. A case that needs a certain reply sets it before
 * rendering, because the request starts on mounting.
 */
import { act, waitFor } from '@testing-library/react-native';

import { logout, store, storeToken } from '@/core/store';
import { device } from '@/platform/simulatedDevice';

import { operator, renderApiHook, lastRequest } from '../testing/renderApiHook';
import { api } from './address';
import { getFrom } from './requests';
import type { ApiQueryOptions } from './types';
import { useApiQuery } from './useApiQuery';

type Answer = Record<string, unknown>;

const endpoint = getFrom(() => api`/api/v1/things`);
const renderThings = (options?: ApiQueryOptions<Answer>) =>
  renderApiHook(() => useApiQuery<Answer>(['things', 7], endpoint, options));

const errorOf = async (options?: ApiQueryOptions<Answer>) => {
  const { result } = renderThings(options);
  await waitFor(() => expect(result.current.isError).toBe(true));
  return result.current.error;
};

const dataOf = async () => {
  const { result } = renderThings();
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  return result.current.data;
};

test('a request carries the token and tells about the app', async () => {
  operator.mockResolvedValue(Response.json({ things: [1] }));
  expect(await dataOf()).toEqual({ things: [1] });
  expect(lastRequest()).toMatchObject({ url: '/api/v1/things', method: 'GET' });
  // The full list in the order of adding, so a header too many fails as well as a missing one.
  expect(Object.keys(lastRequest().headers)).toEqual([
    'Authorization',
    'X-App-Version',
    'X-App-Build',
    'User-Agent',
    'Device-Id',
    'Content-Type',
  ]);
  expect(lastRequest().headers).toMatchObject({
    Authorization: 'Bearer TOKEN',
    'User-Agent': expect.stringMatching(/^ANDROID\/\d+\//),
    'Content-Type': 'application/json',
  });
});

test('signed out, a request is refused here unless it needs no token', async () => {
  store.dispatch(logout());
  // The refusal is a plain string, in which the key `['things', 7]` is written as "things,7".
  expect(await errorOf({ onSuccess: jest.fn() })).toBe('User is not logged in for query key: things,7');
  expect(operator).not.toHaveBeenCalled();

  const { result } = renderThings({ ensureAuthenticated: false });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(lastRequest().headers).not.toHaveProperty('Authorization');
});

test('an answer that comes after its session has ended does not reach the next customer', async () => {
  // Keeps the promise's `resolve`, so that the test decides when the answer arrives.
  let answer!: (response: Response) => void;
  operator.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result } = renderThings();
  // The request has to be out under the first token before the next one is stored; otherwise it
  // would simply belong to the new session.
  await waitFor(() => expect(operator).toHaveBeenCalled());
  store.dispatch(storeToken({ access_token: 'NEXT', refresh_token: 'REFRESH', expires_in: 300 }));
  answer(Response.json({ things: [1] }));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.data).toBeUndefined();
});

// All three end as an empty object, so a screen can read a field without first asking whether
// there was a body.
test.each([
  ['no content', new Response(null, { status: 204 })],
  ['an empty text', new Response('', { headers: { 'content-length': '0' } })],
  ['null', Response.json(null)],
])('an answer that is %s has no fields', async (_name, response) => {
  operator.mockResolvedValue(response);
  expect(await dataOf()).toEqual({});
});

test('what the operator writes as null is absent, in lists and at any depth', async () => {
  operator.mockResolvedValue(
    Response.json({ none: null, zero: 0, list: [null, { id: 1, name: null }, [null]], deep: { none: null } }),
  );
  // Nulls in a list are taken out, not left as gaps: of its three items the object and the inner
  // list remain, the latter empty. The zero stays, since only null counts as absent.
  expect(JSON.stringify(await dataOf())).toBe('{"zero":0,"list":[{"id":1},[]],"deep":{}}');
});

// JSON is rejected as the parsed object and other text as a string. The last reply has status 200,
// so there it is the parsing itself that fails.
test.each([
  ['the refusal as sent', Response.json({ status: 403, x: 1 }, { status: 403 }), { status: 403, x: 1 }],
  ['the text of another refusal', new Response('Bad gateway', { status: 502 }), 'Bad gateway'],
  ['a fault in reading', new Response('{"cut off'), expect.objectContaining({ name: 'SyntaxError' })],
])('a failed request rejects with %s, and is sent once', async (_name, response, error) => {
  operator.mockResolvedValue(response);
  expect(await errorOf()).toEqual(error);
  // A single call shows that a failure is not tried again by default.
  expect(operator).toHaveBeenCalledTimes(1);
});

// By default the query library pauses a fetch while it takes the device to be offline; `errorOf`
// would then wait in vain.
test('a lost connection is told by its error, and a request does not wait for the next one', async () => {
  device.connection = 'none';
  expect(await errorOf()).toEqual(new TypeError('Network request failed'));
  device.connection = 'wifi';
});

test('a refused token is warned of', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  operator.mockResolvedValue(Response.json({ status: 401 }, { status: 401 }));
  await errorOf();
  expect(warn).toHaveBeenCalledWith('Failed query, Unauthorized! : ', { status: 401 });
});

describe('callbacks', () => {
  test('run once for each answer, with what the screen reads', async () => {
    const onSuccess = jest.fn();
    // A new Response for each call, as a body can be read only once and this case fetches three
    // times.
    operator.mockImplementation(() => Promise.resolve(Response.json({ n: 1 })));
    const { result, rerender, unmount } = renderApiHook(() =>
      useApiQuery<{ n: number }, number>(['n'], endpoint, { select: ({ n }) => n + 1, onSuccess }),
    );
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    // Drawing again brings no new answer, so the count stays at one. The value is 2 because
    // `select` has made it from `n: 1`.
    rerender(undefined);
    expect(onSuccess.mock.calls).toEqual([[2]]);

    await act(() => result.current.refetch());
    // The second answer equals the first, so `data` does not change, yet it counts as an answer of
    // its own.
    expect(onSuccess).toHaveBeenCalledTimes(2);

    // Asked for while mounted but awaited after unmounting: the count must stay at two.
    const late = result.current.refetch();
    unmount();
    await late;
    expect(onSuccess).toHaveBeenCalledTimes(2);
  });

  test('tell of a failure', async () => {
    const onError = jest.fn();
    operator.mockResolvedValue(Response.json({ status: 404 }, { status: 404 }));
    await errorOf({ onError });
    expect(onError.mock.calls).toEqual([[{ status: 404 }]]);
  });
});

test('the last answer stays while another key loads', async () => {
  // Each answer is its own address, so the data shows which page it came from.
  operator.mockImplementation((url) => Promise.resolve(Response.json(url)));
  const { result, rerender } = renderApiHook(
    ({ page }: { page: number }) =>
      useApiQuery<string>(
        [`page ${page}`],
        getFrom(() => api`/api/pages/${page}`),
        {
          keepPreviousData: true,
        },
      ),
    { page: 1 },
  );
  await waitFor(() => expect(result.current.data).toBe('/api/pages/1'));
  rerender({ page: 2 });
  // Read straight after the key has changed, before the second page can have arrived.
  expect(result.current.data).toBe('/api/pages/1');
  await waitFor(() => expect(result.current.data).toBe('/api/pages/2'));
});

test('a rule for fetching again sees the last answer', async () => {
  let asked = 0;
  // The first two requests are answered with "pending" and the third with "done".
  operator.mockImplementation(() =>
    Promise.resolve(Response.json({ status: ++asked < 3 ? 'pending' : 'done' })),
  );
  // Asks again after 5 ms until the answer is "done"; `false` then ends the repeats.
  const rule = jest.fn((answer?: Answer) => (answer?.status === 'done' ? (false as const) : 5));
  const { result } = renderThings({ refetchInterval: rule });
  await waitFor(() => expect(result.current.data).toEqual({ status: 'done' }));
  // The second argument counts the answers so far, here the two pending ones and the last.
  expect(rule).toHaveBeenLastCalledWith({ status: 'done' }, 3);
});
