import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { selectLoggedIn, useAppSelector } from '@/core/store';
import { LoginNavigator } from '@/features/sign-in';
import { headerNavigationOptions, registerScreens, screen, type Routes } from '@/shell/navigation';
import { DataLoadErrorView } from '@/shell/screens';
import { useReTheme } from '@/ui-kit';

import { SplashScreenView } from './start/SplashScreenView';
import { AuthenticatedNavigator } from './signed-in/AuthenticatedNavigator';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    SplashScreenView: undefined;
    AuthenticatedNavigator: undefined;
    LoginNavigator: undefined;
  }
}

const Stack = createNativeStackNavigator<Routes>();
const hidden = { headerShown: false };
const start = [
  screen('SplashScreenView', SplashScreenView, hidden),
  screen('DataLoadErrorView', DataLoadErrorView, {
    titleKey: 'DataLoadErrorView:Header',
    headerBackVisible: false,
  }),
];
const signedIn = [screen('AuthenticatedNavigator', AuthenticatedNavigator, hidden)];
const signedOut = [screen('LoginNavigator', LoginNavigator, hidden)];

/** The root of all screens. The signed-in flag decides which of the two areas exists. */
export function RootAppView() {
  const loggedIn = useAppSelector(selectLoggedIn);
  const theme = useReTheme();
  return (
    <NavigationContainer navigationInChildEnabled>
      <Stack.Navigator screenOptions={headerNavigationOptions(theme)}>
        {registerScreens(Stack, [...start, ...(loggedIn ? signedIn : signedOut)])}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
