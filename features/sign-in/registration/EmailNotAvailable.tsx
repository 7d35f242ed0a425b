/*
 * Draws two translated texts as one red paragraph: the second is nested in the first, so that it
 * runs on in the same text, and only the second is underlined.
 */
import { useTranslation } from '@/core/i18n';
import { Box, Typography, useReTheme } from '@/ui-kit';

/** The address belongs to an account already. */
export function EmailNotAvailable() {
  const { t } = useTranslation('RegisterAccountView');
  const { contrastRed } = useReTheme().components.Typography;
  return (
    <Box flex={1}>
      <Typography variant="bodySmall1" color={contrastRed}>
        {t('EmailAvailabilityError')}
        <Typography variant="bodySmall1" color={contrastRed} textDecorationLine="underline">
          {t('EmailAvailabilityError.RemindPassword')}
        </Typography>
      </Typography>
    </Box>
  );
}
