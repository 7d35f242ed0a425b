import { useTranslation } from '@/core/i18n';
import {
  CompanyContext,
  selectShowRegisterResultView,
  showRegisterResultView,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useOpenLoginForm } from '../useOpenLoginForm';

/** The account is active. The customer goes on to the login form, or, when the code signed them in, into the app. */
export function RegisterAccountResultView() {
  const { t } = useTranslation('RegisterAccountResultView');
  const dispatch = useAppDispatch();
  const openLoginForm = useOpenLoginForm();
  const isSignedIn = useAppSelector(selectShowRegisterResultView);
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t('Title')}
      button={t('Button')}
      onPress={() =>
        isSignedIn ? dispatch(showRegisterResultView(false)) : openLoginForm(CompanyContext.MRN)
      }
    />
  );
}
