/*
 * Runs the onboarding machine as a nested stack: the state of the machine decides the screen, and
 * back actions are sent to the machine instead of popping the stack directly. On the full run the
 * machine is restarted, useSetupConditions loads the steps, and the machine is then told to
 * initialize. When a single step was asked for, the machine keeps the state it already has.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { setUserContext, useAppDispatch } from '@/core/store';
import { useNotificationSetup } from '@/shell/inbox';
import { useOnboardingActor } from '@/shell/machines';
import {
  headerNavigationOptions,
  registerScreens,
  type Routes,
  type ScreenProps,
  useAppNavigation,
  useBackPress,
} from '@/shell/navigation';
import { useOnboardingSteps } from '@/shell/onboarding';
import { useLogout } from '@/shell/session';
import { useReTheme } from '@/ui-kit';
import { ssoAuthorizationGroup, trustedDevicesGroup } from '@/features/authorisation';
import { notificationGroup } from '@/features/care';
import { biometricsSetupGroup, zorvoCodeScreen } from '@/features/sign-in';

import { regulationsGroup } from './regulations/RegulationsGroup';
import { useSetupConditions } from './regulations/useSetupConditions';

const OnboardingStack = createNativeStackNavigator<Routes>();

const screens = [
  ...regulationsGroup,
  ...biometricsSetupGroup,
  zorvoCodeScreen,
  ...trustedDevicesGroup,
  ...notificationGroup,
];

/** The steps between sign-in and the home screen, or a single one that the app has asked for. */
export function OnboardingGroup({ route }: ScreenProps<'OnboardingGroup'>) {
  const { skipAutomaticInitialization } = route.params;
  const theme = useReTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [state, send, { restart, goBack }] = useOnboardingActor();
  const { onLogout } = useLogout();

  // Before the first event of anything below: an effect would come too late.
  useState(() => {
    // A state initializer runs during the first render, so the restart precedes the effects of the
    // hooks below. A step that was asked for must not be reset, hence the condition.
    if (!skipAutomaticInitialization) restart();
  });
  useNotificationSetup();
  useSetupConditions(skipAutomaticInitialization);
  const first = useOnboardingSteps({
    isStarted: skipAutomaticInitialization,
    // Handles the states that lead somewhere other than a screen, and reports whether the given
    // state was one of them.
    leadOn: (step) => {
      const isReady = step.matches('SetupConditionsLoaded') && !skipAutomaticInitialization;
      // useSetupConditions loads exitProcessOnSuccess as false, so the full run does not leave by
      // this way.
      const isOver = step.matches('ExitProcess') && step.context.exitProcessOnSuccess;
      const isLeft = step.matches('SessionEnd');
      if (isReady) send('Initialize');
      if (isLeft) onLogout();
      if (isOver) {
        dispatch(setUserContext({}));
        navigation.goBack();
      }
      return isReady || isOver || isLeft;
    },
  });

  // The system back press and the header button share goBack, so both move the machine in the same
  // manner.
  useBackPress(goBack);

  return (
    <OnboardingStack.Navigator
      initialRouteName={first}
      screenOptions={headerNavigationOptions(theme, goBack, () => state.can('BACK'))}
    >
      {registerScreens(OnboardingStack, [
        ...screens,
        ...ssoAuthorizationGroup(state.context.authorizationServiceType),
      ])}
    </OnboardingStack.Navigator>
  );
}
