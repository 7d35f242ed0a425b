/*
 * Computes a usage history instead of storing one. Each entry depends on its hour and the number's
 * step alone, so overlapping ranges and repeated requests agree on the entries they share.
 */
import type { Range } from '../books/history';
import type { Subscription } from '../records/account';

interface Use {
  usage: number;
  unit: string;
  amount: number;
  description: string;
}

const hour = 3_600_000;
const kinds = {
  data: (i: number): Use => ({ usage: 20 + ((i * 37) % 480), unit: 'MB', amount: 0, description: '' }),
  voice: (i: number): Use => ({
    usage: 15 + ((i * 53) % 900),
    unit: 's',
    amount: i % 9 === 0 ? 1.23 : 0,
    description: `48${600_111_222 + (i % 5)}`,
  }),
  sms_mms: (i: number): Use => ({
    usage: 1,
    unit: 'szt.',
    amount: i % 11 === 0 ? 0.5 : 0,
    description: `48${600_111_222 + (i % 3)}`,
  }),
};
export const usageKinds = Object.keys(kinds);

/** What a number used of one kind, newest first: something every few hours, and as each day begins. */
export function usageOf({ msisdn }: Subscription, kind: string, { from, to }: Range) {
  const make = kinds[kind as keyof typeof kinds];
  // Gives 5 to 8 hours between entries: a number ending in 01 leaves 1 after division by 4, so its
  // step is 6.
  const step = 5 + (Number(msisdn) % 4);
  const newest = Math.floor(Math.min(to, Date.now()) / hour);
  // Hours are counted from the epoch. A range reaches back at most 90 days from its newest hour,
  // and one that lies in the future comes out empty.
  const oldest = Math.max(Math.ceil(from / hour), newest - 90 * 24);
  return Array.from({ length: Math.max(0, newest - oldest + 1) }, (_, i) => newest - i)
    .filter((moment) => moment % step === 0 || new Date(moment * hour).getHours() === 0)
    .map((moment) => ({
      date: new Date(moment * hour).toISOString(),
      ...make(Math.floor(moment / step) % 1000),
    }));
}
