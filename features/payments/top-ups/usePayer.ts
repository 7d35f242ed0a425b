/*
 * Works out whether the selected number may pay for top-ups and offers a way on when it may not.
 * The accounts tell whether there is another number to choose, the offer whether this one is
 * allowed. Both feed one alert, which appears by itself on focus and can be raised again by the
 * caller.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useAppNavigation } from '@/shell/navigation';
import { useStableFunction } from '@/ui-kit';

import { useTopUpsListQuery } from './api';

const types = [AccountType.POSTPAID];

/** The number whose bill pays, and what it may pay for. One that may not pay is told as soon as it is chosen. */
export function usePayer() {
  const navigation = useAppNavigation();
  const { selectedMsisdn = '', setContext } = useChangeContext();
  const { authorizedMsisdns, isLoading } = useAccounts(types);
  // Keeps one identity between renders; otherwise `showNumberAlert` would change and the focus
  // effect would repeat the alert.
  const onClose = useStableFunction(setContext);
  const offer = useTopUpsListQuery(selectedMsisdn);
  const hasChoice = authorizedMsisdns.length > 1;
  const isAllowed = offer.data?.topUpAllowed === true;
  // An offer that is still loading or failed to load has no data and is not a refusal.
  const isRefused =
    (!isLoading && authorizedMsisdns.length === 0) || (offer.data !== undefined && !isAllowed);

  const showNumberAlert = useCallback(() => {
    const leave = { text: 'OK', onPress: () => navigation.goBack() };
    const choose = {
      text: t('TopUpsView:IncorrectMsisdnContext.Button'),
      onPress: () =>
        navigation.navigate('SelectContextView', {
          filter: AccountType.POSTPAID,
          onlyMsisdns: true,
          onClose,
        }),
    };
    showSystemAlert(t('TopUpsView:IncorrectMsisdnContext'), undefined, [
      { text: t('TopUpsView:IncorrectMsisdnContext.Exit'), style: 'cancel' },
      hasChoice ? choose : leave,
    ]);
  }, [navigation, hasChoice, onClose]);

  useFocusEffect(
    useCallback(() => {
      if (isRefused) showNumberAlert();
      // eslint-disable-next-line react-hooks/exhaustive-deps -- another number that may not pay is told anew
    }, [isRefused, showNumberAlert, selectedMsisdn]),
  );

  // An entry without an amount becomes an empty list and drops out: `[{ amount: 10 }, {}]` gives
  // `[10]`.
  return {
    selectedMsisdn,
    isAllowed,
    showNumberAlert,
    amounts: (offer.data?.availableAmounts ?? []).flatMap(({ amount = [] }) => amount),
    isLoading: offer.isLoading,
    hasFailed: offer.isLoadingError,
    refetch: offer.refetch,
  };
}
