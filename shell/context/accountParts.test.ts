import type { ClientAccount } from '@/core/api';

import { getAccountParts } from './accountParts';

const account = (numbers: number, agreements: number) =>
  ({
    subscriptions: Array.from({ length: numbers }, (_, i) => ({ msisdn: `number ${i}` })),
    agreements: Array.from({ length: agreements }, (_, i) => ({ id: `agreement ${i}` })),
  }) as ClientAccount;

test.each([
  [5, 0],
  [1, 1],
  [0, 3],
  [4, 5],
])('%i numbers and %i agreements are in one frame of small parts, each once', (numbers, agreements) => {
  const company = account(numbers, agreements);
  const parts = getAccountParts(company);
  const shown = parts.map(({ kind, start, end }) => company[kind].slice(start, end));
  expect(shown.flat()).toEqual([...company.subscriptions, ...company.agreements]);
  expect(Math.max(...shown.map(({ length }) => length))).toBeLessThanOrEqual(2);
  expect(parts.map(({ isFirst }) => isFirst).lastIndexOf(true)).toBe(0);
  expect(parts.map(({ isLast }) => isLast).indexOf(true)).toBe(parts.length - 1);
});
