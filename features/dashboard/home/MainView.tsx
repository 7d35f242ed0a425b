/*
 * Assembles the home screen: it starts the screen's toasts, reports and message handling, then
 * draws the list with the chat button beside it. Scrolling links the two, as the list feeds its
 * scroll events to useFab, whose flag expands the button near the end. Rows and tile actions are
 * worked out here and passed down, while the list's header and footer read their own data.
 */
import { useEffect } from 'react';

import { useAccounts } from '@/core/accounts';
import { useFeatureFlag } from '@/core/flags';
import { setMainFLowNavigator, useAppDispatch } from '@/core/store';
import { useNotificationToast, usePendingNotificationHandler } from '@/shell/inbox';
import { ScrollContainer } from '@/ui-kit';

import { ContactFabAuthorized } from './ContactFabAuthorized';
import { useFab } from './useFab';
import { Dashboard } from './Dashboard';
import { useDashboardReports } from './useDashboardReports';
import { useDashboardRows } from '../accounts/useDashboardRows';
import { useNoInternetConnectionToast } from './useNoInternetConnectionToast';
import { useTileActions } from '../accounts/useTileActions';

/** The home screen: what the customer has, account by account. */
export function MainView() {
  const dispatch = useAppDispatch();
  const { showChatWidget } = useFeatureFlag();
  const { onScroll, isFabExpanded, setFabExpandedCallback } = useFab();

  // The retry button of the offline toast reloads the accounts.
  useNoInternetConnectionToast(useAccounts().forceReload);
  useNotificationToast();
  usePendingNotificationHandler();
  useDashboardReports();
  // From here on the app is open: links of push messages are followed at once, and flows end here.
  useEffect(() => void dispatch(setMainFLowNavigator(true)), [dispatch]);

  // The container does not scroll, because the list inside it does.
  return (
    <ScrollContainer noScroll safeAreView noBottomInset>
      <Dashboard rows={useDashboardRows()} actions={useTileActions()} onScroll={onScroll} />
      {showChatWidget && (
        <ContactFabAuthorized expanded={isFabExpanded} onExpandChanged={setFabExpandedCallback} />
      )}
    </ScrollContainer>
  );
}
