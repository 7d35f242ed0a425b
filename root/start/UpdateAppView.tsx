/*
 * Draws the screen that asks for an update: a logo, an announced title, a text and a button that
 * opens the store, which a growing box pushes towards the lower end.
 */
import { useTranslation } from '@/core/i18n';
import { openUrl } from '@/platform/appLinks';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useStorePage } from '@/shell/rating';
import { Box, Logo, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

/** This version is no longer served: the store has the next one. */
export function UpdateAppView() {
  const { t } = useTranslation('UpdateAppView');
  // Read while drawing, so that a press has only to open it. A failure to open is swallowed, and
  // the customer stays on this screen.
  const store = useStorePage();
  return (
    <ScrollContainer safeAreView>
      <Logo variant="horizontal" width={222} height={64} />
      <AccessibilityTitle marginVertical={24}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('SubTitle')}</Typography>
      <Box flex={1} minHeight={24} />
      <PrimaryButton onPress={() => void openUrl(store).catch(() => undefined)}>
        {t('UpdateButton')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
