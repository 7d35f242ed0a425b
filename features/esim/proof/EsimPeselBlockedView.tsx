/*
 * Ends the exchange after a restricted PESEL: the only button leaves it through
 * `useLeaveExchange`, and no repeat of the check is offered here.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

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
      {t('Description.1')}
      {t('Description.2')}
    </ResultScreen>
  );
}
