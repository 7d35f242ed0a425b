/*
 * Draws the form for the address and password of a new account. Texts go from the inputs to
 * `useRegisterAccountForm`, which returns the problems to show beside them. The button and the
 * submit key of both inputs call the same `onConfirm`, so all three run the same checks.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { accessibleGroup, Box, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { PasswordChecklist } from '../new-password/PasswordChecklist';
import { EmailNotAvailable } from './EmailNotAvailable';
import { useRegisterAccountForm } from './useRegisterAccountForm';

/**
 * Hides a text from the screen reader; the second property is the one that Android heeds. It is
 * for the address captions, which the input's own label already speaks.
 */
const silent = { accessible: false, importantForAccessibility: 'no' } as const;

/** Address and password of the new account. */
export function RegisterAccountView() {
  const { t } = useTranslation('RegisterAccountView');
  // Neither input is given a `value`: text flows into the form and not back, so a change to its
  // fields would not show in the inputs.
  const form = useRegisterAccountForm();
  const required = t('accessible:Required');

  // A taken address gets a component as its message. The other branch is computed even without a
  // problem, and `invalid` tells the input whether there is one.
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={4}>{t('FillData')}</AccessibilityTitle>
      <Typography variant="bodySmall1" marginBottom={40}>
        {t('FillData.Description')}
      </Typography>
      <Box marginBottom={25}>
        <Typography variant="bodyMedium1" {...silent}>
          {t('Email')}
        </Typography>
        <Typography variant="bodySmall1" marginBottom={8} {...silent}>
          {t('Email.Description')}
        </Typography>
        <Input
          flex={0}
          keyboardType="email-address"
          autoComplete="email"
          accessibilityLabel={`${t('Email')}, ${t('Email.Description')}, ${required}`}
          onChangeText={form.onEmailChange}
          onSubmit={form.onConfirm}
          invalid={Boolean(form.emailProblem)}
          invalidMessage={form.emailProblem === 'taken' ? <EmailNotAvailable /> : t('InvalidEmailError')}
        />
      </Box>
      <Box {...accessibleGroup}>
        <Typography variant="bodyMedium1">{t('Password')}</Typography>
        <Typography variant="bodySmall1">{t('Password.Description')}</Typography>
        <PasswordChecklist namespace="RegisterAccountView" password={form.password} />
      </Box>
      <Input
        flex={0}
        marginVertical={16}
        secret
        autoComplete="new-password"
        accessibilityLabel={`${t('Password')}, ${required}`}
        onChangeText={form.onPasswordChange}
        onSubmit={form.onConfirm}
        invalid={Boolean(form.passwordError)}
        invalidMessage={form.passwordError}
      />
      <Box flex={1} />
      <PrimaryButton isLoading={form.isLoading} onPress={form.onConfirm}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
