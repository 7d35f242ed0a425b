/*
 * Gives the help area its own native stack on a phone and shows the bare help view on larger
 * devices. The stack holds the help view and the web pages of the help group.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { headerNavigationOptions, loadedScreen, registerScreens, type Routes } from '@/shell/navigation';
import { useDeviceDimensionsInfo, useReTheme } from '@/ui-kit';

import { helpGroup } from './HelpGroup';
import { HelpView } from './HelpView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    HelpView: undefined;
  }
}

const HelpBottomTabsNavigator = createNativeStackNavigator<Routes>();
/**
 * The help view has to stay first: a stack without an initial route name starts with its first
 * screen.
 */
const screens = [loadedScreen('HelpView', HelpView, { headerShown: false, titleKey: null }), ...helpGroup];

/** The help area. On a phone its pages open above the tabs, which stay in reach. */
export function HelpNavigator() {
  const { isPhone } = useDeviceDimensionsInfo();
  const theme = useReTheme();
  if (!isPhone) return <HelpView />;
  return (
    <HelpBottomTabsNavigator.Navigator screenOptions={headerNavigationOptions(theme)}>
      {registerScreens(HelpBottomTabsNavigator, screens)}
    </HelpBottomTabsNavigator.Navigator>
  );
}
