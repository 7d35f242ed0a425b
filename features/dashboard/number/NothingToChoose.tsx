import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { IconInformationTile, ScrollContainer, SimIcon } from '@/ui-kit';

/** In place of a picker: the customer has no number of the kind that is asked for. */
export function NothingToChoose() {
  const { t } = useTranslation('SelectContextView');
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('None.Title')}</AccessibilityTitle>
      <IconInformationTile icon={<SimIcon />} iconPosition="left" content={t('None.Description')} />
    </ScrollContainer>
  );
}
