import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { dashboardGroup } from '@/features/dashboard';
import { headerNavigationOptions, registerScreens, screen, type Routes } from '@/shell/navigation';
import { DataLoadErrorView } from '@/shell/screens';
import { useReTheme } from '@/ui-kit';

import { OnboardingGroup } from './OnboardingGroup';
import { AuthenticatedMenuNavigator } from '../menu/AuthenticatedMenuNavigator';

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
  ...dashboardGroup,
  screen('DataLoadErrorView', DataLoadErrorView, {
    titleKey: 'DataLoadErrorView:Header',
    headerBackVisible: false,
  }),
];

/** Everything after sign-in. */
export function AuthenticatedNavigator() {
  return (
    <AuthenticatedStack.Navigator screenOptions={headerNavigationOptions(useReTheme())}>
      {registerScreens(AuthenticatedStack, screens)}
    </AuthenticatedStack.Navigator>
  );
}
