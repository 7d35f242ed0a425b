/*
 * Renders the explanation of the store limit, a paragraph and two list items, which the view and
 * the change form each place in an expandable section.
 */
import { useTranslation } from '@/core/i18n';
import { Typography, UnorderedListItem } from '@/ui-kit';

/** What the limit of the store is for. */
export function GooglePlayDescription() {
  const { t } = useTranslation('GooglePlayLimitView');
  return (
    <>
      <Typography variant="bodyMedium1" marginBottom={8}>
        {t('Description')}
      </Typography>
      <UnorderedListItem>{t('Description.ListItem1')}</UnorderedListItem>
      <UnorderedListItem>{t('Description.ListItem2')}</UnorderedListItem>
    </>
  );
}
