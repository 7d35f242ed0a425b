import { StackActions } from '@react-navigation/native';
import { useState } from 'react';

import { selectLoggedIn, useAppSelector } from '@/core/store';

import { useAppNavigation, type ScreenProps } from '../navigation/routes';
import { useLogout } from '../session/useLogout';
import { LoadFailed } from './LoadFailed';

declare module '../navigation/routes' {
  interface AppRoutes {
    DataLoadErrorView: { onPress?: () => void } | undefined;
  }
}

/** For data without which the app cannot go on. With no retry of its own it signs out and starts again. */
export function DataLoadErrorView({ route }: ScreenProps<'DataLoadErrorView'>) {
  const navigation = useAppNavigation();
  const loggedIn = useAppSelector(selectLoggedIn);
  const { waitForRestart } = useLogout();
  const [isWaiting, setWaiting] = useState(false);

  const startAgain = async () => {
    setWaiting(true);
    await waitForRestart();
    // The end of a session closes this screen by itself.
    if (!loggedIn) navigation.dispatch(StackActions.replace('SplashScreenView'));
  };
  return <LoadFailed isWaiting={isWaiting} onRetry={route.params?.onPress ?? (() => void startAgain())} />;
}
