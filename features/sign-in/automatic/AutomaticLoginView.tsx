/*
 * Shows a logo and a text while useAutomaticLogin decides, and turns its decision into an event
 * for the login machine. On the mobile network no event goes out from here: the same hook starts
 * the sign-in, and this view only waits.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectShowUserTypeSelection, useAppSelector } from '@/core/store';
import { useLoginActor } from '@/shell/machines';
import { announceLater, Box, Center, Logo, ScrollContainer, Typography } from '@/ui-kit';

import { useAutomaticLogin } from './useAutomaticLogin';

/** Shows while the mobile network signs the customer in, and leads on where it cannot. */
export function AutomaticLoginView() {
  const { t } = useTranslation('AutomaticLoginView');
  const [, send] = useLoginActor();
  const asksUserType = useAppSelector(selectShowUserTypeSelection);
  const { connectionType, isAutomaticLoginEnabled } = useAutomaticLogin();

  useEffect(() => {
    // Undefined means the phone has not told enough yet, so nothing is sent. The check for 'none'
    // must stand before the last branch: without a connection the decision is false as well, and
    // would be sent on as a failed login.
    if (isAutomaticLoginEnabled === undefined) return;
    if (isAutomaticLoginEnabled && connectionType === 'wifi') send('WifiEnabled');
    else if (connectionType === 'none') send('NetworkUnreachable');
    else if (!isAutomaticLoginEnabled) send(asksUserType ? 'AutomaticLoginFailed' : 'LoginViaSSO');
    const timer = announceLater(t('accessible:AutoLogin'));
    return () => clearTimeout(timer);
  }, [connectionType, isAutomaticLoginEnabled, asksUserType, send, t]);

  return (
    <ScrollContainer safeAreView>
      <Box flex={1} />
      <Center>
        <Logo variant="vertical" width={148} height={220} />
        <Typography variant="headline2" accessibilityRole="header" marginTop={104} marginBottom={104}>
          {t('LoginText')}
        </Typography>
      </Center>
    </ScrollContainer>
  );
}
