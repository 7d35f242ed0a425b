import type { ClientAccounts } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';

type Heading = 'Sections.ManagedSubscriptions' | 'Sections.Installment';

/** A row of the dashboard's long list: the heading of a section, or an account of it. */
export type DashboardRow =
  { key: string; heading: Heading } | { key: string; account: ClientAccount; isAuthorized: boolean };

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
  // An account that the operator sends twice is one account: its tile shows all that it holds.
  const known = new Set<string>();
  const isNew = ({ billAccountCode }: ClientAccount) =>
    !known.has(billAccountCode) && known.add(billAccountCode).size > 0;

  const section = (accounts: ClientAccount[], heading?: Heading): DashboardRow[] => {
    const rows = accounts.filter(isNew).map((account) => ({
      key: account.billAccountCode,
      account,
      isAuthorized: verifyAccountAuthorization(account),
    }));
    return heading && rows.length > 0 ? [{ key: heading, heading }, ...rows] : rows;
  };

  return [
    ...section(privateAccounts),
    ...section(managedAccounts, 'Sections.ManagedSubscriptions'),
    ...section(onlyInstallmentsAccounts, 'Sections.Installment'),
  ];
}
