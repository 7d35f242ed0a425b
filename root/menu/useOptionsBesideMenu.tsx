import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useWindowDimensions } from 'react-native';

import { headerNavigationOptions } from '@/shell/navigation';
import { Box, drawerWidth, useDeviceDimensionsInfo, useReTheme } from '@/ui-kit';

/** What opens above the menu at the side covers it, but keeps its own column where the home screen has it. */
export function useOptionsBesideMenu() {
  const theme = useReTheme();
  const { isPhone } = useDeviceDimensionsInfo();
  const { width } = useWindowDimensions();
  const options = headerNavigationOptions(theme);
  if (isPhone) return options;

  const paddingLeft = drawerWidth(width);
  return {
    ...options,
    contentStyle: [options.contentStyle, { paddingLeft }],
    header: (props: NativeStackHeaderProps) => (
      <Box paddingLeft={paddingLeft} backgroundColor={theme.components.RootAppView.background}>
        {options.header?.(props)}
      </Box>
    ),
  };
}
