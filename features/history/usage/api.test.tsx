/*
 * Runs the two query hooks alone against a mocked operator and checks the addresses they ask for,
 * since both the paging and the start of a range travel in those addresses.
 */
import { act, waitFor } from '@testing-library/react-native';

import { lastRequest, operator, renderApiHook } from '@/core/api/testing/renderApiHook';

import { useUsageHistoryInfiniteQuery, useUsageHistorySummaryQuery } from './api';

test('the usage history goes on where the operator says, and ends with its last page', async () => {
  // The encoded slash and the bare space must both arrive unchanged: the hook only puts `/api`
  // before this text and must not encode it again.
  const next = '/v1/next?page=2&a=b%2Fc d';
  operator.mockResolvedValueOnce(Response.json({ history: [], links: { next } }));
  const { result } = renderApiHook(() => useUsageHistoryInfiniteQuery('790', 'data'));
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  expect(lastRequest().url).toEqual(
    expect.stringMatching(
      /^\/api\/v1\/subscription\/790\/packages\/data\/usages\/history\?startDate=.+&endDate=.+&page=1&limit=50$/,
    ),
  );
  await act(() => result.current.fetchNextPage());
  expect(lastRequest().url).toBe(`/api${next}`);
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
});

test('the sums of today begin where its list does, at midnight', async () => {
  operator.mockResolvedValueOnce(Response.json({ usages: [] }));
  renderApiHook(() => useUsageHistorySummaryQuery('790', '1'));
  // Local midnight written as UTC, as the address has it. An hour of today would fail.
  const midnight = new Date(new Date().setHours(0, 0, 0, 0)).toISOString();
  await waitFor(() => expect(decodeURIComponent(lastRequest().url)).toContain(`startDate=${midnight}&`));
});
