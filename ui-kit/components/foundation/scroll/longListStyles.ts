import { StyleSheet, type ViewStyle } from 'react-native';

const content: ViewStyle = {};
const footer: ViewStyle = {};

/** For a list that fills its screen and grows as it scrolls. */
export const longListStyles = StyleSheet.create({ list: { flex: 1 }, content, footer });
