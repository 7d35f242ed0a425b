import { useMemo } from 'react';

import { useTranslation } from '@/core/i18n';
import { showSystemAlert, type AlertButton } from '@/platform/alert';

import { useFlowServices } from '../machines';
import { ssoAlerts, type AlertCode, type SsoAlertTable } from './ssoAlerts';

/** Tells the customer what a refusal means. The texts come from a table of codes; a flow may hand in its own. */
export function useAlert() {
  const { t } = useTranslation('SSOAlert');
  const { loginService } = useFlowServices();

  return useMemo(() => {
    const textOf = (key?: string) => (key ? t(key) : '');

    const showAlert = (code?: AlertCode, buttons?: AlertButton[], table: SsoAlertTable = ssoAlerts) => {
      const alert = table[code ?? 'default_error'] ?? table.default_error;
      const state = loginService.getState();
      // An e-mail's link may have led on under the alert: then this leads nowhere.
      const dismiss = () => loginService.getState() === state && loginService.send('Dismiss');
      const accept = { text: t('AlertAccept'), onPress: () => void dismiss() };
      showSystemAlert(textOf(alert?.title), textOf(alert?.subtitle), buttons ?? [accept]);
    };

    return {
      showAlert,
      showDefaultAlert: () => showAlert('default_error'),
      /** The same, but it leads a signed-out customer nowhere: what was typed may be sent again. */
      showNoAnswer: () => showAlert('default_error', [{ text: t('AlertAccept') }]),
      showClientAlert: () => showAlert('client_error'),
      /** For a message that stands in the screen itself. */
      getAlertText: (code?: AlertCode, table: SsoAlertTable = ssoAlerts) => {
        const alert = code && table[code];
        return { title: textOf(alert?.title), subtitle: textOf(alert?.subtitle) };
      },
    };
  }, [t, loginService]);
}
