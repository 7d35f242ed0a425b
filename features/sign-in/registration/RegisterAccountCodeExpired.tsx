/*
 * Shows a failed outcome with a two-part description and a button that sends `RetryRegister` to
 * the login machine. The component keeps no state and makes no request: what follows the press is
 * for the machine to decide.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';
import { Typography } from '@/ui-kit';

/** The activation code has run out: a new one needs a new registration. */
export function RegisterAccountCodeExpired() {
  const { t } = useTranslation('RegisterAccountCodeExpired');
  const [, send] = useLoginActor();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('Button.Confirm')}
      onPress={() => send('RetryRegister')}
      isOneText
    >
      {t('Description.Top')}
      <Typography variant="bodyMedium2" textAlign="center">
        {t('Description.Bottom')}
      </Typography>
    </ResultScreen>
  );
}
