/*
 * Tells that the new password was refused; its button sends EnterEmail, which leads to
 * ForgotPasswordView, so the customer starts again with the address.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

/** The operator has not taken the new password. */
export function NewPasswordErrorView() {
  const { t } = useTranslation('NewPasswordErrorView');
  const [, send] = useLoginActor();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('ButtonRenewal')}
      onPress={() => send('EnterEmail')}
    >
      {t('Subtitle')}
    </ResultScreen>
  );
}
