/*
 * Gives the products screens their title, their subtitle and the tile of the selected context,
 * which also lets the customer change it.
 */
import { useTranslation } from '@/core/i18n';
import { SelectedContextTile } from '@/shell/context';
import { Typography } from '@/ui-kit';

/** What the screen is for, and whose products it shows. */
export function ProductsHeader() {
  const { t } = useTranslation('ProductsView');
  // Level 1 marks the title as the main heading; the line above the context tile is a header
  // without a level.
  return (
    <>
      <Typography variant="headline2" accessibilityRole="header" aria-level={1} marginBottom={8}>
        {t('TopBarTitle')}
      </Typography>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('SubTitle').trim()}
      </Typography>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginBottom={8}>
        {t('ForMsisdn')}
      </Typography>
      <SelectedContextTile changeContextAllowed marginBottom={24} />
    </>
  );
}
