import type { ClientAccounts } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { getAccountParts, type AccountPart } from '@/shell/context';

type Heading = 'Sections.ManagedSubscriptions' | 'Sections.Installment';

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
    getAccountParts(account).map((part) => ({
      key: `${account.billAccountCode}/${part.kind}/${part.start}`,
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
