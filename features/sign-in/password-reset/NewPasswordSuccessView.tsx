/*
 * Confirms the new password and leads on to the login form of the company whose password was
 * reset.
 */
import { useTranslation } from '@/core/i18n';
import {
  saveEmail,
  saveOtp,
  selectForgotPasswordContext,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useHeaderTitle } from '../useHeaderTitle';
import { useOpenLoginForm } from '../useOpenLoginForm';
import { useResetAccount } from './useResetAccount';

/** The new password holds. */
export function NewPasswordSuccessView() {
  const { t } = useTranslation('NewPasswordSuccessView');
  const account = useResetAccount();
  // The header takes its text from NewPasswordView, with the account's name filled in.
  useHeaderTitle(t('NewPasswordView:Header', { account }));
  const dispatch = useAppDispatch();
  const company = useAppSelector(selectForgotPasswordContext);
  const openLoginForm = useOpenLoginForm();

  // Nothing of this reset is left behind.
  const signIn = () => {
    // Address and code are emptied before the form opens, so a later reset does not start with
    // them. The company is not cleared here, as openLoginForm still needs it.
    dispatch(saveEmail({ email: '' }));
    dispatch(saveOtp({ otpCode: '' }));
    openLoginForm(company);
  };

  return (
    <ResultScreen icon={<OutcomeIcon isDone />} title={t('Title')} button={t('ButtonLogin')} onPress={signIn}>
      {t('Subtitle', { account })}
    </ResultScreen>
  );
}
