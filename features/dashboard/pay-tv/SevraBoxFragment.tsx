/*
 * Chooses between three views of pay-TV from the state that useSevraBox gives: nothing, the
 * services of the linked accounts, or a tile that starts the setup when it is pressed.
 */
import { useTranslation } from '@/core/i18n';
import { useSevraBox } from '@/features/care';
import { IconInformationTile, RuvudOruIcon, useReTheme } from '@/ui-kit';

import { SevraBoxServiceTile } from './SevraBoxServiceTile';

/** The customer's pay-TV services, or the offer to show them here. */
export function SevraBoxFragment() {
  const { t } = useTranslation('MainView');
  const { SevraBoxInformationTile: theme } = useReTheme().components;
  const { isSevraBoxShown, sevraBoxAvailable, sevraBoxAccounts, sevraBoxSetupProcess } = useSevraBox();

  if (!isSevraBoxShown) return null;
  // The flag stands for an account that can still be linked. While it is set, the offer takes the
  // place of the services, even if the accounts already hold some.
  if (!sevraBoxAvailable) return <SevraBoxServiceTile accounts={sevraBoxAccounts} />;
  return (
    <IconInformationTile
      marginTop={8}
      marginBottom={24}
      theme={theme}
      backgroundColor={theme.background}
      icon={<RuvudOruIcon size={36} fill={theme.icon} />}
      title={t('SevraBox.Title')}
      content={t('SevraBox.Content')}
      onPressTitle={t('SevraBox.LearnMore')}
      onPressAccessibilityTitle={t('SevraBox.LearnMoreFull')}
      onPress={sevraBoxSetupProcess}
    />
  );
}
