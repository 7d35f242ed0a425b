/*
 * Tells the outcome by the consentType kept in the machine, which picks both the subtitle and the
 * description, and ends the flow on Close.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { RuvudOruNoCopyIcon } from '@/ui-kit';

import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** Whether pay-TV services show from now on. */
export function PresentationServiceResultView() {
  const { t } = useTranslation('PresentationServiceResultView');
  const [
    {
      context: { consentType },
    },
    send,
  ] = useSevraboxSetupDataActor();

  // The field is optional in the machine's context, and without it there is no translation key to
  // build.
  if (!consentType) return null;
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={
        <>
          {t('Title')} <RuvudOruNoCopyIcon size={36} /> {t(`Subtitle.${consentType}`)}
        </>
      }
      button={t('Close')}
      onPress={() => send('Close')}
    >
      {t(`Description.${consentType}`)}
    </ResultScreen>
  );
}
