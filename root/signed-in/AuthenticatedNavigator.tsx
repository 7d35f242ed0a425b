import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { mainGroup, msisdnDetailsGroup } from '@/features/dashboard';
import {
  headerNavigationOptions,
  registerScreens,
  screen,
  type RouteName,
  type Routes,
} from '@/shell/navigation';
import { useReTheme } from '@/ui-kit';

import { laterScreens } from '../laterScreens';
import { AuthenticatedMenuNavigator } from '../menu/AuthenticatedMenuNavigator';
import { dataLoadError } from '../start/startScreens';
import { OnboardingGroup } from './OnboardingGroup';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    OnboardingGroup: { skipAutomaticInitialization: boolean };
    AuthenticatedHomeView: { screen?: RouteName; params?: object } | undefined;
  }
}

const AuthenticatedStack = createNativeStackNavigator<Routes>();
const hidden = { headerShown: false };

const screens = [
  screen('OnboardingGroup', OnboardingGroup, hidden, { skipAutomaticInitialization: false }),
  screen('AuthenticatedHomeView', AuthenticatedMenuNavigator, { ...hidden, animation: 'none' }),
  ...mainGroup,
  ...msisdnDetailsGroup,
  ...laterScreens,
  dataLoadError,
];

/** Everything after sign-in. */
export function AuthenticatedNavigator() {
  const theme = useReTheme();
  return (
    <AuthenticatedStack.Navigator screenOptions={headerNavigationOptions(theme)}>
      {registerScreens(AuthenticatedStack, screens)}
    </AuthenticatedStack.Navigator>
  );
}
