import { View } from 'react-native';

const SMALLEST = 44;

/** Widens the touch area of a small pressable around it, without moving its neighbours. */
export function TouchArea({ size }: { size: number }) {
  const edge = Math.min(0, (size - SMALLEST) / 2);
  return <View style={{ position: 'absolute', top: edge, right: edge, bottom: edge, left: edge }} />;
}
