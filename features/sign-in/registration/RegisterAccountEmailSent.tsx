/*
 * Tells the customer to which address the code went, reading it from the store. One button sends
 * `ConfirmRegistration` to the login machine; the other opens the mail box and sends the machine
 * nothing.
 */
import { useTranslation } from '@/core/i18n';
import { selectAccountRegisterEmail, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useEmail } from '@/shell/contacts';
import { useLoginActor } from '@/shell/machines';
import { Box, Center, Logo, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

/** The activation code is in the customer's mail box. */
export function RegisterAccountEmailSent() {
  const { t } = useTranslation('RegisterAccountEmailSentView');
  const [, send] = useLoginActor();
  const { openMailInbox } = useEmail();
  // The name matters: the shorthand `{ value }` below hands the address to the translation under
  // this key.
  const value = useAppSelector(selectAccountRegisterEmail);

  // The empty box with `flex={1}` takes the height left over and so pushes the buttons to the
  // bottom.
  return (
    <ScrollContainer>
      <Center marginBottom={64}>
        <Logo variant="horizontal" width={222} height={64} />
      </Center>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Description', { value })}</Typography>
      <Box flex={1} />
      <Box gap={16} marginTop={24}>
        <PrimaryButton onPress={() => send('ConfirmRegistration')}>{t('Button.Confirm')}</PrimaryButton>
        <SecondaryButton onPress={openMailInbox}>{t('Button.Email')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
