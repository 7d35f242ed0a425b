import { useAccounts, useChangeContext } from '@/core/accounts';
import { toppedUpTypes } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { LoginType, selectCurrentLoginContext, useAppSelector } from '@/core/store';
import { useAccountEmailQuery, useLinks } from '@/features/payments';
import { openUrl } from '@/platform/appLinks';
import { useAppNavigation } from '@/shell/navigation';

/** Straight to the top-up page where there is no choice of numbers, else to the payments of the first. */
export function usePrepaidTopUp() {
  const navigation = useAppNavigation();
  const { authorizedMsisdns, getBillAccountCodeByMsisdn } = useAccounts(toppedUpTypes);
  const { setMsisdnContext } = useChangeContext();
  const { publishTopUpEvent } = useEventPublisher();
  const { generatePaymentUrl } = useLinks();
  const isAutomatic = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;

  const [msisdn] = authorizedMsisdns;
  const isDirect = isAutomatic || authorizedMsisdns.length === 1;
  // Only the top-up page wants to know the address.
  const { data } = useAccountEmailQuery((isDirect && msisdn && getBillAccountCodeByMsisdn(msisdn)) || '');

  return () => {
    publishTopUpEvent('top_up', 'dashboard', msisdn);
    if (isDirect) return void openUrl(generatePaymentUrl(msisdn, data?.email)).catch(() => undefined);
    if (!msisdn) return;
    setMsisdnContext(msisdn);
    navigation.navigate('PaymentsMainView', { initialTab: 'prepaid', selectAllPostpaidBills: false });
  };
}
