/*
 * Checks the order of the dashboard's rows and when a section gets its heading, using accounts
 * that hold only the fields the row builder needs.
 */
import type { ClientAccount } from '@/core/api';

import { getDashboardRows } from './getDashboardRows';

const account = (billAccountCode: string, numbers = 1, agreements: object[] = []) =>
  ({
    billAccountCode,
    agreements,
    subscriptions: Array.from({ length: numbers }, (_, i) => ({ msisdn: `${billAccountCode}${i}` })),
  }) as ClientAccount;

/**
 * Lists are empty unless a test names them, and each account counts as authorised.
 */
const rowsOf = (lists: Partial<Parameters<typeof getDashboardRows>[0]>) =>
  getDashboardRows({
    privateAccounts: [],
    managedAccounts: [],
    onlyInstallmentsAccounts: [],
    verifyAccountAuthorization: () => true,
    ...lists,
  });

test('own numbers come first, and only sections with accounts have a heading', () => {
  const rows = rowsOf({
    privateAccounts: [account('own')],
    managedAccounts: [account('managed')],
    onlyInstallmentsAccounts: [account('phone', 0, [{ id: 'RAT/1' }])],
  });
  expect(rows.map((row) => ('heading' in row ? row.heading : row.account.billAccountCode))).toEqual([
    'own',
    'Sections.ManagedSubscriptions',
    'managed',
    'Sections.Installment',
    'phone',
  ]);
  // An account with neither numbers nor agreements gives no row, and its section then no heading,
  // so only the row of the own account is left.
  expect(
    rowsOf({ privateAccounts: [account('own')], onlyInstallmentsAccounts: [account('empty', 0)] }),
  ).toHaveLength(1);
});
