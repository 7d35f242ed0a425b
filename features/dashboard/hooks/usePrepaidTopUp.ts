import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { LoginType, selectCurrentLoginContext, useAppSelector } from '@/core/store';
import { useLinks, useSubscriptionEmail } from '@/features/payments';
import { openUrl } from '@/platform/appLinks';
import { useAppNavigation } from '@/shell/navigation';

const prepaidTypes = [AccountType.PREPAID, AccountType.MIX];

/** The dashboard's way to a top-up. It asks for an e-mail address: only what offers the top-up needs it. */
export function usePrepaidTopUp() {
  const navigation = useAppNavigation();
  const { authorizedMsisdns } = useAccounts(prepaidTypes);
  const { setMsisdnContext } = useChangeContext();
  const { publishTopUpEvent } = useEventPublisher();
  const { generatePaymentUrl } = useLinks();
  const isAutomatic = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;
  const [msisdn] = authorizedMsisdns;
  const { initialEmail } = useSubscriptionEmail(msisdn);

  return {
    /** Straight to the top-up page where there is no choice of numbers, else to the payments of the first. */
    navigateToPrepaidPayments: () => {
      publishTopUpEvent('top_up', 'dashboard', msisdn);
      if (isAutomatic || authorizedMsisdns.length === 1) {
        const address = generatePaymentUrl(msisdn, msisdn && initialEmail);
        return void openUrl(address).catch(() => undefined);
      }
      if (!msisdn) return;
      setMsisdnContext(msisdn);
      navigation.navigate('PaymentsMainView', { initialTab: 'prepaid', selectAllPostpaidBills: false });
    },
  };
}
