/*
 * Runs makeStale against a query held by a hook, with a mocked operator in place of the network,
 * and watches which answer is kept and how often the operator is asked. The shared useBalance
 * offers pay, which marks all keys under 'money' as changed. Tests that span minutes run on fake
 * timers.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useQueryClient } from '@tanstack/react-query';

import { operator, renderApiHook } from '../testing/renderApiHook';
import { api } from './address';
import { makeStale } from './makeStale';
import { getFrom } from './requests';
import type { ApiQueryOptions } from './types';
import { useApiQuery } from './useApiQuery';

interface Balance {
  amount?: number;
  status?: string;
}

const useBalance = (options: ApiQueryOptions<Balance> = {}) => {
  const cache = useQueryClient();
  const { data, refetch } = useApiQuery<Balance>(
    ['money', 'balance'],
    getFrom(() => api`/balance`),
    { staleTime: 300_000, ...options },
  );
  return { data, refetch, pay: () => act(() => makeStale(cache, [['money']])) };
};

const answer = (balance: Balance) =>
  operator.mockImplementation(() => Promise.resolve(Response.json(balance)));
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test('an answer that was under way before the change does not count, not even the first', async () => {
  let answerLate!: (response: Response) => void;
  operator.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const { result } = renderApiHook(() => useBalance());
  await waitFor(() => expect(operator).toHaveBeenCalledTimes(1));

  answer({ amount: 30 });
  // The first request is still under way, so makeStale cancels it and asks again at once; that
  // second request gets 30.
  result.current.pay();
  await waitFor(() => expect(result.current.data).toEqual({ amount: 30 }));
  // The cancelled request answers only now, with the amount from before the change, and must not
  // replace the newer one.
  answerLate(Response.json({ amount: 5 }));
  await act(() => Promise.resolve());
  expect(result.current.data).toEqual({ amount: 30 });
});

describe('with time', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('what comes through later is found without a message, and after two minutes nobody asks any more', async () => {
    answer({ amount: 5 });
    const { result } = renderApiHook(() => useBalance());
    await wait(60);
    expect(operator).toHaveBeenCalledTimes(1);

    result.current.pay();
    // The request made by the change still gets 5. That answer holds for FIRST_LOOK, 4 seconds, so
    // the next look falls within the 2 seconds after the new answer is set.
    await wait(3);
    answer({ amount: 30 });
    await wait(2);
    expect(result.current.data).toEqual({ amount: 30 });
    await wait(300);
    const asked = operator.mock.calls.length;
    // Each answer holds for as long again as its age since the change, so looks come at about 4,
    // 8, 16, 32, 64 and 128 seconds. The last is past SETTLED_AFTER and holds without end. With
    // the first request and the one at the change, that makes about 8.
    expect(asked).toBeLessThan(10);
    await wait(600);
    expect(operator).toHaveBeenCalledTimes(asked);
  });

  test('what is pending is not asked for by itself; once it has come through, all that hangs on it is', async () => {
    answer({ status: 'pending' });
    const isPending = ({ status }: Balance) => status === 'pending';
    const { result } = renderApiHook(() => {
      const other = useApiQuery(
        ['money', 'bills'],
        getFrom(() => api`/bills`),
        { staleTime: 900_000 },
      );
      return { ...useBalance({ isPending }), other };
    });
    const askedForBills = () => operator.mock.calls.filter(([url]) => url === '/bills').length;
    await wait(600);
    expect(operator).toHaveBeenCalledTimes(2);
    answer({ status: 'done' });
    void result.current.refetch();
    await wait(1);
    expect(result.current.data).toEqual({ status: 'done' });
    // The bills are still within their 900 seconds and nobody refetched them: the second request
    // comes from the balance being no longer pending.
    expect(askedForBills()).toBe(2);
  });
});
