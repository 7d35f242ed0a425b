import type { World } from '../records/world';

const mostWrong = 4;
const lockTime = 15 * 60_000;

export const isLocked = ({ attempts }: World, subject: string) =>
  (attempts.get(subject)?.lockedUntil ?? 0) > Date.now();

/** Counts a wrong secret; the fourth in a row locks its subject for 15 minutes. Tells whether it did. */
export function countWrong({ attempts }: World, subject: string) {
  const wrong = (attempts.get(subject)?.wrong ?? 0) + 1;
  const locks = wrong >= mostWrong;
  attempts.set(subject, locks ? { wrong: 0, lockedUntil: Date.now() + lockTime } : { wrong, lockedUntil: 0 });
  return locks;
}

export const forgetWrong = ({ attempts }: World, subject: string) => void attempts.delete(subject);
