import { useTranslation } from '@/core/i18n';
import { selectTariff, useAppSelector } from '@/core/store';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

/** Whether the operator has taken the order of another plan. */
export function ChangeTariffStatusView({ route }: ScreenProps<'ChangeTariffStatusView'>) {
  const { t } = useTranslation('ChangeTariffStatusView');
  const navigation = useAppNavigation();
  const tariffPlanName = useAppSelector(selectTariff)?.name;
  const isSuccess = route.params.status === 'SUCCESS';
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
      onPress={() => (isSuccess ? navigation.popToTop() : navigation.popTo('TariffPlanView'))}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t(isSuccess ? 'SuccessSubTitle' : 'TechnicalError')}
      </Typography>
    </ResultScreen>
  );
}
