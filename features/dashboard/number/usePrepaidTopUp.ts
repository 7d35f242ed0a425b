import { useAccounts, useChangeContext } from '@/core/accounts';
import { toppedUpTypes } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { LoginType, selectCurrentLoginContext, useAppSelector } from '@/core/store';
import { useAccountEmailQuery, useTopUpPage } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';

/** Straight to the top-up page where there is no choice of numbers, else to the payments of the first. */
export function usePrepaidTopUp() {
  const navigation = useAppNavigation();
  const { authorizedMsisdns, getBillAccountCodeByMsisdn } = useAccounts(toppedUpTypes);
  const { setMsisdnContext } = useChangeContext();
  const { publishTopUpEvent } = useEventPublisher();
  const openTopUpPage = useTopUpPage();
  const isAutomatic = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;

  const [msisdn] = authorizedMsisdns;
  const isDirect = isAutomatic || authorizedMsisdns.length === 1;
  // Only the top-up page wants to know the address.
  const { data } = useAccountEmailQuery((isDirect && msisdn && getBillAccountCodeByMsisdn(msisdn)) || '');

  return () => {
    publishTopUpEvent('top_up', 'dashboard', msisdn);
    if (isDirect) return openTopUpPage(msisdn, data?.email);
    if (!msisdn) return;
    setMsisdnContext(msisdn);
    navigation.navigate('PaymentsMainView', { initialTab: 'prepaid', selectAllPostpaidBills: false });
  };
}
