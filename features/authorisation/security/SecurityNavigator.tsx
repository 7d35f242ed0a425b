import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { biometricsSetupGroup } from '@/features/sign-in';
import { useOnboardingActor } from '@/shell/machines';
import {
  headerNavigationOptions,
  registerScreens,
  useAppNavigation,
  useBackPress,
  type Routes,
} from '@/shell/navigation';
import { useOnboardingSteps } from '@/shell/onboarding';
import { useReTheme } from '@/ui-kit';

import { trustedDevicesGroup } from '../device-authorisation/TrustedDevicesGroup';

const SecurityStack = createNativeStackNavigator<Routes>();
const screens = [...biometricsSetupGroup, ...trustedDevicesGroup];

/** A step of the onboarding that the security settings have asked for: a PIN, biometrics, or another number for codes. */
export function SecurityNavigator() {
  const theme = useReTheme();
  const navigation = useAppNavigation();
  const [state, , { goBack, restart }] = useOnboardingActor();
  const first = useOnboardingSteps({
    isStarted: true,
    leadOn: (step) => {
      // Back from a PIN: here nobody offers to set one up.
      const isDropped = step.matches('BiometricsSetupGroup.BiometricsInfoView');
      const isOver = isDropped || step.matches('ExitProcess');
      if (isDropped) restart();
      if (isOver) navigation.goBack();
      return isOver;
    },
  });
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
