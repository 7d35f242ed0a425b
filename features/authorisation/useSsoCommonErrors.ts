import { readApiError } from '@/core/api';
import {
  CUSTOMER_ACCOUNT_INACTIVE,
  CUSTOMER_ACCOUNT_UNREGISTERED,
  isClientError,
  NO_BILLING_ACCOUNT,
  NO_PERSONAL_ID_ASSIGNED,
  NOT_PERSONAL_ACCOUNT,
  PERSONAL_ID_ASSIGNED_TO_SSO_ACCOUNT,
  ZK5_BLOCKED,
} from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { forgetOutdatedCredentials, SSOLoginSubtype, useAppDispatch } from '@/core/store';
import { useTopUpPage } from '@/features/payments';
import type { AlertButton } from '@/platform/alert';
import { openUrl } from '@/platform/appLinks';
import { useAlert } from '@/shell/alerts';
import { useOnboardingActor } from '@/shell/machines';
import { useLogout } from '@/shell/session';

const open = (url: string) => () => void openUrl(url).catch(() => undefined);

/** Says what a refusal means, offers the way out of it, and leads the flow back to its form. */
export function useSsoCommonErrors() {
  const { t } = useTranslation('SSOAlert');
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { showAlert, showDefaultAlert } = useAlert();
  const { onLogout } = useLogout();
  const openTopUpPage = useTopUpPage();

  const signInAsBusiness = async () => {
    await dispatch(forgetOutdatedCredentials());
    onLogout(SSOLoginSubtype.BUSINESS);
  };

  const close = { text: t('AlertClose') };
  const waysOut: Partial<Record<string, AlertButton[]>> = {
    [NO_BILLING_ACCOUNT]: [{ text: t('AlertTryAgain') }],
    [NOT_PERSONAL_ACCOUNT]: [
      { text: t('CompanyLogin'), onPress: () => void signInAsBusiness() },
      { text: t('AlertAccept') },
    ],
    [NO_PERSONAL_ID_ASSIGNED]: [close, { text: t('AlertProceed'), onPress: () => send('SwitchToZK5') }],
    [PERSONAL_ID_ASSIGNED_TO_SSO_ACCOUNT]: [{ text: t('AlertLogout'), onPress: () => onLogout() }, close],
    [CUSTOMER_ACCOUNT_INACTIVE]: [{ text: t('AlertRechargeAccount'), onPress: () => openTopUpPage() }, close],
    [CUSTOMER_ACCOUNT_UNREGISTERED]: [
      { text: t('AlertRegisterNumber'), onPress: open(`https://${settings.registrationPage}`) },
      close,
    ],
  };

  return {
    showDefaultAlert,
    onError: (error: unknown) => {
      const { code, status } = readApiError(error);
      if (code === ZK5_BLOCKED) return send('Error');
      send('ErrorWithAlert');
      showAlert(code ?? (isClientError(status) ? 'client_error' : 'default_error'), waysOut[code ?? '']);
    },
  };
}
