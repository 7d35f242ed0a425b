import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

const rows = Array.from({ length: 100 }, (_, key) => key);
const styles = StyleSheet.create({
  page: { flex: 1 },
  press: { padding: 24 },
  // As high as a number on the dashboard.
  row: { height: 326, padding: 16 },
});

const drawRow = ({ item }: { item: number }) => (
  <View style={styles.row}>
    <Text>{`Wiersz ${item}`}</Text>
  </View>
);

/** The plainest app there is: a press swaps its two pages, of which the second is a list. */
export function PlainPages() {
  const [isSecond, setSecond] = useState(false);
  const name = isSecond ? 'Pierwsza' : 'Druga';
  return (
    <View key={name} role="main" style={styles.page}>
      <Pressable role="button" style={styles.press} onPress={() => setSecond(!isSecond)}>
        <Text>{name}</Text>
      </Pressable>
      {isSecond ? <FlatList data={rows} renderItem={drawRow} keyExtractor={String} /> : <Text>Strona</Text>}
    </View>
  );
}
