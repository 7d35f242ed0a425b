import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';

/** No line ends in the first letter of "e-mail". A sign that joins them would hide the word from a search in the page. */
export const wholeWords = (text: string): ReactNode =>
  text.split(/((?<![^\s(])[^\s(]-\S+)/).map((part, index) =>
    index % 2 === 0 ? (
      part
    ) : (
      <Text key={index} style={styles.whole}>
        {part}
      </Text>
    ),
  );

const styles = StyleSheet.create({ whole: { whiteSpace: 'nowrap' } as TextStyle });
