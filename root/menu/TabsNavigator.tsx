/*
 * Draws the main areas as swipeable tabs above a bar at the bottom and loads their pages ahead of
 * need. A touch in the bar or the start of a swipe marks areas as approached, and TabPage receives
 * that mark together with the preload of the area's component. The first tab comes from
 * useFirstArea, and the mail flag feeds both the bar and the spoken label of the help tab.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { startTransition, useCallback, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import type { Routes } from '@/shell/navigation';
import { Box, colorValues, useReTheme } from '@/ui-kit';

import { areas, type Area } from './areas';
import { TabBar } from './TabBar';
import { TabPage } from './TabPage';
import { useFirstArea } from './useFirstArea';
import { useHasNewMail } from './useHasNewMail';

const Tabs = createMaterialTopTabNavigator<Routes>();

/** The areas as a row of tabs at the bottom; a press shows one at once, a swipe slides to the next. */
export function TabsNavigator() {
  const { t } = useTranslation('bottomTabNavigator');
  const { isScreenReaderEnabled } = useScreenReader();
  const { background } = useReTheme().components.BottomTabs.bar;
  const { bottom } = useSafeAreaInsets();
  const hasNewMail = useHasNewMail();
  const firstArea = useFirstArea();
  // Areas are added here and not taken out again, so an approached page stays approached. The list
  // may also hold undefined, which a swipe at either end of the row puts in and which matches no
  // area.
  const [approached, setApproached] = useState<(Area | undefined)[]>([]);
  // Giving back the same array for a known area lets React skip the render. The updater form reads
  // the current list, so the callback needs no dependencies and keeps its identity.
  const approach = useCallback(
    (area?: Area) => setApproached((all) => (all.includes(area) ? all : [...all, area])),
    [],
  );
  // The pressed tab is drawn first.
  const onTouch = useCallback((area: Area) => startTransition(() => approach(area)), [approach]);

  // For index 1 of the five areas the counter gets element 2 and all 5. The spoken label joins
  // title, counter and mail notice with full stops. Swiping is off in the help area, and
  // everywhere while a screen reader runs.
  const options = ({ name, label }: Area, index: number): MaterialTopTabNavigationOptions => ({
    title: t(label),
    tabBarAccessibilityLabel: [
      t(label),
      t('Counter', { element: index + 1, all: areas.length }),
      name === 'HelpNavigator' && hasNewMail ? t('NewMail') : '',
    ].join('. '),
    swipeEnabled: !isScreenReaderEnabled && name !== 'HelpNavigator',
  });

  // At index 0 a swipe approaches areas[-1], which is undefined, and areas[1].
  return (
    <Box flex={1} backgroundColor={background} style={{ paddingBottom: bottom }}>
      <Tabs.Navigator
        initialRouteName={firstArea}
        tabBarPosition="bottom"
        tabBar={(props) => <TabBar {...props} hasNewMail={hasNewMail} onTouch={onTouch} />}
        screenOptions={{ animationEnabled: false, sceneStyle: { backgroundColor: colorValues[background] } }}
      >
        {areas.map((area, index) => (
          <Tabs.Screen
            key={area.name}
            name={area.name}
            component={area.component}
            layout={({ children }) => (
              <TabPage preload={area.component.preload} isApproached={approached.includes(area)}>
                {children}
              </TabPage>
            )}
            listeners={{ swipeStart: () => [areas[index - 1], areas[index + 1]].forEach(approach) }}
            options={options(area, index)}
          />
        ))}
      </Tabs.Navigator>
    </Box>
  );
}
