import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';

import { Box, colorValues, Row, TouchableOpacity, Typography, useReTheme } from '@/ui-kit';

import { areas } from './areas';

const HEIGHT = 70;

interface TabBarProps extends MaterialTopTabBarProps {
  /** Puts a dot beside the sign of the help area. */
  hasNewMail: boolean;
}

export function TabBar({ state, descriptors, navigation, hasNewMail }: TabBarProps) {
  const { bar, indicator } = useReTheme().components.BottomTabs;
  const open = (key: string, name: string) => () => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented) navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
  };

  return (
    <Box role="navigation">
      <Row
        accessibilityRole="tablist"
        height={HEIGHT}
        backgroundColor={bar.background}
        style={{ borderTopWidth: 2, borderTopColor: colorValues[bar.separator] }}
      >
        {state.routes.map((route, index) => {
          const isActive = state.index === index;
          const color = isActive ? bar.active : bar.inactive;
          const { options } = descriptors[route.key]!;
          const { Icon } = areas[index]!;
          return (
            <TouchableOpacity
              key={route.key}
              style={{ flex: 1 }}
              accessibilityRole="tab"
              accessibilityState={{ selected: isActive }}
              accessibilityLabel={options.tabBarAccessibilityLabel}
              onPress={open(route.key, route.name)}
            >
              <Box
                position="absolute"
                top={-2}
                width="100%"
                height={2}
                backgroundColor={isActive ? indicator : 'transparent'}
              />
              <Box flex={1} alignItems="center" justifyContent="center" paddingVertical={8}>
                <Icon
                  size={24}
                  fill={color}
                  notification={hasNewMail && route.name === 'HelpNavigator'}
                  notificationMarginLeft={25}
                />
                <Typography variant="bodySmall1" color={color} allowFontScaling={false}>
                  {options.title}
                </Typography>
              </Box>
            </TouchableOpacity>
          );
        })}
      </Row>
    </Box>
  );
}
