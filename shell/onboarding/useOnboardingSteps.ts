import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { selectTrustedDeviceAuthType, store, TrustedDeviceAuthType } from '@/core/store';
import { useStableFunction } from '@/ui-kit';

import { useOnboardingActor, type FlowState, type onboardingMachine } from '../machines';
import { useAppNavigation } from '../navigation/routes';
import { pageOfStep, screenOfStep } from './screenOfStep';

const deviceStart = {
  [TrustedDeviceAuthType.FIRST_AUTHORIZATION]: 'InitializeTrustedDeviceProcess',
  [TrustedDeviceAuthType.NEW_DEVICE]: 'InitializeNewDeviceProcess',
  [TrustedDeviceAuthType.TWO_STEP_VERIFICATION]: 'InitializeTwoStepProcess',
} as const;

interface StepRules {
  /** The machine stands at its first screen already. */
  isStarted: boolean;
  /** Leads on from a state that means something else to this navigator; tells whether it has. */
  leadOn: (state: FlowState<typeof onboardingMachine>) => boolean;
}

/**
 * Turns each state of the onboarding machine into what the customer sees, while its navigator is in front. A screen that
 * shows already stays, with all that is typed there. Gives the screen to begin with, when the machine has started.
 */
export function useOnboardingSteps({ isStarted, leadOn }: StepRules) {
  const navigation = useAppNavigation();
  const [state, send, { goBack }] = useOnboardingActor();
  const [first] = useState(() => (isStarted ? screenOfStep[state.step] : undefined));
  const shown = useRef(first);
  const hasPage = useRef(false);

  const show = useStableFunction(() => {
    if (leadOn(state)) return;
    if (state.matches('TrustedDevicesProcess.TrustedDevicesGroup')) {
      return send(deviceStart[selectTrustedDeviceAuthType(store.getState())]);
    }

    const page = pageOfStep[state.step];
    const isClosed = hasPage.current;
    hasPage.current = Boolean(page) && !isClosed;
    if (page) return isClosed ? goBack() : navigation.push(...page);

    const target = screenOfStep[state.step];
    if (!target || target === shown.current) return;
    shown.current = target;
    navigation.replace(...target);
  });

  // eslint-disable-next-line react-hooks/exhaustive-deps -- each state is followed once, whenever it can be seen
  useFocusEffect(useCallback(() => show(), [show, state]));

  return first?.[0];
}
