import { useTranslation } from '@/core/i18n';
import { ScrollContainer, Typography } from '@/ui-kit';

/** Stands in for a screen that is still to come. */
export function TodoView() {
  const { t } = useTranslation('TodoView');
  return (
    <ScrollContainer safeAreView>
      <Typography variant="bodyMedium1">{t('Description')}</Typography>
    </ScrollContainer>
  );
}
