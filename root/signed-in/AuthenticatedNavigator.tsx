/*
 * Builds the native stack that holds the app after sign-in and keeps the session-wide watchers
 * running beside it. Fixed screen groups are gathered once at module level, while the registration
 * result, the home animation and the profile group depend on hooks and are put together on each
 * render. Onboarding comes before home in the list, so it is where the customer begins unless a
 * registration result is to be shown.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RegulationsAcceptanceState } from '@/core/api';
import { selectShowRegisterResultView, useAppSelector } from '@/core/store';
import { securityGroup } from '@/features/authorisation';
import { careGroup } from '@/features/care';
import { dashboardGroup } from '@/features/dashboard';
import { esimGroup } from '@/features/esim';
import { historyGroup } from '@/features/history';
import { paymentsGroup } from '@/features/payments';
import { productsGroup } from '@/features/products';
import { useProfileGroup } from '@/features/profile';
import { registerAccountResultGroup } from '@/features/sign-in';
import { loadedScreen, registerScreens, type RouteName, type Routes } from '@/shell/navigation';
import { useRegulationDocuments } from '@/shell/regulations';
import { useInactivityWatcher, useSessionInactivityTimeout } from '@/shell/session';
import { unknownOutcome } from '@/shell/screens';

import { AuthenticatedMenuNavigator } from '../menu/AuthenticatedMenuNavigator';
import { useOptionsBesideMenu } from '../menu/useOptionsBesideMenu';
import { dataLoadError } from '../start/StartGroup';
import { OnboardingGroup } from './OnboardingGroup';
import { usePushRefresh } from './usePushRefresh';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    OnboardingGroup: { skipAutomaticInitialization: boolean };
    /**
     * The parameters may be left out, as the onboarding table does when it opens the home screen;
     * screen and params can name a page inside it.
     */
    AuthenticatedHomeView: { screen?: RouteName; params?: object } | undefined;
  }
}

const AuthenticatedStack = createNativeStackNavigator<Routes>();
const hidden = { headerShown: false };

/**
 * OnboardingGroup reads its route parameters without a check, so a starting value has to be given
 * here. False means the full run after sign-in.
 */
const onboarding = loadedScreen('OnboardingGroup', OnboardingGroup, hidden, {
  skipAutomaticInitialization: false,
});

/** After the regulations the home screen is the next page; otherwise it takes the place of its own skeleton. */
const home = (hasRegulations: boolean) =>
  loadedScreen('AuthenticatedHomeView', AuthenticatedMenuNavigator, {
    ...hidden,
    animation: hasRegulations ? 'slide_from_right' : 'none',
    contentStyle: {},
  });

const screens = [
  ...dashboardGroup,
  ...careGroup,
  ...historyGroup,
  ...paymentsGroup,
  ...esimGroup,
  ...securityGroup,
  ...productsGroup,
  dataLoadError,
  unknownOutcome,
];

/** Everything after sign-in. */
export function AuthenticatedNavigator() {
  // The timeout and the activity callback belong together and go straight to the watcher, which
  // lives as long as this navigator is mounted.
  const { appTimeout, onUserActivityChanged } = useSessionInactivityTimeout();
  useInactivityWatcher(appTimeout, onUserActivityChanged);
  const showsRegistrationResult = useAppSelector(selectShowRegisterResultView);
  // True makes home slide in from the right; false shows it without animation.
  const { hasRegulations } = useRegulationDocuments(RegulationsAcceptanceState.NOT_ACCEPTED);
  const profileGroup = useProfileGroup();
  usePushRefresh();
  // The order matters: with no initial route named, React Navigation starts with the first screen
  // registered. Options of a single screen replace the shared ones key by key, so the empty
  // contentStyle of home drops the left padding that the others get beside the menu.
  return (
    <AuthenticatedStack.Navigator screenOptions={useOptionsBesideMenu()}>
      {registerScreens(AuthenticatedStack, [
        ...(showsRegistrationResult ? registerAccountResultGroup : []),
        onboarding,
        home(hasRegulations),
        ...screens,
        ...profileGroup,
      ])}
    </AuthenticatedStack.Navigator>
  );
}
