/*
 * Asks for the top-ups of the selected number and sorts them into lists by type and status. The
 * lists come from one array, so they agree with each other: an active recurring top-up is also in
 * `recurringTopUps` and `allTopUps`.
 */
import { useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';

import { useTopUpsQuery, type TopUp } from './api';

const types = [AccountType.POSTPAID];

/** The top-ups that went on the bill of the selected number, and those that still do every month. */
export function useTopUpHistory() {
  const { selectedMsisdn = '', checkSelectedType } = useChangeContext();
  const isPostpaid = checkSelectedType(types) === true;
  const { data, isLoading, isLoadingError, refetch } = useTopUpsQuery(
    selectedMsisdn,
    selectedMsisdn !== '' && isPostpaid,
  );
  // Tested apart from the query's own condition: for a number that is not postpaid the lists stay
  // empty, whatever `data` holds.
  const sent = (isPostpaid && data?.topUps) || [];
  const allTopUps = sent.map((topUp): TopUp => ({ ...topUp, payer: selectedMsisdn }));
  const recurringTopUps = allTopUps.filter(({ type }) => type === 'automatic');
  return {
    allTopUps,
    singleTopUps: allTopUps.filter(({ type }) => type === 'single'),
    recurringTopUps,
    activeRecurringTopUps: recurringTopUps.filter(({ status }) => status === 'active'),
    isLoading,
    hasFailed: isLoadingError,
    refetch,
  };
}
