import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { ssoAuthorizationGroup, trustedDevicesGroup } from '@/features/authorisation';
import { notificationGroup } from '@/features/care';
import { biometricsSetupGroup, zorvoCodeScreen } from '@/features/sign-in';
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

import { regulationsGroup } from './regulations/regulationsGroup';
import { useSetupConditions } from './regulations/useSetupConditions';
import { useOnboardingSteps } from './useOnboardingSteps';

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
  const [state, , { restart, goBack }] = useOnboardingActor();

  // Before the first event of anything below: an effect would come too late.
  useState(() => {
    if (!skipAutomaticInitialization) restart();
  });
  useNotificationSetup();
  useSetupConditions(skipAutomaticInitialization);
  const first = useOnboardingSteps(skipAutomaticInitialization);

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
