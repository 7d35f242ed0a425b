/*
 * Gives the parts of the dashboard their ways to other screens. The details of numbers,
 * instalments and payments share one route, MsisdnDetailsView, and differ in the tab it starts
 * with. The route gets no id: what it is to show travels through the change context, which is why
 * the setters run before `openDetails`.
 */
import { useChangeContext } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { LoginType, selectCurrentLoginContext, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { MsisdnDetailsTab } from './number/MsisdnDetailsTab';

/** Where the pieces of the dashboard lead. The number or agreement is selected first: the next screen shows it. */
export function useDashboardNavigation() {
  const navigation = useAppNavigation();
  const { setMsisdnContext, setAgreementContext } = useChangeContext();
  const { publishPushNotificationButtonEvent } = useEventPublisher();

  const openDetails = (initialTab: MsisdnDetailsTab) =>
    navigation.navigate('MsisdnDetailsView', { initialTab });

  return {
    isAutomaticLogin: useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC,

    // Without a tab the services and packages come first.
    navigateToMsisdnDetails: (msisdn: string, tab: MsisdnDetailsTab = MsisdnDetailsTab.SERVICES_PACKAGES) => {
      setMsisdnContext(msisdn);
      openDetails(tab);
    },
    navigateToInstallmentDetails: (agreementId: string, billAccountCode?: string) => {
      setAgreementContext(agreementId, billAccountCode);
      openDetails(MsisdnDetailsTab.INSTALLMENTS);
    },
    /** The payments of an account are shown for its first agreement, or else its first number. */
    navigateToPaymentDetails: ({ subscriptions, agreements }: Partial<ClientAccount>) => {
      // An agreement wins over a number, so an account with both opens by its agreement. With
      // neither, the function returns before navigating; otherwise the screen would open on
      // whatever was selected earlier.
      const agreementId = agreements?.[0]?.id;
      const msisdn = subscriptions?.[0]?.msisdn;
      if (agreementId) setAgreementContext(agreementId);
      else if (msisdn) setMsisdnContext(msisdn);
      else return;
      openDetails(MsisdnDetailsTab.PAYMENTS);
    },
    navigateToAutomaticLoginInfo: () => navigation.navigate('AutomaticLoginInfoView'),

    // The event carries a word instead of the boolean: true becomes 'enabled', false 'disabled'.
    publishNotificationEvent: (enabled: boolean) =>
      publishPushNotificationButtonEvent('push_notifications_change', enabled ? 'enabled' : 'disabled'),
  };
}
