/** Restyle asks for all of React Native; in a browser it gets what it uses (metro.config.js). */
export { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
