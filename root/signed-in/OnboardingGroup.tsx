import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { trustedDevicesGroup } from '@/features/authorisation';
import { notificationGroup } from '@/features/care';
import { biometricsSetupGroup } from '@/features/sign-in';
import { useOnboardingActor } from '@/shell/machines';
import {
  headerNavigationOptions,
  registerScreens,
  type Routes,
  type ScreenProps,
  useBackPress,
} from '@/shell/navigation';
import { useNotificationSetup } from '@/shell/push';
import { useReTheme } from '@/ui-kit';

import { laterOnboardingScreens } from './laterOnboardingScreens';
import { regulationsGroup } from './regulations/regulationsGroup';
import { useSetupConditions } from './regulations/useSetupConditions';
import { useOnboardingSteps } from './useOnboardingSteps';

const OnboardingStack = createNativeStackNavigator<Routes>();

const screens = [
  ...regulationsGroup,
  ...biometricsSetupGroup,
  ...laterOnboardingScreens,
  ...trustedDevicesGroup,
  ...notificationGroup,
];

/** The steps between sign-in and the home screen, or a single one that the app has asked for. */
export function OnboardingGroup({ route }: ScreenProps<'OnboardingGroup'>) {
  const { skipAutomaticInitialization } = route.params;
  const theme = useReTheme();
  const [state, , { restart, goBack }] = useOnboardingActor();

  // Before the first event of anything below: an effect would come too late.
  useState(() => {
    if (!skipAutomaticInitialization) restart();
  });
  useNotificationSetup();
  useSetupConditions(skipAutomaticInitialization);
  useOnboardingSteps(skipAutomaticInitialization);

  useBackPress(goBack);

  return (
    <OnboardingStack.Navigator
      screenOptions={headerNavigationOptions(theme, goBack, () => state.can('BACK'))}
    >
      {registerScreens(OnboardingStack, screens)}
    </OnboardingStack.Navigator>
  );
}
