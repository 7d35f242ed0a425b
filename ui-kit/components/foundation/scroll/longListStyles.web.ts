import { StyleSheet, type ViewStyle } from 'react-native';

// A browser lays out all rows of a flexible box anew when one is added, but only the new one of a plain block.
const content = { display: 'block' } as unknown as ViewStyle;
// What stands below the rows would hold the browser's scroll position, and run away with it as rows are added.
const footer = { overflowAnchor: 'none' } as ViewStyle;

/**
 * For a list that fills its screen and grows as it scrolls. A height that does not follow from its content spares the
 * browser the layout of everything around it.
 */
export const longListStyles = StyleSheet.create({ list: { flex: 1 }, content, footer });
