/*
 * Shows that adding a service failed, with texts picked by the status in the route's parameters.
 * On arrival it overwrites the stored secret, and its button sends 'Exit' to the onboarding
 * machine, which decides what comes next.
 */
import { useEffect } from 'react';

import { Trans, useTranslation } from '@/core/i18n';
import { saveSsoSecret, useAppDispatch } from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import type { ScreenProps } from '@/shell/navigation';
import { Typography } from '@/ui-kit';

/** The customer code is blocked, or still the old one. */
export function UnSuccessfulSSOView({ route }: ScreenProps<'UnSuccessfulSSOView'>) {
  // The status picks both texts: 'BLOCKED' leads to Title.BLOCKED and Content.BLOCKED, so a new
  // status needs both keys.
  const { status } = route.params;
  const { t } = useTranslation('UnSuccessfulSSOView');
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  // void drops what dispatch returns, since an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(saveSsoSecret('')), [dispatch]);
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t(`Title.${status}`)}
      button={t('Button')}
      onPress={() => send('Exit')}
    >
      <Typography variant="bodyMedium1" textAlign="center">
        <Trans
          ns="UnSuccessfulSSOView"
          i18nKey={`Content.${status}`}
          components={[<Typography key={0} variant="bodyMedium2" />]}
        />
      </Typography>
    </ResultScreen>
  );
}
