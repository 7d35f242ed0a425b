/*
 * Turns a refusal into the texts, the sign and the one action of the error screen. The error table
 * names a way out, and the function of that name is taken from the object built here, so a new
 * name in the table needs an entry there too. The header title is set as a side effect.
 */
import { useLayoutEffect, useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import type { ApiErrorBody } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { selectSelectedSubscription, useAppSelector } from '@/core/store';
import { useTopUpPage } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';
import { useLogout } from '@/shell/session';

import { useLeaveExchange } from '../useLeaveExchange';
import { findESimError } from './eSimErrors';
import { useWifi } from './useWifi';

/** What stops an exchange, told by the screen and its header, and what the customer can do about it. */
export function useESimError(error?: ApiErrorBody) {
  const { t } = useTranslation('ESimErrorView');
  const navigation = useAppNavigation();
  const { setMsisdnContext } = useChangeContext();
  const openTopUpPage = useTopUpPage();
  const leave = useLeaveExchange();
  const { onLogoutToForm } = useLogout();
  const { isWifiEnabled } = useWifi();
  const subscription = useAppSelector(selectSelectedSubscription);
  const [isLeaving, setLeaving] = useState(false);

  const { texts, Icon, wayOut } = findESimError(error);
  const headerTitle = t(`${texts}.HeaderTitle`);
  // A layout effect runs before the screen is painted, so the header does not show another title
  // first.
  useLayoutEffect(() => navigation.setOptions({ title: headerTitle }), [navigation, headerTitle]);

  const waysOut = {
    home: leave,
    back: () => navigation.goBack(),
    backOnWifi: () => {
      if (isWifiEnabled) navigation.goBack();
    },
    exchangeAgain: () => navigation.replace('ReplaceEsimCardView'),
    topUp: () => openTopUpPage(),
    salesPoints: () => navigation.navigate('SalesPointsMapView'),
    payments: () => {
      // A refusal of the eligibility comes before a card is chosen, so there may be no number to
      // open payments for.
      if (!subscription)
        return navigation.popTo('AuthenticatedHomeView', {
          screen: 'PaymentsMainView',
          params: { initialTab: 'postpaid' },
        });
      // The details screen is handed only a tab, so the number has to be set as the context
      // beforehand.
      setMsisdnContext(subscription.msisdn);
      navigation.navigate('MsisdnDetailsView', { initialTab: 'Payments' });
    },
    signIn: () => {
      setLeaving(true);
      onLogoutToForm();
    },
  };

  return {
    Icon,
    title: t(`${texts}.Title`),
    subtitle: t(`${texts}.Subtitle`),
    button: t(`${texts}.Button`),
    action: waysOut[wayOut],
    isLeaving,
  };
}
