/*
 * Shows the main areas beside a menu that stays open. Menu entries and screens are both made from
 * the areas list in the same order, which is why the navigator's state index can be compared with
 * a place in that list. A press navigates by route name; the new state then draws Menu again with
 * another entry marked.
 */
import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n';
import { ScreenErrorBoundary, type Routes } from '@/shell/navigation';
import {
  Box,
  colorValues,
  drawerWidth,
  LogoHorizontalIcon,
  Row,
  TouchableOpacity,
  Typography,
  useReTheme,
} from '@/ui-kit';

import { areas } from './areas';
import { useFirstArea } from './useFirstArea';

const Drawer = createDrawerNavigator<Routes>();

function Menu({ state, navigation }: DrawerContentComponentProps) {
  const { t } = useTranslation('bottomTabNavigator');
  const { bar } = useReTheme().components.BottomTabs;
  // The navigator's header is off, so the menu itself has to keep its logo clear of the status
  // bar.
  const { top } = useSafeAreaInsets();
  return (
    <Box role="navigation" flex={1} backgroundColor={bar.background} style={{ paddingTop: top }}>
      <Box marginTop={24} marginBottom={8} marginLeft={16}>
        <LogoHorizontalIcon width={141} height={41} />
      </Box>
      <Box accessibilityRole="tablist">
        {areas.map(({ name, label, Icon }, index) => {
          // With state.index 2, the third entry is the active one.
          const isActive = state.index === index;
          const color = isActive ? bar.active : bar.inactive;
          // The border is there on inactive entries too, only transparent, so that a label does
          // not shift when its entry is chosen. Its 4 and the padding of 12 put the icon 16 from
          // the edge, in line with the logo.
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="tab"
              accessibilityState={{ selected: isActive }}
              onPress={() => navigation.navigate(name)}
            >
              <Row
                minHeight={48}
                alignItems="center"
                paddingLeft={12}
                paddingRight={16}
                gap={8}
                borderLeftWidth={4}
                borderColor={isActive ? bar.active : 'transparent'}
              >
                <Icon size={24} fill={color} />
                <Typography variant={isActive ? 'bodySmall2' : 'bodySmall1'} color={color} flexShrink={1}>
                  {t(label)}
                </Typography>
              </Row>
            </TouchableOpacity>
          );
        })}
      </Box>
    </Box>
  );
}

/** The areas in a menu that always stands at the side. */
export function DrawerNavigator() {
  const { background } = useReTheme().components.BottomTabs.bar;
  // Follows the window, so a resize or a rotation works out the drawer's width anew.
  const { width } = useWindowDimensions();
  // Decides where the navigator starts; a later change does not move the customer to another area.
  const firstArea = useFirstArea();
  // The drawer's style takes real colours, hence the lookup in colorValues. Border and background
  // share one colour, which leaves no visible edge.
  return (
    <Drawer.Navigator
      initialRouteName={firstArea}
      drawerContent={Menu}
      screenOptions={{
        headerShown: false,
        drawerType: 'permanent',
        swipeEnabled: false,
        drawerStyle: {
          width: drawerWidth(width),
          backgroundColor: colorValues[background],
          borderColor: colorValues[background],
        },
      }}
    >
      {areas.map(({ name, component }) => (
        <Drawer.Screen key={name} name={name} component={component} layout={ScreenErrorBoundary} />
      ))}
    </Drawer.Navigator>
  );
}
