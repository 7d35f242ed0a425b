import { useFocusEffect } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import { onBackPress } from '@/platform/backButton';
import { useLoginActor } from '@/shell/machines';
import { headerNavigationOptions, registerScreens, useAppNavigation, type Routes } from '@/shell/navigation';
import { useDeviceId } from '@/shell/push';
import { useReTheme } from '@/ui-kit';

import { screenOfState } from './loginScreens';
import { loginGroup } from './LoginGroup';

const LoginStack = createNativeStackNavigator<Routes>();

/** Everything before sign-in. The login machine says which screen shows, and what "back" means. */
export function LoginNavigator() {
  useDeviceId();
  const navigation = useAppNavigation();
  const theme = useReTheme();
  const [state, send] = useLoginActor();

  const goBack = useCallback(() => {
    if (!state.matches('SSOLoginView')) send('BACK');
  }, [state, send]);

  useFocusEffect(
    useCallback(
      () =>
        onBackPress(() => {
          goBack();
          return true;
        }),
      [goBack],
    ),
  );

  useFocusEffect(
    useCallback(() => {
      if (JSON.stringify(state.history?.value) === JSON.stringify(state.value)) return;
      const target = screenOfState(state);
      if (target) navigation.replace(...target);
    }, [state, navigation]),
  );

  return (
    <LoginStack.Navigator screenOptions={headerNavigationOptions(theme, goBack, () => state.can('BACK'))}>
      {registerScreens(LoginStack, loginGroup)}
    </LoginStack.Navigator>
  );
}
