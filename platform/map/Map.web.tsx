import { useState } from 'react';
import { View } from 'react-native';

import { Drawing } from './Drawing';
import type { MapProps } from './types';
import type { Size } from './view';

/** A drawing of the country in place of a map service: it can be pushed and magnified, and needs no network. */
export function Map(props: MapProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent: { layout } }) => layout.width && layout.height && setSize(layout)}
    >
      {size && <Drawing {...props} size={size} />}
    </View>
  );
}
