/*
 * Decides which tab is open and which prepaid number is in use, from the customer's accounts and
 * the shared number context. A tab that was asked for wins; without one the accounts decide. On
 * the prepaid tab a missing number is filled in with the first one when the screen has focus, and
 * that choice goes to the context, not to local state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType, toppedUpTypes } from '@/core/api';
import { useAskedTab, type ScreenProps } from '@/shell/navigation';

import type { PrepaidNumber } from './TopUpNumber';

type Tab = 'postpaid' | 'prepaid';

const postpaidTypes = [AccountType.POSTPAID];

/** Which of the two segments is open, and what the customer has in each. */
export function usePaymentsTab(params: ScreenProps<'PaymentsMainView'>['route']['params']) {
  const postpaid = useAccounts(postpaidTypes);
  const { authorizedAccounts: prepaidAccounts } = useAccounts(toppedUpTypes);
  const { selectedMsisdn, setMsisdnContext } = useChangeContext();

  const [askedTab, setTab] = useAskedTab(params);
  // Prepaid opens by itself only if there is a prepaid account and no authorized postpaid one.
  // With neither kind the tab is postpaid.
  const hasOnlyPrepaid = postpaid.authorizedAccounts.length === 0 && prepaidAccounts.length > 0;
  const tab: Tab = askedTab ?? (hasOnlyPrepaid ? 'prepaid' : 'postpaid');

  const prepaidNumbers = prepaidAccounts.flatMap(({ billAccountCode, subscriptions }) =>
    subscriptions.map(({ msisdn }): PrepaidNumber => ({ msisdn, billAccountCode })),
  );
  const firstNumber = prepaidNumbers[0]?.msisdn;
  const isPrepaidChosen = prepaidNumbers.some(({ msisdn }) => msisdn === selectedMsisdn);
  // A number that is already selected is left as it is, even if it is not among prepaidNumbers;
  // isPrepaidChosen is then false.
  const needsNumber = tab === 'prepaid' && firstNumber !== undefined && !selectedMsisdn;
  useFocusEffect(
    useCallback(() => {
      if (needsNumber) setMsisdnContext(firstNumber);
    }, [needsNumber, firstNumber, setMsisdnContext]),
  );

  return {
    tab,
    setTab,
    hasPostpaid: postpaid.accounts.length > 0,
    hasAuthorizedPostpaid: postpaid.authorizedAccounts.length > 0,
    hasPrepaid: prepaidAccounts.length > 0,
    prepaidNumbers,
    isPrepaidChosen,
    selectedMsisdn,
    chooseNumber: setMsisdnContext,
    isLoading: postpaid.isLoading,
    hasFailed: !postpaid.isLoading && postpaid.data === undefined,
    reload: postpaid.forceReload,
  };
}
