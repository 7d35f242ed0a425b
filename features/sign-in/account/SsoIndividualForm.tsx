/*
 * Draws the individual form on top of useSSOLogin, which holds the entries, the errors and the
 * kind of account in use. That kind, isMrnContext, decides the headline, the wording of the switch
 * link and whether creating an account and the password reminder are offered. Signing in goes
 * through the hook, while the ways out to other steps go to the login machine as events.
 */
import { useRef, type ComponentRef } from 'react';

import { useTranslation } from '@/core/i18n';
import { useLoginActor } from '@/shell/machines';
import { Box, Center, Input, LinkButton, PrimaryButton, Row, SecondaryButton, Typography } from '@/ui-kit';

import { useSSOLogin } from './useSSOLogin';
import { AccountHeadline } from './AccountHeadline';

/** A private person signs in with an e-mail address, to the mobile operator's account or to the pay-TV one. */
export function SsoIndividualForm() {
  const { t } = useTranslation('SSOLoginView');
  const [, send] = useLoginActor();
  const { login, loginError, password, passwordError, isMrnContext, isLoading, ssoLogin, ...form } =
    useSSOLogin();
  // Lets the e-mail field's submit key move on: with an empty password it focuses the password
  // field, and with one already typed it signs in straight away.
  const passwordField = useRef<ComponentRef<typeof Input>>(null);
  const submit = () => void ssoLogin();
  // Both ways out pass through here, so neither can forget to stop a sign-in under way. The stop
  // comes before the event, because the event may take the customer to another step. The reminder
  // event also carries the e-mail address typed so far, without spaces around it, so " a@b " is
  // sent as "a@b" and an untouched field may send an empty string.
  const leave = (event: Parameters<typeof send>[0]) => {
    form.stopSignIn();
    send(event);
  };
  // For the spoken label only: a label "Password" is read with the translated word for required
  // after a comma, while the visible label stays short.
  const required = (label: string) => `${label}, ${t('accessible:Required')}`;

  return (
    <>
      <AccountHeadline isMrnContext={isMrnContext} />
      <Row flexWrap="wrap" alignItems="center" columnGap={8} minHeight={32} marginTop={8} marginBottom={24}>
        {isMrnContext ? (
          <>
            <Typography variant="bodyMedium1">{t('Subtitle')}</Typography>
            <LinkButton hideIcon onPress={() => leave('CreateNewAccount')}>
              {t('ButtonCreateAccount')}
            </LinkButton>
          </>
        ) : null}
      </Row>
      <Input
        flex={0}
        marginBottom={16}
        label={t('MailInput')}
        accessibilityLabel={required(t('MailInput'))}
        accessible={false}
        defaultValue={login}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        invalid={Boolean(loginError)}
        invalidMessage={loginError}
        onChangeText={form.onLoginChange}
        onSubmit={() => (password ? submit() : passwordField.current?.focus())}
      />
      <Input
        ref={passwordField}
        flex={0}
        label={t('PasswordInput')}
        accessibilityLabel={required(t('PasswordInput'))}
        accessible={false}
        secret
        autoComplete="password"
        textContentType="password"
        returnKeyType="go"
        invalid={Boolean(passwordError)}
        invalidMessage={passwordError}
        onChangeText={form.onPasswordChange}
        onSubmit={submit}
      />
      <Center marginTop={24} gap={8}>
        <Typography variant="bodyMedium1">{t('Or')}</Typography>
        <LinkButton hideIcon onPress={form.changeCompanyContext}>
          {t(isMrnContext ? 'LinkTextChangeToSevraBox' : 'LinkTextChangeToTarvikBox')}
        </LinkButton>
      </Center>
      <Box flex={1} minHeight={24} />
      <PrimaryButton isLoading={isLoading} onPress={submit}>
        {t('ButtonLogin')}
      </PrimaryButton>
      {isMrnContext ? (
        <SecondaryButton
          marginTop={16}
          onPress={() => leave({ type: 'RemindPassword', email: login.trim() })}
        >
          {t('ButtonRemindPassword')}
        </SecondaryButton>
      ) : null}
    </>
  );
}
