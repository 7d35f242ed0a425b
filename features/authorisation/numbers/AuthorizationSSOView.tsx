/*
 * Shows the form for a phone number and the secret that proves it. useAuthorizationSso holds the
 * values, errors and actions; the view derives labels, limits and keyboard from its mode. The
 * keyboard's submit key leads from the number to the secret and from there to the same action as
 * the main button. When the mode changes, focus returns to the title.
 */
import { useEffect, useRef, type ComponentRef } from 'react';

import { digitsOf, PESEL_LENGTH, PUK_LENGTH, SSO_KEYBOARD_TYPE } from '@/core/format';
import { useFeatureFlag } from '@/core/flags';
import { useTranslation } from '@/core/i18n';
import { SsoAuthorizationType } from '@/core/store';
import { ContactFabUnauthorized } from '@/shell/contact-fab';
import { focusElement } from '@/platform/accessibility';
import { AccessibilityTitle, useGivenLines } from '@/shell/accessibility';
import { PhoneField } from '@/shell/forms';
import { Box, Input, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { useAuthorizationSso } from './useAuthorizationSso';

const { PESEL, PUK, ZK5 } = SsoAuthorizationType;

/** The number to add, with what proves that it is the customer's. */
export function AuthorizationSSOView() {
  const { t } = useTranslation('AuthorizationSSOView');
  // Decides both whether the contact button is shown and how much room is kept for it: a minimum
  // height of 80 with it, 24 without.
  const { showChatWidgetUnAuthorize } = useFeatureFlag();
  const form = useAuthorizationSso();
  const { mode, errors } = form;
  const title = useTitleFocus(mode);
  // Lets the phone field pass the focus on when it is submitted.
  const secretField = useRef<ComponentRef<typeof Input>>(null);
  // PESEL and ZK5 share one kind of secret field. PUK has its own length, keyboard and label, sets
  // the secret flag and does not pass input through digitsOf.
  const isCode = mode === PUK;
  // Computed in each mode because a hook may not be called conditionally; the text is shown for
  // PESEL only.
  const explanation = useGivenLines(t('SubTitle.PESEL'), 'bodyMedium1');
  const secretLabel = t(isCode ? 'PasswordTypePUK' : 'PasswordType');

  // The fields start from defaultValue and report changes through callbacks. The key of the secret
  // field differs between a code and a personal id, so React mounts a new field when isCode flips,
  // and that field starts from form.secret as it then stands.
  return (
    <ScrollContainer>
      <AccessibilityTitle ref={title}>{t(`Title.${mode}`)}</AccessibilityTitle>
      {mode === ZK5 && (
        <Typography variant="bodyMedium1" marginTop={16}>
          {t('SubTitle.ZK5')}
        </Typography>
      )}
      <Box marginTop={32} gap={16}>
        <PhoneField
          label={t('PhoneNumber')}
          autoComplete="tel-national"
          defaultValue={form.phoneNumber}
          returnKeyType="next"
          submitBehavior="submit"
          error={errors.phone}
          onChangeText={form.setPhoneNumber}
          onSubmit={() => secretField.current?.focus()}
        />
        <Input
          key={isCode ? 'code' : 'personal id'}
          ref={secretField}
          flex={0}
          label={secretLabel}
          accessibilityLabel={`${secretLabel}, ${t('accessible:Required')}`}
          secret={isCode}
          keyboardType={isCode ? 'default' : SSO_KEYBOARD_TYPE}
          autoComplete="off"
          maxLength={isCode ? PUK_LENGTH : PESEL_LENGTH}
          clean={isCode ? undefined : digitsOf}
          returnKeyType="go"
          defaultValue={form.secret}
          invalid={Boolean(errors.code)}
          invalidMessage={errors.code}
          onChangeText={form.setSecret}
          onSubmit={form.navigateToSsoOTP}
        />
        {mode === PESEL && <Typography variant="bodyMedium1">{explanation}</Typography>}
      </Box>
      <Box flex={1} marginRight={-16} minHeight={showChatWidgetUnAuthorize ? 80 : 24}>
        {showChatWidgetUnAuthorize && <ContactFabUnauthorized expanded />}
      </Box>
      <Box gap={16}>
        <PrimaryButton isLoading={form.isLoading} onPress={form.navigateToSsoOTP}>
          {t('ButtonText.Default')}
        </PrimaryButton>
        {mode !== ZK5 && (
          <SecondaryButton disabled={form.isLoading} onPress={form.changeMode}>
            {t(`ButtonText.${mode}`)}
          </SecondaryButton>
        )}
      </Box>
    </ScrollContainer>
  );
}

/** Another way to prove the number is another form: a screen reader starts at its top. */
function useTitleFocus(mode: SsoAuthorizationType) {
  const title = useRef<ComponentRef<typeof Typography>>(null);
  // Remembers the mode whose title was last dealt with. It starts as the first mode, so opening
  // the screen does not move the focus from here.
  const shown = useRef(mode);
  useEffect(() => {
    // Going from PESEL to PUK, the ref still holds PESEL, so the effect goes on, stores PUK and
    // focuses the title.
    if (shown.current === mode) return;
    shown.current = mode;
    focusElement(title);
  }, [mode]);
  return title;
}
