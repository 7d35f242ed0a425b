/*
 * Shows the outcome of an order from the route params alone. A refusal for too little money has
 * its own text and a top-up button; other outcomes are told apart by whether the status is
 * SUCCESS.
 */
import { useTranslation } from '@/core/i18n';
import { usePrepaidPayments } from '@/features/payments';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack, type ScreenProps } from '@/shell/navigation';
import { SecondaryButton } from '@/ui-kit';

/** Whether the operator has taken the order of another plan. */
export function ChangeTariffStatusView({ route }: ScreenProps<'ChangeTariffStatusView'>) {
  const { t } = useTranslation('ChangeTariffStatusView');
  const navigation = useAppNavigation();
  const { status, tariffPlanName, errorCode } = route.params;
  const { navigateToPayment } = usePrepaidPayments();
  const isSuccess = status === 'SUCCESS';
  // Success drops the stack to its first screen, while a failure returns to the plan. The button
  // and useWayBack share this function, so that both lead to the same place.
  const close = () => (isSuccess ? navigation.popToTop() : navigation.popTo('TariffPlanView'));
  useWayBack(close);

  // This code is looked at before the status. The callback for the payment leads to the summary of
  // the change, not to the plan, so the customer can go on with the same choice.
  if (errorCode === 'insufficient_funds') {
    return (
      <ResultScreen
        icon={<OutcomeIcon isDone={false} />}
        title={t('ProductActivationStatusView:Title.Error.insufficient_funds')}
        button={t('TryAgainButton')}
        onPress={close}
      >
        {t('ProductActivationStatusView:Description.insufficient_funds')}
        <SecondaryButton
          onPress={() => navigateToPayment(() => navigation.popTo('ChangeTariffPlanView'), true)}
        >
          {t('ProductActivationStatusView:Button.TopUp')}
        </SecondaryButton>
      </ResultScreen>
    );
  }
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
