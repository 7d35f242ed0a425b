import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';
import { Typography } from '@/ui-kit';

import { useResetAccount } from './useResetAccount';

/** The link from the e-mail has run out: a new one needs a new reset. */
export function LinkExpiredView() {
  const { t } = useTranslation('LinkExpiredView');
  const [, send] = useLoginActor();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('ButtonRenewal')}
      onPress={() => send('EnterEmail')}
    >
      {t('Description.Top', { account: useResetAccount() })}
      <Typography variant="bodyMedium2" textAlign="center">
        {t('Description.Bottom')}
      </Typography>
    </ResultScreen>
  );
}
