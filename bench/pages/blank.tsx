import { registerRootComponent } from 'expo';
import { StyleSheet, Text, View } from 'react-native';

/** The smallest app that Expo makes: what everything else is measured beside. */
const Blank = () => (
  <View style={styles.middle}>
    <Text>Tarvik</Text>
  </View>
);

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

registerRootComponent(Blank);
