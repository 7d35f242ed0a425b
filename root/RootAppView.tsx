import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import Toast from 'react-native-toast-message';

import {
  selectLoggedIn,
  selectLoginMode,
  switchCurrentLoginContext,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { LoginNavigator } from '@/features/sign-in';
import { setBackFallback } from '@/platform/backButton';
import { headerNavigationOptions, registerScreens, screen, type Routes } from '@/shell/navigation';
import { useDeviceId } from '@/shell/push';
import { sharedScreens } from '@/shell/screens';
import { toastConfig, useReTheme } from '@/ui-kit';

import { AuthenticatedNavigator } from './signed-in/AuthenticatedNavigator';
import { startScreens } from './start/startScreens';
import { useRestartOnSignIn } from './useRestartOnSignIn';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    AuthenticatedNavigator: undefined;
    LoginNavigator: undefined;
  }
}

const Stack = createNativeStackNavigator<Routes>();
const signedIn = screen('AuthenticatedNavigator', AuthenticatedNavigator, { headerShown: false });
const signedOut = screen('LoginNavigator', LoginNavigator, { headerShown: false });

/** The root of all screens. The signed-in flag decides which of the two areas exists. */
export function RootAppView() {
  const navigation = useNavigationContainerRef<Routes>();
  const theme = useReTheme();
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector(selectLoggedIn);
  const loginMode = useAppSelector(selectLoginMode);
  useDeviceId();
  useRestartOnSignIn(navigation, loggedIn);

  useEffect(() => {
    dispatch(switchCurrentLoginContext(loginMode));
  }, [dispatch, loginMode]);

  useEffect(() => {
    setBackFallback(() => {
      if (!navigation.canGoBack()) return false;
      navigation.goBack();
      return true;
    });
  }, [navigation]);

  return (
    <>
      <NavigationContainer ref={navigation} navigationInChildEnabled>
        <Stack.Navigator screenOptions={headerNavigationOptions(theme)}>
          {registerScreens(Stack, [...startScreens, loggedIn ? signedIn : signedOut, ...sharedScreens])}
        </Stack.Navigator>
      </NavigationContainer>
      <Toast config={toastConfig} />
    </>
  );
}
