/*
 * Gives a function that first makes the number the current context, then opens its top-up page in
 * the generic web view under a translated title.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';

import { topUpPageUrl } from '../topUpPageUrl';

/** Opens the operator's top-up page for a number, inside the app. */
export function useTopUp() {
  const navigation = useAppNavigation();
  const { t } = useTranslation('PaymentsMainView');
  const { setMsisdnContext } = useChangeContext();

  return (msisdn: string) => {
    setMsisdnContext(msisdn);
    navigation.navigate('GenericWebView', {
      url: topUpPageUrl(msisdn),
      headerTitle: t('Prepaid.Button'),
      scrollBehavior: 'padding',
    });
  };
}
