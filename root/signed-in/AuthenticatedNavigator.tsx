import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RegulationsAcceptanceState } from '@/core/api';
import { selectShowRegisterResultView, useAppSelector } from '@/core/store';
import { authorisationScreens } from '@/features/authorisation';
import { careScreens } from '@/features/care';
import { dashboardScreens } from '@/features/dashboard';
import { esimScreens } from '@/features/esim';
import { historyScreens } from '@/features/history';
import { paymentsScreens } from '@/features/payments';
import { productsScreens } from '@/features/products';
import { useProfileScreens } from '@/features/profile';
import { registerAccountResultGroup } from '@/features/sign-in';
import {
  headerNavigationOptions,
  loadedScreen,
  registerScreens,
  type RouteName,
  type Routes,
} from '@/shell/navigation';
import { useRegulationDocuments } from '@/shell/regulations';
import { InactivityWatcher, useSessionInactivityTimeout } from '@/shell/session';
import { useReTheme } from '@/ui-kit';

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

const onboarding = loadedScreen('OnboardingGroup', OnboardingGroup, hidden, {
  skipAutomaticInitialization: false,
});

/** After the regulations the home screen is the next page; otherwise it takes the place of its own skeleton. */
const home = (hasRegulations: boolean) =>
  loadedScreen('AuthenticatedHomeView', AuthenticatedMenuNavigator, {
    ...hidden,
    animation: hasRegulations ? 'slide_from_right' : 'none',
  });

const screens = [
  ...dashboardScreens,
  ...careScreens,
  ...historyScreens,
  ...paymentsScreens,
  ...esimScreens,
  ...authorisationScreens,
  ...productsScreens,
  dataLoadError,
];

/** Everything after sign-in. */
export function AuthenticatedNavigator() {
  const theme = useReTheme();
  const { appTimeout, onUserActivityChanged } = useSessionInactivityTimeout();
  const showsRegistrationResult = useAppSelector(selectShowRegisterResultView);
  const { hasRegulations } = useRegulationDocuments(RegulationsAcceptanceState.NOT_ACCEPTED);
  const profileScreens = useProfileScreens();
  usePushRefresh();
  return (
    <InactivityWatcher timeout={appTimeout} onUserActivityChanged={onUserActivityChanged}>
      <AuthenticatedStack.Navigator screenOptions={headerNavigationOptions(theme)}>
        {registerScreens(AuthenticatedStack, [
          ...(showsRegistrationResult ? registerAccountResultGroup : []),
          onboarding,
          home(hasRegulations),
          ...screens,
          ...profileScreens,
        ])}
      </AuthenticatedStack.Navigator>
    </InactivityWatcher>
  );
}
