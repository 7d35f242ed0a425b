/*
 * Shows how a lead request ended: after success the description from the route, which may be
 * undefined, otherwise a fixed text. Closing pops to the first screen, so a form left below goes
 * too.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';

/** Whether customer care will call. */
export function LeadResultView({ route }: ScreenProps<'LeadResultView'>) {
  const { isSuccess, description } = route.params;
  const { t } = useTranslation('LeadResultView');
  const navigation = useAppNavigation();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={isSuccess} />}
      title={t(isSuccess ? 'SuccessfulTitle' : 'UnsuccessfulTitle')}
      button={t('Close')}
      onPress={() => navigation.popToTop()}
    >
      {isSuccess ? description : t('UnsuccessfulDescription')}
    </ResultScreen>
  );
}
