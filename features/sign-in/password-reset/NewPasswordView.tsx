/*
 * Takes the new password and shows beside it which rules it meets. The typed text goes to
 * useNewPassword through onPasswordChange and comes back as password, which the checklist tests
 * again on each change. The button and the keyboard's submit key share saveNewPassword, so both
 * ways pass the same checks.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { accessibleGroup, Box, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { PasswordChecklist } from '../new-password/PasswordChecklist';
import { useHeaderTitle } from '../useHeaderTitle';
import { useNewPassword } from './useNewPassword';
import { useResetAccount } from './useResetAccount';

/** Choosing the new password. */
export function NewPasswordView() {
  const { t } = useTranslation('NewPasswordView');
  const account = useResetAccount();
  // The title names the account, so it is set while the screen renders instead of coming from a
  // fixed key.
  useHeaderTitle(t('Header', { account }));
  // passwordError is both the mark and the message: an empty or undefined one leaves the field
  // unmarked.
  const { password, passwordError, isLoading, onPasswordChange, saveNewPassword } = useNewPassword();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={32}>
        {t('Subtitle', { account })}
      </Typography>
      <Box {...accessibleGroup} marginBottom={16}>
        <Typography variant="bodyMedium1">{t('PasswordInput')}</Typography>
        <Typography variant="bodySmall1">{t('PasswordDescription')}</Typography>
        <PasswordChecklist namespace="NewPasswordView" password={password} />
      </Box>
      <Input
        flex={0}
        secret
        autoComplete="new-password"
        accessibilityLabel={t('PasswordInput')}
        onChangeText={onPasswordChange}
        onSubmit={saveNewPassword}
        invalid={Boolean(passwordError)}
        invalidMessage={passwordError}
      />
      <Box flex={1} />
      <PrimaryButton marginTop={24} isLoading={isLoading} onPress={saveNewPassword}>
        {t('ButtonChangePassword')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
