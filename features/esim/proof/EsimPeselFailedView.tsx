/*
 * Offers another attempt or the way out after a failed lookup. `useEsimPesel` puts this screen in
 * place of the check, so `goBack` reaches what lay before the check, not the check itself.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useLeaveExchange } from '../useLeaveExchange';

/** The PESEL could not be looked up: the proof starts again. */
export function EsimPeselFailedView() {
  const { t } = useTranslation('EsimPeselFailedView');
  const navigation = useAppNavigation();
  const leave = useLeaveExchange();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('Button.Primary')}
      onPress={() => navigation.goBack()}
      close={{ button: t('Button.Close'), onPress: leave }}
    >
      {t('Description')}
    </ResultScreen>
  );
}
