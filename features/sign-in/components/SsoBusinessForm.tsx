/*
 * Lays out the business sign-in and leaves the work to useSSOLogin, which holds the entries and
 * sends the request. Typing updates the hook's state, and submitting from either field or the
 * button starts the same ssoLogin call, which reads that state.
 */
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { Box, Input, PrimaryButton, Typography } from '@/ui-kit';

import { useSSOLogin } from '../hooks/useSSOLogin';
import { PhoneField } from './PhoneField';

/** A business signs in with its phone number and one of the operator's secrets. */
export function SsoBusinessForm() {
  const { t } = useTranslation('SSOLoginView');
  const { login, loginError, passwordError, isLoading, ssoLogin, ...form } = useSSOLogin();
  // The press and submit handlers expect no result, so the promise is dropped on purpose; progress
  // comes back through isLoading.
  const submit = () => void ssoLogin();
  const headline = t('Headline.1.Business');
  const secret = t('SsoLoginSubtype.Business.Password');
  // A screen reader hears the customer type here, since the visible headline leaves it out.
  useTitleAnnouncement(`${headline}, ${t('SsoLoginSubtype.Business')}`);

  return (
    <>
      <Typography variant="headline2" accessibilityRole="header" marginBottom={24}>
        {headline}
      </Typography>
      <PhoneField
        label={t('SsoLoginSubtype.Business.Login')}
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
      <Box flex={1} minHeight={24} />
      <PrimaryButton isLoading={isLoading} onPress={submit}>
        {t('ButtonLogin')}
      </PrimaryButton>
    </>
  );
}
