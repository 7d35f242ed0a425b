import { useTranslation } from '@/core/i18n';
import {
  CompanyContext,
  selectShowRegisterResultView,
  showRegisterResultView,
  SSOLoginSubtype,
  switchCurrentCompanyContext,
  switchSsoLoginSubtype,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

/** The account is active. The customer goes on to the login form, or, when the code signed them in, into the app. */
export function RegisterAccountResultView() {
  const { t } = useTranslation('RegisterAccountResultView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const isSignedIn = useAppSelector(selectShowRegisterResultView);

  // Whatever the form was left for, the new account is a private person's.
  const openLogin = () => {
    dispatch(switchSsoLoginSubtype(SSOLoginSubtype.INDIVIDUAL));
    dispatch(switchCurrentCompanyContext(CompanyContext.MRN));
    send('LoginViaSSO');
  };

  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('Button')}
      onPress={() => (isSignedIn ? dispatch(showRegisterResultView(false)) : openLogin())}
    />
  );
}
