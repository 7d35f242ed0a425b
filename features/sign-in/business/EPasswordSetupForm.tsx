/*
 * Lays out the phone field, the password field with its live rules, and the confirmation field. It
 * holds no state: values, errors and handlers come from the caller, and typed text goes back
 * through them. Submitting from any of the three fields calls the same onSubmit.
 */
import { useTranslation } from '@/core/i18n';
import { PhoneField, type InputConfirmationState } from '@/shell/forms';
import { Box, Input, type BoxProps } from '@/ui-kit';

import { EPasswordRequirements } from './EPasswordRequirements';

/**
 * The remaining Box properties pass to the outer Box, so the caller can set the layout. Children
 * are left out because the form fills the Box itself.
 */
interface EPasswordSetupFormProps extends Omit<BoxProps, 'children'> {
  login: string;
  loginError?: string;
  onLoginChanged: (login: string) => void;
  passwordConfirmation: InputConfirmationState;
  onSubmit: () => void;
}

/**
 * Texts for the error codes of both password fields. For the first field a message supplied in
 * baseInputErrorMessage goes before these: 'regexp_incorrect' gives 'Errors.IncorrectPassword'
 * only when there is none.
 */
const errorKeys = {
  regexp_incorrect: 'Errors.IncorrectPassword',
  confirmation_different: 'Errors.DifferentPassword',
} as const;

/** The number, and its new e-password typed twice. */
export function EPasswordSetupForm({
  login,
  loginError,
  onLoginChanged,
  passwordConfirmation: entry,
  onSubmit,
  ...box
}: EPasswordSetupFormProps) {
  const { t } = useTranslation('EPasswordSetupView');
  // Each error is handled apart, and focusing the confirmation field clears only its own.
  const { baseInputError, confirmationInputError } = entry;
  return (
    <Box {...box}>
      <PhoneField
        label={t('Login')}
        autoComplete="username"
        defaultValue={login}
        error={loginError}
        onChangeText={onLoginChanged}
        onSubmit={onSubmit}
      />
      <Input
        flex={0}
        marginTop={24}
        marginBottom={8}
        label={t('Password.Base')}
        secret
        autoComplete="new-password"
        invalid={Boolean(baseInputError)}
        invalidMessage={baseInputError && (entry.baseInputErrorMessage ?? t(errorKeys[baseInputError]))}
        onChangeText={entry.onBaseInputChange}
        onFocus={entry.onBaseInputFocus}
        onBlur={entry.onBaseInputBlur}
        onSubmit={onSubmit}
      />
      <EPasswordRequirements password={entry.baseInputValue} />
      <Input
        flex={0}
        label={t('Password.Confirmation')}
        secret
        autoComplete="new-password"
        invalid={Boolean(confirmationInputError)}
        invalidMessage={confirmationInputError && t(errorKeys[confirmationInputError])}
        onChangeText={entry.setConfirmationInputValue}
        onFocus={entry.clearConfirmationError}
        onSubmit={onSubmit}
      />
    </Box>
  );
}
