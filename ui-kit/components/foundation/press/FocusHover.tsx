import { StyleSheet, View } from 'react-native';

import { colorValues, useAppTheme } from '../../../theme';

/** The ring around the control that a keyboard acts on. */
export function FocusHover() {
  const { isDark } = useAppTheme();
  return <View style={[styles.ring, { borderColor: colorValues[isDark ? 'blueTwo' : 'blueOne'] }]} />;
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: -8,
    right: -8,
    bottom: -8,
    left: -8,
    borderWidth: 2,
    borderRadius: 22,
    pointerEvents: 'none',
  },
});
