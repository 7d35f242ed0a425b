/*
 * Draws the business form on top of useSSOLogin, which supplies the starting value, the errors,
 * the loading state and the sign-in itself. The fields report each change to the hook, and submit
 * passes no values along, so the hook's own copy is what counts. The keyboard's submit key on
 * either field does the same as the button. A feature flag decides whether the contact button
 * appears between the fields and the sign-in button.
 */
import { useFeatureFlag } from '@/core/flags';
import { useTranslation } from '@/core/i18n';
import { ContactFabUnauthorized } from '@/shell/contact-fab';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { PhoneField } from '@/shell/forms';
import { Box, Input, PrimaryButton, Typography } from '@/ui-kit';

import { useSSOLogin } from './useSSOLogin';

/** A business signs in with its phone number and one of the operator's secrets. */
export function SsoBusinessForm() {
  const { t } = useTranslation('SSOLoginView');
  const { login, loginError, passwordError, isLoading, ssoLogin, ...form } = useSSOLogin();
  const { showChatWidgetUnAuthorize } = useFeatureFlag();
  // The promise is dropped on purpose of the handlers' type: what came of the attempt shows
  // through isLoading and the two errors.
  const submit = () => void ssoLogin();
  const headline = t('Headline.1.Business');
  // Serves as the visible label and as the start of the spoken one, which adds that the field is
  // required.
  const secret = t('SsoLoginSubtype.Business.Password');
  useTitleAnnouncement(`${headline}, ${t('SsoLoginSubtype.Business')}`);

  return (
    <>
      <Typography variant="headline2" accessibilityRole="header" marginBottom={24}>
        {headline}
      </Typography>
      <PhoneField
        label={t('SsoLoginSubtype.Business.Login')}
        autoComplete="username"
        defaultValue={login}
        error={loginError}
        onChangeText={form.onLoginChange}
        onSubmit={submit}
      />
      <Input
        flex={0}
        marginTop={16}
        label={secret}
        accessibilityLabel={`${secret}, ${t('accessible:Required')}`}
        accessible={false}
        secret
        autoComplete="password"
        returnKeyType="go"
        invalid={Boolean(passwordError)}
        invalidMessage={passwordError}
        onChangeText={form.onPasswordChange}
        onSubmit={submit}
      />
      {showChatWidgetUnAuthorize ? (
        <Box marginTop={80} marginRight={-16} minHeight={64}>
          <ContactFabUnauthorized expanded />
        </Box>
      ) : null}
      <Box flex={1} minHeight={24} />
      <PrimaryButton isLoading={isLoading} onPress={submit}>
        {t('ButtonLogin')}
      </PrimaryButton>
    </>
  );
}
