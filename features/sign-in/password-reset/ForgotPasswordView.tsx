/*
 * Asks for the address and requests the code for it. What is typed goes through onEmailChange into
 * the store, and the button and the keyboard's submit key both call sendEmail. A malformed address
 * is stopped in the form hook; one that the server answers with 404 brings up the link to
 * registration.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import { Box, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { EmailNotAvailableMessage } from './EmailNotAvailableMessage';
import { useForgotPasswordForm } from './useForgotPasswordForm';

/** First step: whose password is to be set anew? */
export function ForgotPasswordView() {
  const { t } = useTranslation('ForgotPasswordView');
  const [{ context }] = useLoginActor();
  // The machine's address is just a starting value: the hook copies it to the store when the
  // previous state was the login form, and otherwise shows what the store holds.
  const { email, problem, isLoading, onEmailChange, sendEmail } = useForgotPasswordForm(context.email);
  const spoken = `${t('accessible:Email')}, ${t('accessible:Required')}`;

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={32}>
        {t('Subtitle')}
      </Typography>
      <Input
        flex={0}
        label={t('MailInput')}
        defaultValue={email}
        onChangeText={onEmailChange}
        onSubmit={sendEmail}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        accessibilityLabel={spoken}
        accessibilityHint={spoken}
        invalid={Boolean(problem)}
        invalidMessage={problem === 'unknown' ? <EmailNotAvailableMessage /> : t('EmailErrorMessage')}
      />
      <Box flex={1} />
      <PrimaryButton marginTop={24} isLoading={isLoading} onPress={sendEmail}>
        {t('ButtonNext')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
