/*
 * Shows a fixed message and one button that opens the address in settings.subscriptionAppUrl. It
 * reads no sign-in state and sends no event to the login machine. When the address cannot be
 * opened, the rejection is swallowed: the screen stays as it is and the button can be pressed
 * again.
 */
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { openUrl } from '@/platform/appLinks';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, Logo, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

/** This account has no number that the app serves; the operator's other app does. */
export function InvalidApplicationView() {
  const { t } = useTranslation('InvalidApplicationView');
  return (
    <ScrollContainer safeAreView>
      <Logo variant="horizontal" width={111} height={32} marginTop={10} />
      <AccessibilityTitle marginTop={50} marginBottom={16}>
        {t('Title')}
      </AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('SubTitle')}</Typography>
      <Box flex={1} minHeight={24} />
      <PrimaryButton onPress={() => void openUrl(settings.subscriptionAppUrl).catch(() => undefined)}>
        {t('Button.Android')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
