/*
 * Checks for which change of customer openSession clears the traces, with clearTraces mocked and
 * the store itself in use.
 */
import { store, updateUserAppId } from '@/core/store';
import { clearTraces } from '@/platform/traces';

import { openSession } from './openSession';

jest.mock('@/platform/traces', () => ({ clearTraces: jest.fn(() => Promise.resolve()) }));

test.each([
  ['nobody', '', 'ewa@example.com', 0],
  ['the same customer', 'ewa@example.com', 'ewa@example.com', 0],
  ['another one', 'anna@example.com', 'ewa@example.com', 1],
  ['whoever the network knew by no name', 'AUTOMATIC', 'ewa@example.com', 1],
  ['somebody whom the network may have recognised again', '48600200101', 'AUTOMATIC', 0],
])('documents and cookies after %s', async (_last, before, now, times) => {
  // The rows share one store, where openSession leaves its own id, so the earlier customer is set
  // anew before each run.
  store.dispatch(updateUserAppId(before));
  jest.mocked(clearTraces).mockClear();
  await openSession(now);
  expect(clearTraces).toHaveBeenCalledTimes(times);
});
