import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useTranslation } from '@/core/i18n';
import { MainView } from '@/features/dashboard';
import type { Routes } from '@/shell/navigation';
import { HomeIcon } from '@/ui-kit';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    MainFlow: undefined;
  }
}

const Tabs = createBottomTabNavigator<Routes>();

/** The main areas of the app. */
export function AuthenticatedMenuNavigator() {
  const { t } = useTranslation('bottomTabNavigator');
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }}>
      <Tabs.Screen
        name="MainFlow"
        component={MainView}
        options={{ title: t('Start'), tabBarIcon: ({ color }) => <HomeIcon colorValue={color} /> }}
      />
    </Tabs.Navigator>
  );
}
