import { useTranslation } from '@/core/i18n';
import { Center, PrimaryButton, ScrollContainer, Typography, WarningIcon, Box } from '@/ui-kit';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';

interface LoadFailedProps {
  onRetry: () => void;
  isWaiting?: boolean;
}

/** Data that could not be loaded, said plainly, and the way to ask for it again. */
export function LoadFailed({ onRetry, isWaiting }: LoadFailedProps) {
  const { t } = useTranslation('DataLoadErrorView');
  return (
    <ScrollContainer>
      <Center flex={1} gap={16}>
        <WarningIcon size={64} accessibilityLabel={t('accessible:ErrorIcon')} />
        <AccessibilityTitle textAlign="center">{t('Title')}</AccessibilityTitle>
        <Typography variant="bodySmall1" textAlign="center">
          {t('Description')}
        </Typography>
      </Center>
      <Box marginTop={24}>
        <PrimaryButton isLoading={isWaiting} onPress={onRetry}>
          {t('Button.Try.Again')}
        </PrimaryButton>
      </Box>
    </ScrollContainer>
  );
}
