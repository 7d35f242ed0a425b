import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack, type ScreenProps } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

/** Whether the operator has taken the order of another plan. */
export function ChangeTariffStatusView({ route }: ScreenProps<'ChangeTariffStatusView'>) {
  const { t } = useTranslation('ChangeTariffStatusView');
  const navigation = useAppNavigation();
  const { status, tariffPlanName } = route.params;
  const isSuccess = status === 'SUCCESS';
  const close = () => (isSuccess ? navigation.popToTop() : navigation.popTo('TariffPlanView'));
  useWayBack(close);
  const Icon = isSuccess ? SuccessIcon : ErrorIcon;
  return (
    <ResultScreen
      icon={
        <Icon
          accessible
          accessibilityLabel={t(isSuccess ? 'accessible:SuccessIcon' : 'accessible:ErrorIcon')}
        />
      }
      title={isSuccess ? t('SuccessTitle', { tariffPlanName }) : t('ErrorTitle')}
      button={t(isSuccess ? 'CloseButton' : 'TryAgainButton')}
      onPress={close}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t(isSuccess ? 'SuccessSubTitle' : 'TechnicalError')}
      </Typography>
    </ResultScreen>
  );
}
