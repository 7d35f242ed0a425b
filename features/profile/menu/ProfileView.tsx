import { useState } from 'react';

import { useAccounts } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { Greeting } from '@/shell/screens';
import { useLogout } from '@/shell/session';
import { PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { AccountMenu } from './AccountMenu';

/** Who is signed in, the way to all that is theirs, and the way out. */
export function ProfileView() {
  const { t } = useTranslation('ProfileView');
  const { clientName } = useAccounts();
  const { waitForLogout } = useLogout();
  const [isLeaving, setLeaving] = useState(false);

  const leave = () => {
    setLeaving(true);
    void waitForLogout();
  };

  return (
    <ScrollContainer safeAreView noBottomInset>
      <Greeting name={clientName?.vocative} />
      <Typography variant="bodyMedium1" marginTop={8} marginBottom={24}>
        {t('Description')}
      </Typography>
      <AccountMenu />
      <PrimaryButton marginTop={32} isLoading={isLeaving} onPress={leave}>
        {t('LogOut')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
