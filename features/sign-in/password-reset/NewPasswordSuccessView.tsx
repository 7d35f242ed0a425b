import { useTranslation } from '@/core/i18n';
import {
  selectForgotPasswordContext,
  SSOLoginSubtype,
  switchCurrentCompanyContext,
  switchSsoLoginSubtype,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useHeaderTitle } from '../useHeaderTitle';
import { useResetAccount } from './useResetAccount';
import { useReturnToLogin } from './useReturnToLogin';

/** The new password holds. */
export function NewPasswordSuccessView() {
  const { t } = useTranslation('NewPasswordSuccessView');
  const account = useResetAccount();
  useHeaderTitle(t('NewPasswordView:Header', { account }));
  const dispatch = useAppDispatch();
  const company = useAppSelector(selectForgotPasswordContext);
  const returnToLogin = useReturnToLogin();

  // Whatever the form was left for, the new password is for this account.
  const signIn = () => {
    dispatch(switchSsoLoginSubtype(SSOLoginSubtype.INDIVIDUAL));
    dispatch(switchCurrentCompanyContext(company));
    returnToLogin();
  };

  return (
    <ResultScreen icon={<OutcomeIcon isDone />} title={t('Title')} button={t('ButtonLogin')} onPress={signIn}>
      {t('Subtitle', { account })}
    </ResultScreen>
  );
}
