import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import {
  selectTrustedDeviceAuthType,
  setUserContext,
  TrustedDeviceAuthType,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';
import { useAppNavigation } from '@/shell/navigation';

import { pageOfStep, screenOfStep } from './onboardingScreens';

const deviceStart = {
  [TrustedDeviceAuthType.FIRST_AUTHORIZATION]: 'InitializeTrustedDeviceProcess',
  [TrustedDeviceAuthType.NEW_DEVICE]: 'InitializeNewDeviceProcess',
  [TrustedDeviceAuthType.TWO_STEP_VERIFICATION]: 'InitializeTwoStepProcess',
} as const;

/**
 * Turns each state of the onboarding machine into what the customer sees, while the group is in front. A screen that
 * shows already stays, with all that is typed there. Gives the screen to begin with, when a step has been asked for.
 */
export function useOnboardingSteps(skipAutomaticInitialization: boolean) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const deviceCase = useAppSelector(selectTrustedDeviceAuthType);
  const [state, send, { goBack }] = useOnboardingActor();
  const [first] = useState(() => (skipAutomaticInitialization ? screenOfStep(state) : undefined));
  const shown = useRef(first);
  const hasPage = useRef(false);

  const show = useCallback(() => {
    if (state.matches('SetupConditionsLoaded') && !skipAutomaticInitialization) return send('Initialize');
    if (state.matches('TrustedDevicesProcess.TrustedDevicesGroup')) {
      return deviceCase && send(deviceStart[deviceCase]);
    }
    if (state.matches('ExitProcess') && state.context.exitProcessOnSuccess) {
      dispatch(setUserContext({}));
      return navigation.goBack();
    }

    const page = pageOfStep(state);
    const isClosed = hasPage.current;
    hasPage.current = Boolean(page) && !isClosed;
    if (page) return isClosed ? goBack() : navigation.push(...page);

    const target = screenOfStep(state);
    if (!target || target === shown.current) return;
    shown.current = target;
    navigation.replace(...target);
  }, [state, send, goBack, navigation, dispatch, deviceCase, skipAutomaticInitialization]);

  useFocusEffect(
    useCallback(() => {
      show();
    }, [show]),
  );

  return first?.[0];
}
