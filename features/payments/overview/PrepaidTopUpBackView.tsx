/*
 * Confirms a top-up for the selected number, and its button leads back to the prepaid tab; the
 * screen takes no parameters, so the number comes from usePrepaidPayments.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { usePrepaidPayments } from '../prepaid/usePrepaidPayments';

/** A top-up is on its way. */
export function PrepaidTopUpBackView() {
  const { t } = useTranslation('PrepaidTopUpBackView');
  const { selectedMsisdn, navigateToPrepaidTab } = usePrepaidPayments();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('ButtonSuccess')}
      onPress={navigateToPrepaidTab}
    >
      {t('Subtitle', { msisdn: selectedMsisdn })}
    </ResultScreen>
  );
}
