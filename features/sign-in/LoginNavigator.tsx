/*
 * Builds the stack from loginGroup and ties it to the login machine. The header options and
 * useBackPress get the same handler, which sends BACK to the machine instead of popping the stack
 * itself.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import { useLoginActor } from '@/shell/machines';
import { headerNavigationOptions, registerScreens, type Routes, useBackPress } from '@/shell/navigation';
import { useReTheme } from '@/ui-kit';

import { loginGroup } from './LoginGroup';
import { useLoginSteps } from './useLoginSteps';

const LoginStack = createNativeStackNavigator<Routes>();

/** Everything before sign-in. The login machine says which screen shows, and what "back" means. */
export function LoginNavigator() {
  const theme = useReTheme();
  const [state, send] = useLoginActor();
  const first = useLoginSteps();

  const goBack = useCallback(() => {
    // On SSOLoginView a back press sends nothing. The callback depends on state, so it checks the
    // current step.
    if (!state.matches('SSOLoginView')) send('BACK');
  }, [state, send]);

  useBackPress(goBack);

  return (
    <LoginStack.Navigator
      initialRouteName={first}
      screenOptions={headerNavigationOptions(theme, goBack, () => state.can('BACK'))}
    >
      {registerScreens(LoginStack, loginGroup)}
    </LoginStack.Navigator>
  );
}
