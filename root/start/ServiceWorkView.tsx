/*
 * Draws the maintenance screen: a logo, an announced title and the message from the maintenance
 * answer, or the translated subtitle where that answer has none.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Logo, ScrollContainer, Typography } from '@/ui-kit';

import { useServiceWork } from './useServiceWork';

/** The operator works on its systems: the app waits. */
export function ServiceWorkView() {
  const { t } = useTranslation('ServiceWorkView');
  // The message stays undefined until an answer brings one, so the translated subtitle also covers
  // the wait.
  const { message } = useServiceWork();
  return (
    <ScrollContainer safeAreView>
      <Logo variant="horizontal" width={200} height={100} />
      <AccessibilityTitle marginVertical={24}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{message ?? t('Subtitle')}</Typography>
    </ScrollContainer>
  );
}
