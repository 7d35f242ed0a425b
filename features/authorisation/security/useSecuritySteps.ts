import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useOnboardingActor, type FlowPath, type FlowState, type onboardingMachine } from '@/shell/machines';
import { useAppNavigation, type RouteTarget } from '@/shell/navigation';

type Machine = typeof onboardingMachine;

const screens: [FlowPath<Machine>, RouteTarget][] = [
  ['BiometricsSetupGroup.PinSetupView', ['PinSetupView']],
  ['BiometricsSetupGroup.PinSetupConfirmView', ['PinSetupConfirmView']],
  ['BiometricsSetupGroup.BiometricsSetupView', ['BiometricsSetupView']],
  ['BiometricsSetupGroup.BiometricsResultView', ['BiometricsResultView']],
  ['TrustedDevicesProcess.TrustedDeviceTwoStepVerificationView', ['TrustedDeviceTwoStepVerificationView']],
  ['TrustedDevicesProcess.TrustedDeviceOtpView', ['TrustedDeviceOtpView']],
  ['TrustedDevicesProcess.TrustedDeviceResultView.Success', ['TrustedDeviceResultView', { success: true }]],
  ['TrustedDevicesProcess.TrustedDeviceResultView.Error', ['TrustedDeviceResultView', { success: false }]],
];
const screenOf = (state: FlowState<Machine>) => screens.find(([path]) => state.matches(path))?.[1];

/** Shows the screen of each state of the onboarding machine, and leaves when the step is over. Gives the first one. */
export function useSecuritySteps() {
  const navigation = useAppNavigation();
  const [state, send, { restart }] = useOnboardingActor();
  const [first] = useState(() => screenOf(state));
  const shown = useRef(first);

  const show = useCallback(() => {
    if (state.matches('ExitProcess')) return navigation.goBack();
    // Back from a PIN: here nobody offers to set one up.
    if (state.matches('BiometricsSetupGroup.BiometricsInfoView')) {
      restart();
      return navigation.goBack();
    }
    if (state.matches('TrustedDevicesProcess.TrustedDevicesGroup')) return send('InitializeTwoStepProcess');

    const target = screenOf(state);
    if (!target || target === shown.current) return;
    shown.current = target;
    navigation.replace(...target);
  }, [state, send, restart, navigation]);

  useFocusEffect(
    useCallback(() => {
      show();
    }, [show]),
  );
  return first?.[0];
}
