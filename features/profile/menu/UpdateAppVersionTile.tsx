/*
 * Shows the update notice and opens the store page that useStorePage gives. A rejected attempt to
 * open it is swallowed, so the press leaves the tile as it was.
 */
import { useTranslation } from '@/core/i18n';
import { openUrl } from '@/platform/appLinks';
import { useStorePage } from '@/shell/rating';
import { InformationTile, SecondaryButton, Typography, useReTheme } from '@/ui-kit';

/** Leads to the store when it has a newer version. */
export function UpdateAppVersionTile() {
  const { t } = useTranslation('ProfileView');
  // The texts take their colours from the theme of InformationTile, so they follow the tile they
  // lie on.
  const { header, content } = useReTheme().components.InformationTile;
  const page = useStorePage();
  return (
    <InformationTile marginBottom={24}>
      <Typography variant="bodyMedium2" color={header.color}>
        {t('UpdateApp.Tile')}
      </Typography>
      <Typography variant="bodyMedium1" color={content.color} marginBottom={16}>
        {t('UpdateApp.SubTitle')}
      </Typography>
      <SecondaryButton onPress={() => void openUrl(page).catch(() => undefined)}>
        {t('UpdateApp.ButtonText')}
      </SecondaryButton>
    </InformationTile>
  );
}
