import { useTranslation } from '@/core/i18n';
import {
  forgetOutdatedCredentials,
  saveAccountRegisterCredentials,
  selectIsMrnContext,
  setTempCredentials,
  store,
  useAppDispatch,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useFlowServices } from '@/shell/machines';

import type { LoginRequest, LoginHookMode } from './loginTypes';
import { navigateToNoInternetViewOnNetworkFail } from '../navigateToNoInternetViewOnNetworkFail';
import { readRefusal } from './readRefusal';

/** Leads on after a refused token request. Gives the message that belongs under the field, if there is one. */
export function useRefusal(hookMode: LoginHookMode) {
  const { t } = useTranslation('RegisterAccountOtpView');
  const dispatch = useAppDispatch();
  const { loginService } = useFlowServices();
  const { showAlert, showDefaultAlert } = useAlert();

  return async (error: unknown, { login, password, isBusiness }: LoginRequest) => {
    const goOffline = () => {
      if (loginService.getState().can('NetworkUnreachable')) loginService.send('NetworkUnreachable');
      else showDefaultAlert();
    };
    if (await navigateToNoInternetViewOnNetworkFail(goOffline, error)) return undefined;

    const refusal = readRefusal(error, isBusiness);
    if (refusal.keepsFor === 'ACTIVATION')
      dispatch(saveAccountRegisterCredentials({ email: login, password }));
    if (refusal.keepsFor === 'NEW_SECRET') dispatch(setTempCredentials({ username: login, password }));

    const { event } = refusal;
    const state = loginService.getState();
    if (event && state.can(event)) loginService.send(event);
    // A code that the machine does not know must not leave it waiting for an answer that has come.
    else if (state.matches('LoginReceived')) {
      loginService.send(refusal.alert ? 'other_error' : ['other_error', 'Dismiss']);
    }
    // Where a code is typed, the operator asks for it again; any other demand has a screen that follows the form.
    else if (event && !refusal.alert && event !== 'otp_verification_needed') {
      loginService.send(['ToLoginForm', 'TryLogin', event]);
    }
    // Its text advises a new password, which the form of a pay-TV account does not offer.
    const lacksAdvice = refusal.alert === 'account_locked' && !selectIsMrnContext(store.getState());
    if (refusal.alert) showAlert(lacksAdvice ? 'too_many_requests_login' : refusal.alert);

    if (refusal.isWrongSecret && hookMode === 'BIOMETRICS') await dispatch(forgetOutdatedCredentials());
    return refusal.message && t(refusal.message);
  };
}
