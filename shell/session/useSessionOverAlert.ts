import { t } from '@/core/i18n';
import {
  selectCurrentLoginContext,
  selectLoginMode,
  store,
  switchCurrentLoginContext,
  useAppDispatch,
} from '@/core/store';
import { showSystemAlert } from '@/platform/alert';

import { useFlowServices } from '../machines/flowMachines';
import { logoutUnderWay } from './useLogout';

/**
 * Tells that the session has ended. Whoever the mobile network had signed in may have no other way back: it signs them in
 * again as soon as they are there to read this.
 */
export function useSessionOverAlert() {
  const dispatch = useAppDispatch();
  const { loginService } = useFlowServices();

  const signInAgain = async () => {
    // The customer may read this while the operator still hears of the end.
    await logoutUnderWay();
    const wayIn = selectLoginMode(store.getState());
    // The form is right for them, or they are on their way in already.
    if (wayIn === selectCurrentLoginContext(store.getState())) return;
    dispatch(switchCurrentLoginContext(wayIn));
    loginService.restart();
    loginService.send('AutomaticLoginAllowed');
  };

  return () =>
    showSystemAlert(t('InactivityTimeout:Logout.Title'), t('InactivityTimeout:Logout.SubTitle'), [
      { text: 'OK', onPress: () => void signInAgain() },
    ]);
}
