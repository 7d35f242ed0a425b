/*
 * Shows and speaks the complaint that an address has no account; its link sends Register, which
 * leads out of the reset to the registration form.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { useLoginActor } from '@/shell/machines';
import { announceLater, Box, TextLink, Typography, useReTheme } from '@/ui-kit';

/** No account has this address: a way to create one. */
export function EmailNotAvailableMessage() {
  const { t } = useTranslation('ForgotPasswordView');
  const { contrastRed } = useReTheme().components.Typography;
  const [, send] = useLoginActor();
  // Being the effect's dependency, this text is announced again when it changes, not on every
  // render.
  const spoken = `${t('EmailError')} ${t('LinkCreateAccount')}`;
  useEffect(() => {
    const timer = announceLater(spoken);
    // Cancels an announcement still waiting when the message disappears.
    return () => clearTimeout(timer);
  }, [spoken]);

  const register = () => send('Register');

  return (
    <Box flex={1}>
      <Typography variant="bodySmall1" color={contrastRed}>
        {t('EmailError')}
        <TextLink variant="bodySmall1" color={contrastRed} onPress={register}>
          {t('LinkCreateAccount')}
        </TextLink>
      </Typography>
    </Box>
  );
}
