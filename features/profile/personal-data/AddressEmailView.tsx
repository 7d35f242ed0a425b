/*
 * Draws the form for a new contact e-mail, with a second field for its confirmation once
 * useAddressEmail asks for one. Values, errors and saving belong to that hook, while the account
 * on top comes from the flow's context. The view itself looks after the focus, for the keyboard as
 * well as for a screen reader.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { focusElement, useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { AccountTile } from '@/shell/context';
import { Box, Column, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { useAddressEmail } from './useAddressEmail';
import { usePersonalDataActor } from './usePersonalDataActor';

/** In ms. A new field is announced before it takes the focus. */
const FIELD_ARRIVAL = 500;

/** The form for another contact e-mail. */
export function AddressEmailView() {
  const { t } = useTranslation('ContactInformationView');
  const [{ context }] = usePersonalDataActor();
  const form = useAddressEmail();
  const { isScreenReaderEnabled } = useScreenReader();
  const second = useRef<ComponentRef<typeof Input>>(null);
  const saveButton = useRef<View>(null);
  // Runs when the second field appears, and again if the screen reader is switched on or off while
  // it is there.
  useEffect(() => {
    if (!form.isConfirming) return;
    const timer = setTimeout(() => {
      // With a screen reader the accessibility focus moves to the field; without one the field
      // takes the input focus instead.
      if (isScreenReaderEnabled) focusElement(second);
      else second.current?.focus();
    }, FIELD_ARRIVAL);
    // Leaving the view, or losing the second field, within the delay must not move the focus
    // afterwards.
    return () => clearTimeout(timer);
  }, [form.isConfirming, isScreenReaderEnabled]);

  // Shared by both inputs, so that they behave alike.
  const field = {
    flex: 0,
    keyboardType: 'email-address',
    autoComplete: 'email',
    returnKeyType: 'next',
    // Submitting from the keyboard saves nothing. It moves on to the save button, from either
    // field.
    onSubmit: () => focusElement(saveButton),
  } as const;
  // The visible label stays short, while the spoken one gets the translated word for a required
  // field after a comma.
  const named = (label: string) => ({ label, accessibilityLabel: `${label}, ${t('accessible:Required')}` });

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={8} marginBottom={24}>
        {t('Description')}
      </Typography>
      {context.account && <AccountTile account={context.account} />}
      <Column gap={16} marginTop={8}>
        <Input
          {...field}
          {...named(t('Title'))}
          defaultValue={form.email}
          onChangeText={form.setEmail}
          invalid={Boolean(form.emailError)}
          invalidMessage={form.emailError}
        />
        {form.isConfirming && (
          <Input
            {...field}
            {...named(t('MailInputConfirmation'))}
            ref={second}
            defaultValue={form.confirmation}
            onChangeText={form.setConfirmation}
            invalid={Boolean(form.confirmationError)}
            invalidMessage={form.confirmationError}
          />
        )}
      </Column>
      <Box flex={1} minHeight={24} />
      <PrimaryButton ref={saveButton} isLoading={form.isSaving} onPress={form.save}>
        {t('ButtonSave')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
