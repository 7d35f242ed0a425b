import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { useLoginActor } from '@/shell/machines';
import { announceLater, Box, Typography, useReTheme } from '@/ui-kit';

/** No account has this address: a way to create one. */
export function EmailNotAvailableMessage() {
  const { t } = useTranslation('ForgotPasswordView');
  const { contrastRed } = useReTheme().components.Typography;
  const [, send] = useLoginActor();
  const spoken = `${t('EmailError')} ${t('LinkCreateAccount')}`;
  useEffect(() => {
    const timer = announceLater(spoken);
    return () => clearTimeout(timer);
  }, [spoken]);

  const register = () => send('Register');
  // A link within a text: the browser needs to be told that the keyboard reaches it.
  const keys = {
    tabIndex: 0,
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'Enter') register();
    },
  } as object;

  return (
    <Box flex={1}>
      <Typography variant="bodySmall1" color={contrastRed}>
        {t('EmailError')}
        <Typography
          variant="bodySmall1"
          color={contrastRed}
          textDecorationLine="underline"
          accessibilityRole="link"
          onPress={register}
          {...keys}
        >
          {t('LinkCreateAccount')}
        </Typography>
      </Typography>
    </Box>
  );
}
