/*
 * Gathers the actions that can follow a failed exchange under their names, for a screen to pick
 * from. They share the navigation, the wifi state and the selected subscription. Only the logout
 * touches the hook's own state: isLeaving turns true before the logout starts and is not set back
 * here.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { selectSelectedSubscription, useAppSelector } from '@/core/store';
import { useLinks } from '@/features/payments';
import { openUrl } from '@/platform/appLinks';
import { useAppNavigation } from '@/shell/navigation';
import { useLogout } from '@/shell/session';

import { useWifi } from './useWifi';

/** What the customer can do about a failed exchange. */
export function useWaysOut() {
  const navigation = useAppNavigation();
  const { setMsisdnContext } = useChangeContext();
  const { generatePaymentUrl } = useLinks();
  const { waitForLogout } = useLogout();
  const { isWifiEnabled } = useWifi();
  const subscription = useAppSelector(selectSelectedSubscription);
  const [isLeaving, setLeaving] = useState(false);

  return {
    isLeaving,
    waysOut: {
      back: () => navigation.goBack(),
      backOnWifi: () => {
        if (isWifiEnabled) navigation.goBack();
      },
      /** Signing out would lose a card that the operator may have made by now. */
      waitAgain: () => navigation.replace('GenerateESimView'),
      // A page that cannot be opened is passed over in silence; the catch keeps the rejection from
      // going unhandled.
      topUp: () => void openUrl(generatePaymentUrl()).catch(() => undefined),
      salesPoints: () => navigation.navigate('SalesPointsMapView'),
      payments: () => {
        if (!subscription) return navigation.popTo('AuthenticatedHomeView', { screen: 'PaymentsMainView' });
        // The number becomes the context first, since the details screen gets only a tab.
        setMsisdnContext(subscription.msisdn);
        navigation.navigate('MsisdnDetailsView', { initialTab: 'Payments' });
      },
      logout: () => {
        setLeaving(true);
        void waitForLogout();
      },
    },
  };
}
