import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

import { useBusinessSSOLogin } from './useBusinessSSOLogin';

/** Whether the new e-password holds. If so, it signs in at once. */
export function EPasswordResultView({ route }: ScreenProps<'EPasswordResultView'>) {
  const { t } = useTranslation('EPasswordResultView');
  const { loginViaSso, goToLoginPage, isLoading } = useBusinessSSOLogin();
  const { success } = route.params;
  const outcome = success ? 'Success' : 'Error';
  const Icon = success ? SuccessIcon : ErrorIcon;
  return (
    <ResultScreen
      icon={<Icon accessibilityLabel={t(`accessible:${outcome}Icon`)} />}
      title={t(`Title.${outcome}`)}
      button={t(`Action.${outcome}`)}
      isLoading={isLoading}
      onPress={success ? () => loginViaSso() : goToLoginPage}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t(`Description.${outcome}`)}
      </Typography>
    </ResultScreen>
  );
}
