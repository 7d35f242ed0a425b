import {
  selectCurrentLoginContext,
  selectLoginMode,
  store,
  switchCurrentLoginContext,
  useAppDispatch,
} from '@/core/store';

import { useFlowServices } from '../machines/flowMachines';
import { logoutUnderWay } from './useLogout';

/** Lets the mobile network sign in whom it has signed in before: they may have no other way in. */
export function useSignInAgain() {
  const dispatch = useAppDispatch();
  const { loginService } = useFlowServices();

  return async () => {
    // The operator may still hear of the last session's end.
    await logoutUnderWay();
    const wayIn = selectLoginMode(store.getState());
    // The form is right for them, or they are on their way in already.
    if (wayIn === selectCurrentLoginContext(store.getState())) return;
    // The code comes by e-mail, which may be read much later.
    const { matches } = loginService.getState();
    if (matches('RegisterAccountNavigator') || matches('ForgotPasswordNavigator')) return;
    dispatch(switchCurrentLoginContext(wayIn));
    loginService.restart();
    loginService.send('AutomaticLoginAllowed');
  };
}
