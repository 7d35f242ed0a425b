/*
 * Explains the exchange in numbered points before it begins and leads on to EsimOtpView; it loads
 * nothing and keeps no state.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { NumberedList } from '@/shell/screens';
import { Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

/**
 * Each entry is the end of a translation key, so '1' shows the text of Point.1, in the order given
 * here. A further step needs an entry here and a text of its own.
 */
const steps = ['1', '2', '3', '4'] as const;

/** The steps that lie ahead. */
export function StartEsimExchangeView() {
  const { t } = useTranslation('StartEsimExchangeView');
  const navigation = useAppNavigation();
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={32}>
        {t('Description')}
      </Typography>
      <NumberedList>
        {steps.map((step) => (
          <Typography key={step} variant="bodyMedium2" marginTop={4}>
            {t(`Point.${step}`)}
          </Typography>
        ))}
      </NumberedList>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton onPress={() => navigation.navigate('EsimOtpView')}>{t('Button')}</PrimaryButton>
    </ScrollContainer>
  );
}
