import { getFocusedRouteNameFromRoute, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import {
  selectPinCredentialsSaved,
  selectUserCredentialsSavedBiometrics,
  useAppSelector,
} from '@/core/store';
import { useFlowServices, useLoginActor } from '@/shell/machines';
import { useAppNavigation, type RouteName } from '@/shell/navigation';

import { screenOfState } from './screenOfState';

type LoginState = ReturnType<typeof useLoginActor>[0];

/** A customer with a PIN or biometrics begins with these, but only once: coming back to the form means wanting it. */
function useOffer(state: LoginState) {
  const hasPin = useAppSelector(selectPinCredentialsSaved);
  const hasBiometrics = useAppSelector(selectUserCredentialsSavedBiometrics);
  const [offer] = useState(() => {
    if (!state.matches('SSOLoginView.Form')) return undefined;
    if (hasPin) return { event: 'PinEnabled', screen: 'PinLoginView' } as const;
    return hasBiometrics
      ? ({ event: 'BiometricEnabled', screen: 'BiometricsLoginView' } as const)
      : undefined;
  });
  return offer;
}

/** Shows the screen of each state of the login machine. Gives the one to begin with. */
export function useLoginSteps(): RouteName {
  const navigation = useAppNavigation();
  const shown = getFocusedRouteNameFromRoute(useRoute()) as RouteName | undefined;
  const { loginService } = useFlowServices();
  const [state, send] = useLoginActor();
  const offer = useOffer(state);
  const [first] = useState(() => offer?.screen ?? screenOfState(state)?.[0] ?? 'SSOLoginView');
  const followed = useRef<LoginState>(null);

  useEffect(() => {
    if (offer) send(offer.event);
    followed.current = loginService.getState();
  }, [offer, send, loginService]);

  const follow = useCallback(() => {
    const now = loginService.getState();
    // Whatever has restarted the machine, the form is the way on. Only the administrator's link has one of its own.
    if (now.matches('LoginNavigator') && shown !== 'AdminLoginDeepLink') return send('LoginViaSSO');
    if (now.matches('RegisterAccountNavigator.ExitRegistrationProcess')) return send('BACK');

    const last = followed.current;
    followed.current = now;
    if (last === now || (now.step === last?.step && now.step === now.history?.step)) return;
    const target = screenOfState(now, shown);
    if (target) navigation.replace(...target);
  }, [loginService, shown, send, navigation]);

  // eslint-disable-next-line react-hooks/exhaustive-deps -- each state is followed once, whenever it can be seen
  useFocusEffect(useCallback(() => follow(), [follow, state]));

  return first;
}
