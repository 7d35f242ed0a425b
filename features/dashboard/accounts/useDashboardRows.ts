/*
 * Feeds the customer's accounts to the row builder and memoises the result, on which the memoised
 * tiles rely. With the flag off, managed accounts become an empty list, which also removes their
 * heading.
 */
import { useMemo } from 'react';

import { useAccounts } from '@/core/accounts';
import { useFeatureFlag } from '@/core/flags';

import { getDashboardRows } from './getDashboardRows';

/** The rows of the dashboard. They keep their identity until the customer's accounts change. */
export function useDashboardRows() {
  const { privateAccounts, managedAccounts, onlyInstallmentsAccounts, verifyAccountAuthorization } =
    useAccounts();
  const { showMsisdnManagement } = useFeatureFlag();

  // Authorisation is worked out while the rows are built, so its check must be a dependency too.
  return useMemo(
    () =>
      getDashboardRows({
        privateAccounts,
        managedAccounts: showMsisdnManagement ? managedAccounts : [],
        onlyInstallmentsAccounts,
        verifyAccountAuthorization,
      }),
    [
      privateAccounts,
      managedAccounts,
      onlyInstallmentsAccounts,
      verifyAccountAuthorization,
      showMsisdnManagement,
    ],
  );
}
