/*
 * Puts the profile page together: greeting, menu, rating tile, version and log-out button. The
 * menu entries come from MenuAccountItems, which decides by itself what applies. The update tile
 * is drawn just when useAppUpdate asks for it, so its absence leaves no gap.
 */
import { useState } from 'react';

import { useAccounts } from '@/core/accounts';
import { useAppUpdate } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { RatingAppTile } from '@/shell/rating';
import { Greeting } from '@/shell/screens';
import { useLogout } from '@/shell/session';
import { PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { MenuAccountItems } from './MenuAccountItems';
import { ApplicationVersion } from './ApplicationVersion';
import { UpdateAppVersionTile } from './UpdateAppVersionTile';

/** Who is signed in, the way to all that is theirs, and the way out. */
export function ProfileView() {
  const { t } = useTranslation('ProfileView');
  const { clientName } = useAccounts();
  const { appUpdateRequired } = useAppUpdate(true);
  const { waitForLogout } = useLogout();
  const [isLeaving, setLeaving] = useState(false);

  // The loading state is set before the logout starts, so the button reacts at once. Nothing here
  // sets it back; the promise is not awaited either, as a press handler has no use for it.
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
      {appUpdateRequired && <UpdateAppVersionTile />}
      <MenuAccountItems />
      <RatingAppTile isPermanent marginTop={32} />
      <ApplicationVersion marginTop={16} />
      <PrimaryButton marginTop={24} isLoading={isLeaving} onPress={leave}>
        {t('LogOut')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
