import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Size } from './view';

/** Fills its place, and draws what has to know how large that is. */
export function Sized({ children }: { children: (size: Size) => ReactNode }) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent: { layout } }) => layout.width && layout.height && setSize(layout)}
    >
      {size && children(size)}
    </View>
  );
}
