import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useAppNavigation } from '@/shell/navigation';

import { stateOf, useClientConsentsQuery } from '../consents/api';

/** Leads to the consents that earn a discount. Who has given them all hears when it comes. */
export function useMarketingConsents(msisdn: string) {
  const { t } = useTranslation('ManageConsentDetailsView');
  const navigation = useAppNavigation();
  const { setMsisdnContext } = useChangeContext();
  const { data } = useClientConsentsQuery({ msisdn }, 'marketing');
  const isFocused = useIsFocused();
  const isExpected = useRef(false);
  const areGiven = data?.consents?.every((consent) => stateOf(consent) === 'selected') ?? false;

  useEffect(() => {
    if (!isFocused || !isExpected.current || !areGiven) return;
    isExpected.current = false;
    showSystemAlert(t('DiscountAlert.title'), t('DiscountAlert.description'), [
      { text: t('DiscountAlert.close'), style: 'cancel' },
    ]);
  }, [isFocused, areGiven, t]);

  return () => {
    isExpected.current = !areGiven;
    setMsisdnContext(msisdn);
    navigation.navigate('ManageConsentsGroup', { discountOf: msisdn });
  };
}
