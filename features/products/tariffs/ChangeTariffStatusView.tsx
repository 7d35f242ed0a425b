import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack, type ScreenProps } from '@/shell/navigation';

/** Whether the operator has taken the order of another plan. */
export function ChangeTariffStatusView({ route }: ScreenProps<'ChangeTariffStatusView'>) {
  const { t } = useTranslation('ChangeTariffStatusView');
  const navigation = useAppNavigation();
  const { status, tariffPlanName } = route.params;
  const isSuccess = status === 'SUCCESS';
  const close = () => (isSuccess ? navigation.popToTop() : navigation.popTo('TariffPlanView'));
  useWayBack(close);
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={isSuccess} />}
      title={isSuccess ? t('SuccessTitle', { tariffPlanName }) : t('ErrorTitle')}
      button={t(isSuccess ? 'CloseButton' : 'TryAgainButton')}
      onPress={close}
    >
      {t(isSuccess ? 'SuccessSubTitle' : 'TechnicalError')}
    </ResultScreen>
  );
}
