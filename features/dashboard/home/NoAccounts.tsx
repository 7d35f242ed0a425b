/*
 * Fills the empty list with two skeleton frames while the accounts load, and afterwards with
 * either nothing or a prompt to retry.
 */
import { useAccounts } from '@/core/accounts';
import { AccountFrame } from '@/shell/context';
import { LoadProblem } from '@/ui-kit';

import { NumberSkeleton } from '../accounts/NumberSkeleton';

const whole = { isFirst: true, isLast: true };

/** Stands in the place of the customer's numbers until they have come. */
export function NoAccounts() {
  const { data, isLoading, forceReload } = useAccounts();
  if (isLoading) {
    return (
      <>
        <AccountFrame part={whole} entries={[<NumberSkeleton key="first" />]} />
        <AccountFrame part={whole} entries={[<NumberSkeleton key="second" />]} />
      </>
    );
  }
  // Accounts that came back empty are still an answer; only missing data counts as a failure.
  return data ? null : <LoadProblem onRetry={forceReload} />;
}
