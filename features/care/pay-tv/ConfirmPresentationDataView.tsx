/*
 * Signs the customer in to the pay-TV account and collects the consent to show it. The outer view
 * waits for the consent text and then mounts the form, whose state, checks and sending live in
 * useConfirmPresentation. The form passes typed text and ticks to that hook and draws the errors
 * and the progress it gets back.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScreenSkeleton } from '@/shell/screens';
import {
  Box,
  CheckBox,
  Input,
  PrimaryButton,
  RuvudOruNoCopyIcon,
  ScrollContainer,
  Typography,
} from '@/ui-kit';

import { ClauseInformation } from './ClauseInformation';
import { useConfirmPresentation } from './useConfirmPresentation';
import { useConsentText } from './useConsentText';

function ConfirmForm({ consent }: { consent: string }) {
  const { t } = useTranslation('ConfirmPresentationDataView');
  // What remains in form are the handlers. The inputs are given no value, so the hook learns what
  // was typed only through onChangeText.
  const { checked, loginError, passwordError, checkboxError, isSubmitting, ...form } =
    useConfirmPresentation();
  // Handed to the container so that accept can move the page back to the top.
  const scroll = useRef<ScrollView>(null);
  const accept = () => {
    // The fields stand far above the button: what is wrong with them would go unseen.
    if (!form.onAccept()) scroll.current?.scrollTo({ y: 0 });
  };
  // Puts the word for a required field into the spoken label only. The password field is read as
  // "Hasło, " and that word, while the visible label stays as it is.
  const required = (label: string) => `${label}, ${t('accessible:Required')}`;

  return (
    <ScrollContainer scrollRef={scroll}>
      <AccessibilityTitle marginBottom={24}>
        {t('Title')} <RuvudOruNoCopyIcon size={36} />
      </AccessibilityTitle>
      <Input
        flex={0}
        label={t('MailInput')}
        accessibilityLabel={required(t('accessible:Email'))}
        accessible={false}
        keyboardType="email-address"
        autoComplete="email"
        invalid={Boolean(loginError)}
        invalidMessage={loginError}
        onChangeText={form.onLoginChange}
      />
      <Input
        flex={0}
        marginTop={24}
        marginBottom={24}
        label={t('PasswordInput')}
        accessibilityLabel={required(t('accessible:Password'))}
        accessible={false}
        secret
        autoComplete="password"
        textContentType="password"
        invalid={Boolean(passwordError)}
        invalidMessage={passwordError}
        onChangeText={form.onPasswordChange}
      />
      <CheckBox
        framed
        checked={checked}
        error={Boolean(checkboxError)}
        errorMessage={checkboxError}
        accessibilityLabel={consent}
        onPress={form.onPressCheckBox}
      >
        <Typography variant="bodySmall1">{consent}</Typography>
      </CheckBox>
      {checkboxError ? (
        <Box height={16} />
      ) : (
        <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={24}>
          {t('InformationClause')}
        </Typography>
      )}
      <ClauseInformation />
      <Box flex={1} minHeight={32} />
      <PrimaryButton isLoading={isSubmitting} onPress={accept}>
        {t('Accept')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

/** The customer signs in to the pay-TV account and agrees to see it here. */
export function ConfirmPresentationDataView() {
  const consent = useConsentText();
  // The text is both the content and the spoken label of the checkbox, so the form, with its hook,
  // is not mounted before there is one.
  return consent ? <ConfirmForm consent={consent} /> : <ScreenSkeleton />;
}
