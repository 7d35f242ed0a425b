import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { selectShowRegisterResultView, useAppSelector } from '@/core/store';
import { securityGroup } from '@/features/authorisation';
import { customerServiceInboxGroup } from '@/features/care';
import { mainGroup, msisdnDetailsGroup } from '@/features/dashboard';
import { paymentsGroup } from '@/features/payments';
import { registerAccountResultGroup } from '@/features/sign-in';
import {
  headerNavigationOptions,
  registerScreens,
  screen,
  type RouteName,
  type Routes,
} from '@/shell/navigation';
import { InactivityWatcher, useSessionInactivityTimeout } from '@/shell/session';
import { useReTheme } from '@/ui-kit';

import { laterScreens } from '../laterScreens';
import { AuthenticatedMenuNavigator } from '../menu/AuthenticatedMenuNavigator';
import { dataLoadError } from '../start/startScreens';
import { OnboardingGroup } from './OnboardingGroup';
import { usePushRefresh } from './usePushRefresh';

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
  ...customerServiceInboxGroup,
  ...msisdnDetailsGroup,
  ...paymentsGroup,
  ...securityGroup,
  ...laterScreens,
  dataLoadError,
];

/** Everything after sign-in. */
export function AuthenticatedNavigator() {
  const theme = useReTheme();
  const { appTimeout, onUserActivityChanged } = useSessionInactivityTimeout();
  const showsRegistrationResult = useAppSelector(selectShowRegisterResultView);
  usePushRefresh();
  return (
    <InactivityWatcher timeout={appTimeout} onUserActivityChanged={onUserActivityChanged}>
      <AuthenticatedStack.Navigator screenOptions={headerNavigationOptions(theme)}>
        {registerScreens(AuthenticatedStack, [
          ...(showsRegistrationResult ? registerAccountResultGroup : []),
          ...screens,
        ])}
      </AuthenticatedStack.Navigator>
    </InactivityWatcher>
  );
}
