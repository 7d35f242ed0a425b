/*
 * Checks the queue with two places and four requests, each answered only when the test ends it by
 * id.
 */
import { inTurns } from './inTurns';

test('so many are under way at a time; whoever has left takes no turn', async () => {
  const started: number[] = [];
  const ends = new Map<number, () => void>();
  const takeTurn = inTurns(2);
  const ask = (id: number, signal = new AbortController().signal) =>
    takeTurn(() => {
      started.push(id);
      return new Promise<Response>((resolve) => ends.set(id, () => resolve(Response.json({}))));
    })({ signal } as never, null, {});

  const first = ask(1);
  const second = ask(2);
  // Aborted from the start, yet it queues like the others. Once 1 ends, it gets the turn, throws
  // before its endpoint runs and hands the turn to 4.
  const left = ask(3, AbortSignal.abort());
  const last = ask(4);
  expect(started).toEqual([1, 2]);
  ends.get(1)!();
  await first;
  await expect(left).rejects.toThrow();
  expect(started).toEqual([1, 2, 4]);
  [2, 4].forEach((id) => ends.get(id)!());
  await Promise.all([second, last]);
});
