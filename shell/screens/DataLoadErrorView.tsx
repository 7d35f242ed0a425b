import { StackActions } from '@react-navigation/native';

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
  const { onLogout } = useLogout();
  const startAgain = () => {
    onLogout();
    navigation.dispatch(StackActions.replace('SplashScreenView'));
  };
  return <LoadFailed onRetry={route.params?.onPress ?? startAgain} />;
}
