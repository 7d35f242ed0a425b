/*
 * Confirms that the mail was sent and offers two ways on: entering the code, or opening the mail
 * box first.
 */
import { useTranslation } from '@/core/i18n';
import { selectForgotPasswordEmail, useAppSelector } from '@/core/store';
import { useEmail } from '@/shell/contacts';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

/** The code is in the customer's mail box. */
export function SendEmailSuccessView() {
  const { t } = useTranslation('SendEmailSuccessView');
  const [, send] = useLoginActor();
  const { openMailInbox } = useEmail();
  // This is the address as the store holds it, the same one the form edits. Opening the mail box
  // sends the machine no event, so the customer finds this screen again afterwards.
  const email = useAppSelector(selectForgotPasswordEmail);
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('Button.Otp')}
      onPress={() => send('StartChangePassword')}
      close={{ button: t('Button.Email'), onPress: () => void openMailInbox() }}
    >
      {t('Subtitle', { email })}
      {t('Description')}
    </ResultScreen>
  );
}
