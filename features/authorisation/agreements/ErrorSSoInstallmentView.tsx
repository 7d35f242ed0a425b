import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

/** The operator knows no address to send a code to; the chat can help. */
export function ErrorSSoInstallmentView() {
  const { t } = useTranslation('ErrorSSoInstallmentView');
  const [, send] = useOnboardingActor();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('StartChat')}
      onPress={() => send('CHAT')}
    >
      {t('SubTitle')}
    </ResultScreen>
  );
}
