import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useMemo, useRef, type ReactElement } from 'react';
import type { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n';
import { setInert, useScreenReader } from '@/platform/accessibility';
import type { Routes } from '@/shell/navigation';
import { ScreenSkeleton } from '@/shell/screens';
import { Box, colorValues, useReTheme } from '@/ui-kit';

import { areas, type Area } from './areas';
import { TabBar } from './TabBar';
import { useHasNewMail } from './useHasNewMail';

const Tabs = createMaterialTopTabNavigator<Routes>();

/**
 * All opened areas stand side by side; the keyboard reaches the one in sight. The press that opens one is answered by a
 * skeleton at once: drawing the area itself takes longer.
 */
function AreaLayout({ children }: { children: ReactElement }) {
  const scene = useRef<View>(null);
  const isFocused = useIsFocused();
  const isAnswered = useDeferredValue(true, false);
  useEffect(() => setInert(scene, !isFocused), [isFocused]);
  // The bar of tabs keeps clear of the lower edge, so that pages above it need not.
  const insets = useSafeAreaInsets();
  const insetsAboveTabs = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <Box ref={scene} flex={1}>
      <SafeAreaInsetsContext value={insetsAboveTabs}>
        {isAnswered ? children : <ScreenSkeleton />}
      </SafeAreaInsetsContext>
    </Box>
  );
}

/** The areas as a row of tabs at the bottom; a swipe leads to the next one. */
export function TabsNavigator() {
  const { t } = useTranslation('bottomTabNavigator');
  const { isScreenReaderEnabled } = useScreenReader();
  const { background } = useReTheme().components.BottomTabs.bar;
  const { bottom } = useSafeAreaInsets();
  const hasNewMail = useHasNewMail();

  const options = ({ name, label }: Area, index: number): MaterialTopTabNavigationOptions => ({
    title: t(label),
    tabBarAccessibilityLabel: [
      t(label),
      t('Counter', { element: index + 1, all: areas.length }),
      name === 'HelpNavigator' && hasNewMail ? t('NewMail') : '',
    ].join('. '),
    swipeEnabled: !isScreenReaderEnabled && name !== 'HelpNavigator',
  });

  return (
    <Box flex={1} backgroundColor={background} style={{ paddingBottom: bottom }}>
      <Tabs.Navigator
        tabBarPosition="bottom"
        tabBar={(props) => <TabBar {...props} hasNewMail={hasNewMail} />}
        screenLayout={({ children }) => <AreaLayout>{children}</AreaLayout>}
        screenOptions={{ lazy: true, sceneStyle: { backgroundColor: colorValues[background] } }}
      >
        {areas.map((area, index) => (
          <Tabs.Screen
            key={area.name}
            name={area.name}
            component={area.component}
            options={options(area, index)}
          />
        ))}
      </Tabs.Navigator>
    </Box>
  );
}
