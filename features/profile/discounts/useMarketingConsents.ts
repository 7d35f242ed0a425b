/*
 * Watches the marketing consents of one number and returns a function that makes the number the
 * context and opens the consent screens.
 */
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
  const states = data?.consents?.map(stateOf);
  const isOneMissing = states?.includes('not_selected') === true;
  // On an empty list this is true, but wasOneMissing then stays false and no alert comes. Without
  // data both flags are false.
  const areGiven = states?.every((state) => state === 'selected') === true;

  // Only who was seen without them has given them now.
  const wasOneMissing = useRef(false);
  // The alert waits for focus, so it doesn't appear over the consent screens. The ref is cleared
  // first, which keeps a later return to the screen silent until a consent is missing again.
  useEffect(() => {
    if (isOneMissing) wasOneMissing.current = true;
    if (!isFocused || !wasOneMissing.current || !areGiven) return;
    wasOneMissing.current = false;
    showSystemAlert(t('DiscountAlert.title'), t('DiscountAlert.description'), [
      { text: t('DiscountAlert.close'), style: 'cancel' },
    ]);
  }, [isFocused, isOneMissing, areGiven, t]);

  return () => {
    setMsisdnContext(msisdn);
    navigation.navigate('ManageConsentsGroup', { discountOf: msisdn });
  };
}
