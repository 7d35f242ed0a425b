import { useEffect, useRef, type ComponentRef } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { AccountTile } from '@/shell/context';
import { Box, Column, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { useAddressEmail } from './useAddressEmail';
import { usePersonalDataActor } from './usePersonalDataActor';

/** The form for another contact e-mail. */
export function AddressEmailView() {
  const { t } = useTranslation('ContactInformationView');
  const [{ context }] = usePersonalDataActor();
  const form = useAddressEmail();
  const second = useRef<ComponentRef<typeof Input>>(null);
  useEffect(() => {
    if (form.isConfirming) second.current?.focus();
  }, [form.isConfirming]);

  const field = {
    flex: 0,
    keyboardType: 'email-address',
    autoComplete: 'email',
    returnKeyType: 'go',
    onSubmit: form.save,
  } as const;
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
      <PrimaryButton isLoading={form.isSaving} onPress={form.save}>
        {t('ButtonSave')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
