import { useTranslation } from '@/core/i18n';
import { IconInformationTile, ScrollContainer, SimIcon, type ScrollContainerProps } from '@/ui-kit';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';

/** In place of what needs a number: the customer has no number, or none of the kind that is asked for. */
export function NothingToChoose(insets: Pick<ScrollContainerProps, 'safeAreView' | 'noBottomInset'>) {
  const { t } = useTranslation('SelectContextView');
  return (
    <ScrollContainer {...insets}>
      <AccessibilityTitle marginBottom={24}>{t('None.Title')}</AccessibilityTitle>
      <IconInformationTile icon={<SimIcon />} iconPosition="left" content={t('None.Description')} />
    </ScrollContainer>
  );
}
