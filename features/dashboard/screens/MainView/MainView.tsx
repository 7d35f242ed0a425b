/*
 * Gathers what the home screen needs and hands it to the list: the accounts become rows, and the
 * ways out of a tile become one object of actions. The list and the contact button are tied
 * together by useFab, whose scroll handler goes to the list and whose expanded state goes to the
 * button. Rows and actions are memoised because the list is redrawn when either changes its
 * identity.
 */
import { useEffect, useMemo } from 'react';

import { useAccounts } from '@/core/accounts';
import { useFeatureFlag } from '@/core/flags';
import { setMainFLowNavigator, useAppDispatch } from '@/core/store';
import { useContacts } from '@/shell/contacts';
import { ScrollContainer } from '@/ui-kit';

import { ContactFabAuthorized } from '../../components/contact-fab/ContactFabAuthorized';
import { useFab } from '../../components/contact-fab/useFab';
import { useDashboardNavigation } from '../../hooks/useDashboardNavigation';
import { useStableFunction } from '../../hooks/useStableFunction';
import { useStartAuthorization } from '../../hooks/useStartAuthorization';
import { useTopUp } from '../../hooks/useTopUp';
import { Dashboard } from './Dashboard';
import { getDashboardRows } from './getDashboardRows';
import type { TileActions } from './tiles/TileActions';
import { useDashboardReports } from './useDashboardReports';
import { useNoInternetConnectionToast } from './useNoInternetConnectionToast';

/** The home screen: what the customer has, account by account. */
export function MainView() {
  const dispatch = useAppDispatch();
  const {
    forceReload,
    privateAccounts,
    managedAccounts,
    onlyInstallmentsAccounts,
    verifyAccountAuthorization,
  } = useAccounts();
  const { showMsisdnManagement, showChatWidget } = useFeatureFlag();
  const { navigateToMsisdnDetails, navigateToPaymentDetails, publishNotificationEvent } =
    useDashboardNavigation();
  const { getContactName } = useContacts();
  const { onScroll, isFabExpanded, setFabExpandedCallback } = useFab();

  // A reload is handed over here, so that the notice about a lost connection has the means to
  // fetch the accounts again.
  useNoInternetConnectionToast(forceReload);
  useDashboardReports(publishNotificationEvent);
  // The void makes the effect return undefined. Otherwise the result of dispatch would be
  // returned, and React expects a cleanup function or nothing there.
  useEffect(() => void dispatch(setMainFLowNavigator(true)), [dispatch]);

  // With the management flag off, the managed accounts are replaced by an empty list, so their
  // section loses its heading too. The flag is among the dependencies, and the rows follow when it
  // changes.
  const rows = useMemo(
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
  // Just the number is passed on: further arguments from a caller do not reach the navigation.
  const openNumber = useStableFunction((msisdn: string) => navigateToMsisdnDetails(msisdn));
  const openPayments = useStableFunction(navigateToPaymentDetails);
  const topUp = useStableFunction(useTopUp());
  const connect = useStableFunction(useStartAuthorization());
  const actions: TileActions = useMemo(
    () => ({ getContactName, openNumber, openPayments, topUp, connect }),
    [getContactName, openNumber, openPayments, topUp, connect],
  );

  // The container must not scroll, as the list inside scrolls by itself: within a scroll view of
  // the same direction it would no longer know its window and would draw all its rows.
  return (
    <ScrollContainer noScroll safeAreView noBottomInset>
      <Dashboard rows={rows} actions={actions} onScroll={onScroll} />
      {showChatWidget && (
        <ContactFabAuthorized expanded={isFabExpanded} onExpandChanged={setFabExpandedCallback} />
      )}
    </ScrollContainer>
  );
}
