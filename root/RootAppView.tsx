import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { use, useEffect } from 'react';

import { loadTexts } from '@/core/i18n';
import {
  selectLoggedIn,
  selectLoginMode,
  switchCurrentLoginContext,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { deepLinksGroup, LoginNavigator, useLateReturn } from '@/features/sign-in';
import { setBackFallback } from '@/platform/backButton';
import {
  headerNavigationOptions,
  lateScreen,
  loadedScreen,
  registerScreens,
  releaseAll,
  type Routes,
  type ScreenProps,
} from '@/shell/navigation';
import { useDeviceId } from '@/shell/device';
import { AppMessagesContainer } from '@/shell/inbox';
import { APP_NAME } from '@/core/settings';
import { sharedGroup } from '@/shell/screens';
import { useReTheme } from '@/ui-kit';

import { splash, startGroup } from './start/StartGroup';
import { Toasts } from './Toasts';
import { screensOfLink, useAppLinks } from './useAppLinks';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AuthenticatedNavigator: undefined;
    LoginNavigator: undefined;
  }
}

const Stack = createNativeStackNavigator<Routes>();
const AuthenticatedNavigator = lateScreen<ScreenProps<'AuthenticatedNavigator'>>(() =>
  import('./signed-in/AuthenticatedNavigator').then((m) => m.AuthenticatedNavigator),
);
const signedIn = loadedScreen('AuthenticatedNavigator', AuthenticatedNavigator, { headerShown: false });
const signedOut = loadedScreen('LoginNavigator', LoginNavigator, { headerShown: false });
/** A browser would call a page without a title by its route's name. */
const documentTitle = { formatter: (options?: { title?: string }) => options?.title?.trim() || APP_NAME };

export interface RootAppViewProps {
  /** The link that opened the app. */
  link: Promise<string | null>;
}

/** The root of all screens. The signed-in flag decides which of the two areas exists. */
export function RootAppView({ link }: RootAppViewProps) {
  const navigation = useNavigationContainerRef<Routes>();
  const theme = useReTheme();
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector(selectLoggedIn);
  const loginMode = useAppSelector(selectLoginMode);
  const openingLink = use(link);
  useDeviceId();
  useAppLinks(navigation);

  useEffect(() => {
    dispatch(switchCurrentLoginContext(loginMode));
  }, [dispatch, loginMode]);
  useLateReturn();

  // The texts and both areas arrive while the start picture plays, the area that comes first before the other.
  useEffect(() => {
    loadTexts().then(
      () => console.info('Correctly created i18n configuration'),
      (error: unknown) => console.error('Failed to get t:', error),
    );
    const areas = [LoginNavigator, AuthenticatedNavigator];
    const [next, later] = loggedIn ? areas.reverse() : areas;
    void next?.preload().then(later?.preload);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once
  }, []);

  // Android may make the window anew while the process lives on: what held a screen of the old one must not hold the new one.
  useEffect(() => releaseAll, []);

  useEffect(() => {
    setBackFallback(() => {
      if (!navigation.canGoBack()) return false;
      navigation.goBack();
      return true;
    });
  }, [navigation]);

  return (
    <Toasts>
      <NavigationContainer
        ref={navigation}
        initialState={loggedIn ? undefined : screensOfLink(openingLink)}
        documentTitle={documentTitle}
        navigationInChildEnabled
      >
        <AppMessagesContainer>
          <Stack.Navigator screenOptions={headerNavigationOptions(theme)}>
            {registerScreens(Stack, [splash])}
            {/* A sign-in and a sign-out close whatever is open, and so lead through the gate again. */}
            <Stack.Group navigationKey={loggedIn ? 'signed in' : 'signed out'}>
              {registerScreens(Stack, [
                ...startGroup,
                loggedIn ? signedIn : signedOut,
                ...deepLinksGroup,
                ...sharedGroup,
              ])}
            </Stack.Group>
          </Stack.Navigator>
        </AppMessagesContainer>
      </NavigationContainer>
    </Toasts>
  );
}
