import { useMemo } from 'react';
import { Path, Svg } from 'react-native-svg';
import { toQR } from 'toqr';

import { Center, colorValues } from '@/ui-kit';

/** A seventh of the drawing may be unreadable. The library names no levels that can be imported. */
const LEVEL_M = 0;
const SIDE = 234;

function draw(text: string) {
  const cells = toQR(text, LEVEL_M);
  const side = Math.sqrt(cells.length);
  const dark = [...cells.keys()].filter((at) => cells[at]);
  return { side, d: dark.map((at) => `M${at % side} ${Math.floor(at / side)}h1v1h-1z`).join('') };
}

interface QrCodeProps {
  text: string;
  accessibilityLabel: string;
}

/** A text for another device's camera. It needs the white around it also where the screen is dark. */
export function QrCode({ text, accessibilityLabel }: QrCodeProps) {
  const { side, d } = useMemo(() => draw(text), [text]);
  return (
    <Center
      alignSelf="center"
      padding={24}
      borderRadius={8}
      backgroundColor="white"
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
    >
      <Svg width={SIDE} height={SIDE} viewBox={`0 0 ${side} ${side}`}>
        <Path d={d} fill={colorValues.backgroundBlack} />
      </Svg>
    </Center>
  );
}
