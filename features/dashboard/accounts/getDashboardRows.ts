import type { ClientAccounts } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';

type Heading = 'Sections.ManagedSubscriptions' | 'Sections.Installment';

/** The numbers of an account that one row shows: from `start` up to `end`, or to the last. */
export interface AccountPart {
  start: number;
  end?: number;
}

export interface AccountRow {
  key: string;
  account: ClientAccount;
  isAuthorized: boolean;
  part: AccountPart;
}

/** A row of the dashboard's long list: the heading of a section, or an account of it. */
export type DashboardRow = AccountRow | { key: string; heading: Heading };

type Accounts = Pick<
  ClientAccounts,
  'privateAccounts' | 'managedAccounts' | 'onlyInstallmentsAccounts' | 'verifyAccountAuthorization'
>;

/** A row is drawn at one go: an account with more numbers than this is several rows. */
const MOST_NUMBERS = 2;

function getParts({ subscriptions }: ClientAccount): AccountPart[] {
  const count = Math.max(1, Math.ceil(subscriptions.length / MOST_NUMBERS));
  return Array.from({ length: count }, (_, position) => ({
    start: position * MOST_NUMBERS,
    end: position < count - 1 ? (position + 1) * MOST_NUMBERS : undefined,
  }));
}

/** The customer's own numbers, then those that they manage, then what they only pay off. */
export function getDashboardRows({
  privateAccounts,
  managedAccounts,
  onlyInstallmentsAccounts,
  verifyAccountAuthorization,
}: Accounts): DashboardRow[] {
  const holdsSomething = ({ subscriptions, agreements }: ClientAccount) =>
    subscriptions.length + agreements.length > 0;

  const rowsOf = (account: ClientAccount): AccountRow[] =>
    getParts(account).map((part) => ({
      key: `${account.billAccountCode}/${part.start}`,
      account,
      isAuthorized: verifyAccountAuthorization(account),
      part,
    }));
  const section = (accounts: ClientAccount[], heading?: Heading): DashboardRow[] => {
    const rows = accounts.filter(holdsSomething).flatMap(rowsOf);
    return heading && rows.length > 0 ? [{ key: heading, heading }, ...rows] : rows;
  };

  return [
    ...section(privateAccounts),
    ...section(managedAccounts, 'Sections.ManagedSubscriptions'),
    ...section(onlyInstallmentsAccounts, 'Sections.Installment'),
  ];
}
