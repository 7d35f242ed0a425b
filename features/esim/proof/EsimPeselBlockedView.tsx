import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { Typography } from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';

/** The PESEL is restricted, which only its owner can change. */
export function EsimPeselBlockedView() {
  const { t } = useTranslation('EsimPeselBlockedView');
  const leave = useLeaveExchange();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('Button')}
      onPress={leave}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Description.1')}
      </Typography>
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Description.2')}
      </Typography>
    </ResultScreen>
  );
}
