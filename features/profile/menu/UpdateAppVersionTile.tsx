import { useTranslation } from '@/core/i18n';
import { openUrl } from '@/platform/appLinks';
import { useStorePage } from '@/shell/rating';
import { IconInformationTile } from '@/ui-kit';

/** Leads to the store when it has a newer version. */
export function UpdateAppVersionTile() {
  const { t } = useTranslation('ProfileView');
  const page = useStorePage();
  return (
    <IconInformationTile
      marginBottom={24}
      title={t('UpdateApp.Tile')}
      content={t('UpdateApp.SubTitle')}
      onPressTitle={t('UpdateApp.ButtonText')}
      onPress={() => void openUrl(page).catch(() => undefined)}
    />
  );
}
