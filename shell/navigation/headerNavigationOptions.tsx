import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { colorValues, type ReTheme } from '@/ui-kit';

import { AppHeader } from './AppHeader';

/** Screen options of every stack. A flow's stack hands in its machine's way back, so the arrow follows the machine. */
export const headerNavigationOptions = (
  theme: ReTheme,
  goBackHandler?: () => void,
  canGoBack?: () => boolean,
): NativeStackNavigationOptions => ({
  header: (props) => <AppHeader {...props} goBackHandler={goBackHandler} canGoBack={canGoBack} />,
  contentStyle: { backgroundColor: colorValues[theme.components.RootAppView.background] },
  animation: 'slide_from_right',
});
