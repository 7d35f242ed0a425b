import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { biometricsSetupGroup } from '@/features/sign-in';
import { useOnboardingActor } from '@/shell/machines';
import { headerNavigationOptions, registerScreens, useBackPress, type Routes } from '@/shell/navigation';
import { useReTheme } from '@/ui-kit';

import { trustedDevicesGroup } from '../devices/TrustedDevicesGroup';
import { useSecuritySteps } from './useSecuritySteps';

const SecurityStack = createNativeStackNavigator<Routes>();
const screens = [...biometricsSetupGroup, ...trustedDevicesGroup];

/** A step of the onboarding that the security settings have asked for: a PIN, biometrics, or another number for codes. */
export function SecurityNavigator() {
  const theme = useReTheme();
  const [state, , { goBack }] = useOnboardingActor();
  const first = useSecuritySteps();
  useBackPress(goBack);

  return (
    <SecurityStack.Navigator
      initialRouteName={first}
      screenOptions={headerNavigationOptions(theme, goBack, () => state.can('BACK'))}
    >
      {registerScreens(SecurityStack, screens)}
    </SecurityStack.Navigator>
  );
}
