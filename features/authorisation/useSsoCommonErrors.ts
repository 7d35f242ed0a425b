/*
 * Turns a failed sign-in request into an event for the onboarding machine and, in all cases but
 * one, an alert. The error code picks both the text and the buttons, whose handlers lead on to a
 * logout, a top-up, a web page or another step of the flow. Callers pass their errors to onError,
 * or use the default alert directly.
 */
import { readApiError, type ApiErrorCode } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { forgetOutdatedCredentials, SSOLoginSubtype, useAppDispatch } from '@/core/store';
import { useTopUpPage } from '@/features/payments';
import type { AlertButton } from '@/platform/alert';
import { openUrl } from '@/platform/appLinks';
import { useAlert } from '@/shell/alerts';
import { useOnboardingActor } from '@/shell/machines';
import { useLogout } from '@/shell/session';

/**
 * Returns a handler, so the address opens on the press and not while the buttons are built. A
 * failure to open it is dropped silently.
 */
const open = (url: string) => () => void openUrl(url).catch(() => undefined);

/** Says what a refusal means, offers the way out of it, and leads the flow back to its form. */
export function useSsoCommonErrors() {
  const { t } = useTranslation('SSOAlert');
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { showAlert, showDefaultAlert } = useAlert();
  const { onLogout } = useLogout();
  const openTopUpPage = useTopUpPage();

  // Waits for the credentials to be forgotten before the logout leads to the business login.
  const signInAsBusiness = async () => {
    await dispatch(forgetOutdatedCredentials());
    onLogout(SSOLoginSubtype.BUSINESS);
  };

  const close = { text: t('AlertClose') };
  // A code without an entry still gets its alert, only with no buttons passed along.
  const waysOut: Partial<Record<ApiErrorCode, AlertButton[]>> = {
    no_billing_account: [{ text: t('AlertTryAgain') }],
    not_personal_account: [
      { text: t('CompanyLogin'), onPress: () => void signInAsBusiness() },
      { text: t('AlertAccept') },
    ],
    no_personal_id_assigned_to_bill_account_use_zk4_authorization: [
      close,
      { text: t('AlertProceed'), onPress: () => send('SwitchToZK5') },
    ],
    personal_id_assigned_to_sso_account: [{ text: t('AlertLogout'), onPress: () => onLogout() }, close],
    customer_account_inactive: [{ text: t('AlertRechargeAccount'), onPress: () => openTopUpPage() }, close],
    customer_account_unregistered: [
      { text: t('AlertRegisterNumber'), onPress: open(`https://${settings.registrationPage}`) },
      close,
    ],
  };

  return {
    showDefaultAlert,
    onError: (error: unknown) => {
      // An error without a status counts as 0, which lies outside the 4xx range and so ends in the
      // default text.
      const { code, status = 0 } = readApiError(error);
      // The one code that sends a different event and shows no alert here.
      if (code === 'zk5_blocked') return send('Error');
      send('ErrorWithAlert');
      const isClientError = status >= 400 && status < 500;
      // A known code names its own text. Without one, a 404 gives "client_error", while a 500
      // gives "default_error".
      showAlert(code ?? (isClientError ? 'client_error' : 'default_error'), code && waysOut[code]);
    },
  };
}
