/*
 * Draws the row of tabs for a material top tab navigator and turns a press into a change of page.
 * Routes and areas are matched by place, so the navigator must register its screens in the order
 * of the areas list.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

import { Box, colorValues, Row, useReTheme, useStableFunction } from '@/ui-kit';

import { areas, type Area } from './areas';
import { Tab } from './Tab';

/**
 * Includes the upper border of 2, which leaves 68 for the tabs.
 */
const HEIGHT = 70;

interface TabBarProps extends MaterialTopTabBarProps {
  /** Puts a dot beside the sign of the help area. */
  hasNewMail: boolean;
  /** A finger has come down on a tab: its press is likely to follow. */
  onTouch: (area: Area) => void;
}

export function TabBar({ state, descriptors, navigation, jumpTo, hasNewMail, onTouch }: TabBarProps) {
  const { bar } = useReTheme().components.BottomTabs;
  // The tabPress event goes out first, for the active tab too, so that a screen can react to it or
  // prevent the jump.
  const open = useStableFunction((area: Area) => {
    // The area at place 2 opens the route at place 2.
    const { key } = state.routes[areas.indexOf(area)]!;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented) jumpTo(key);
  });

  return (
    <Box role="navigation">
      <Row
        accessibilityRole="tablist"
        height={HEIGHT}
        backgroundColor={bar.background}
        style={{ borderTopWidth: 2, borderTopColor: colorValues[bar.separator] }}
      >
        {state.routes.map(({ key, name }, index) => (
          <Tab
            key={key}
            area={areas[index]!}
            title={descriptors[key]!.options.title}
            accessibilityLabel={descriptors[key]!.options.tabBarAccessibilityLabel}
            isActive={state.index === index}
            hasDot={hasNewMail && name === 'HelpNavigator'}
            onTouch={onTouch}
            onOpen={open}
          />
        ))}
      </Row>
    </Box>
  );
}
