import type { ClientAccount } from '@/core/api';

type Kind = 'subscriptions' | 'agreements';

/** What one row of a long list shows of an account: some of its numbers, or some of its agreements. */
export interface AccountPart {
  kind: Kind;
  start: number;
  /** Absent for the last of its kind. */
  end?: number;
  isFirst: boolean;
  isLast: boolean;
}

/** A row is drawn at one go: an account with more than this is several rows. */
const MOST = 2;

export function getAccountParts(
  account: ClientAccount,
  kinds: readonly Kind[] = ['subscriptions', 'agreements'],
): AccountPart[] {
  const parts = kinds.flatMap((kind) => {
    const { length } = account[kind];
    return Array.from({ length: Math.ceil(length / MOST) }, (_, position) => {
      const end = (position + 1) * MOST;
      return { kind, start: position * MOST, end: end < length ? end : undefined };
    });
  });
  return parts.map((part, position) => ({
    ...part,
    isFirst: position === 0,
    isLast: position === parts.length - 1,
  }));
}
