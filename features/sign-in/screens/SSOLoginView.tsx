/*
 * Draws the sign-in form and leaves its values, loading state and request to useSSOLogin.
 */
import { useTranslation } from '@/core/i18n';
import { Box, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { useSSOLogin } from '../hooks/useSSOLogin';

/** Signing in with the account's e-mail address and password. */
export function SSOLoginView() {
  const { t } = useTranslation('SSOLoginView');
  // The email field takes login as its starting value, while the password field starts with none.
  // Both report changes to the hook, so ssoLogin can be called without arguments when the button
  // is pressed.
  const { login, onLoginChange, onPasswordChange, isLoading, ssoLogin } = useSSOLogin();
  return (
    <ScrollContainer scrollBehavior="input">
      <Typography variant="headline2" marginBottom={24}>
        {t('Headline.1.Individual')}
      </Typography>
      <Input label={t('MailInput')} defaultValue={login} onChangeText={onLoginChange} autoComplete="email" />
      <Input label={t('PasswordInput')} secret onChangeText={onPasswordChange} autoComplete="password" />
      <Box flex={1} />
      <PrimaryButton isLoading={isLoading} onPress={() => void ssoLogin()}>
        {t('ButtonLogin')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
