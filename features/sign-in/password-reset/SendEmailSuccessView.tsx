import { useTranslation } from '@/core/i18n';
import { selectForgotPasswordEmail, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useEmail } from '@/shell/contacts';
import { useLoginActor } from '@/shell/machines';
import {
  Box,
  Center,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  SuccessIcon,
  Typography,
} from '@/ui-kit';

/** The code is in the customer's mail box. */
export function SendEmailSuccessView() {
  const { t } = useTranslation('SendEmailSuccessView');
  const [, send] = useLoginActor();
  const { openMailInbox } = useEmail();
  const email = useAppSelector(selectForgotPasswordEmail);

  return (
    <ScrollContainer>
      <Center marginVertical={48}>
        <SuccessIcon accessibilityLabel={t('accessible:SuccessIcon')} />
      </Center>
      <AccessibilityTitle textAlign="center" marginBottom={24}>
        {t('Title')}
      </AccessibilityTitle>
      <Typography variant="bodyMedium1" textAlign="center" marginBottom={16}>
        {t('Subtitle', { email })}
      </Typography>
      <Typography variant="bodyMedium1" textAlign="center">
        {t('Description')}
      </Typography>
      <Box flex={1} />
      <Box gap={16} marginTop={24}>
        <PrimaryButton onPress={() => send('StartChangePassword')}>{t('Button.Otp')}</PrimaryButton>
        <SecondaryButton onPress={openMailInbox}>{t('Button.Email')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
