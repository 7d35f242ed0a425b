/*
 * Joins the form to useEPasswordChange, which holds the state, checks the input and sends the
 * change. Text typed into the form goes to the hook and comes back as properties.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { PrimaryButton, ScrollContainer } from '@/ui-kit';

import { EPasswordSetupForm } from './EPasswordSetupForm';
import { useEPasswordChange } from './useEPasswordChange';

/** The operator lets this business in only with an e-password: here it is chosen. */
export function EPasswordSetupView() {
  const { t } = useTranslation('EPasswordSetupView');
  // The form and the button share changeEPassword. It does its own checks, so the button need not
  // be disabled for incomplete input.
  const { login, loginError, onLoginChange, passwordConfirmation, isLoading, changeEPassword } =
    useEPasswordChange();
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={48}>{t('Header')}</AccessibilityTitle>
      <EPasswordSetupForm
        flexGrow={1}
        login={login}
        loginError={loginError}
        onLoginChanged={onLoginChange}
        passwordConfirmation={passwordConfirmation}
        onSubmit={changeEPassword}
      />
      <PrimaryButton marginTop={16} isLoading={isLoading} onPress={changeEPassword}>
        {t('Confirm')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
