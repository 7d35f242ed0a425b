/*
 * Turns the client query into the flow's first event: getFirstStep names it, and an effect sends
 * it to the machine. Without data the customer can retry, and with data but no step a note is
 * shown.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { InvalidNote } from '@/shell/forms';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import { ScrollContainer } from '@/ui-kit';

import { getFirstStep, useSevraBoxClientQuery } from './api';
import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** Waits for the operator's word whether an account can be linked or is linked already. */
export function InitialSevraBox() {
  const { t } = useTranslation('common');
  const [, send] = useSevraboxSetupDataActor();
  const { data, isLoading, refetch } = useSevraBoxClientQuery();
  const firstStep = data && getFirstStep(data);

  useEffect(() => {
    if (firstStep) send(firstStep);
  }, [firstStep, send]);

  // A known step still shows the skeleton, because the effect moves the machine only after this
  // render.
  if (isLoading || firstStep) return <ScreenSkeleton />;
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      <InvalidNote>{t('NoLongerAvailable')}</InvalidNote>
    </ScrollContainer>
  );
}
