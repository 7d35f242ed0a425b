/*
 * Renders two queries and a change side by side, then reads from the mocked operator's calls which
 * of the queries the change has sent again.
 */
import { act, waitFor } from '@testing-library/react-native';

import { operator, renderApiHook } from '../testing/renderApiHook';
import { api } from './address';
import { getFrom, sendTo } from './requests';
import { useApiMutation } from './useApiMutation';
import { useApiQuery } from './useApiQuery';

/**
 * Only the given method gets the answer under test; the queries around it succeed in both cases.
 */
const respond = (method: string, answer: () => Promise<Response>) =>
  operator.mockImplementation((_url, options) =>
    options?.method === method ? answer() : Promise.resolve(Response.json({})),
  );

test.each([
  ['done', () => Promise.resolve(Response.json({}))],
  ['lost', () => Promise.reject(new TypeError('Network request failed'))],
])('a change that is %s makes its things be asked for again, and nothing else', async (_name, answer) => {
  respond('PUT', answer);
  const { result } = renderApiHook(() => [
    useApiQuery(
      ['things', 7],
      getFrom(() => api`/things/7`),
    ),
    useApiQuery(
      ['others'],
      getFrom(() => api`/others`),
    ),
    useApiMutation<void>(
      ['change', 7],
      sendTo('PUT', () => api`/things/7`),
      { makesStale: [['things', 7]] },
    ),
  ]);
  // Both first loads must be out before the change, or they could not be told from what it causes.
  await waitFor(() => expect(operator).toHaveBeenCalledTimes(2));
  const { run } = result.current[2] as ReturnType<typeof useApiMutation<void>>;
  // `run` passes the lost connection on as a rejection, which is expected here.
  await act(() => run().catch(() => undefined));
  // Two first loads, the change and one repeat make four.
  await waitFor(() => expect(operator).toHaveBeenCalledTimes(4));
  expect(operator.mock.calls.map(([url, options]) => `${options?.method ?? 'GET'} ${url}`)).toEqual([
    'GET /things/7',
    'GET /others',
    'PUT /things/7',
    'GET /things/7',
  ]);
});
