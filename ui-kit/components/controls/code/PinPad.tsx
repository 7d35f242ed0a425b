/*
 * Draws a row of dots that fill up with the PIN and, under it, the keys of the layout. A key sends
 * its text to the press function of usePin, which holds the PIN and calls the parent's callbacks;
 * here only its length is used, to fill the dots.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';

import { useReTheme } from '../../../theme';
import { Box, Center, Row } from '../../foundation';
import { PinPadButton } from './PinPadButton';
import { BACK, usePin } from './usePin';

type PinPadLayout = readonly (readonly (string | null)[])[];

/**
 * The null keeps the 0 under the 8, as its place is drawn as large as a key.
 */
const defaultLayout: PinPadLayout = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  [null, '0', BACK],
];

export interface PinPadProps {
  length?: number;
  onPinChange?: (pin: string, length: number) => void;
  onPinCompleted?: (pin: string) => void;
  /**
   * Only draws a red border around the dots; the PIN stays as it is.
   */
  error?: boolean;
  layout?: PinPadLayout;
}

export function PinPad({
  length = 4,
  onPinChange,
  onPinCompleted,
  error,
  layout = defaultLayout,
}: PinPadProps) {
  const { PinPad: tokens, Typography } = useReTheme().components;
  const { pin, press } = usePin({ length, onPinChange, onPinCompleted });

  // One function for all time, so that a press draws the dots anew and not the keys.
  const latest = useRef(press);
  // Has no list of dependencies and so runs after each render: a key that is pressed reaches the
  // newest press and not one from an earlier render.
  useLayoutEffect(() => {
    latest.current = press;
  });
  const onPress = useCallback((key: string) => latest.current(key), []);

  return (
    <Center>
      <Row
        gap={24}
        paddingVertical={10}
        paddingHorizontal={60}
        marginBottom={42}
        borderWidth={error ? 1 : 0}
        borderColor={Typography.contrastRed}
      >
        {Array.from({ length }, (_, index) => (
          <Box
            key={index}
            width={12}
            height={12}
            borderRadius={6}
            borderWidth={2}
            borderColor={tokens.Dot.border}
            backgroundColor={index < pin.length ? tokens.Dot.background : undefined}
          />
        ))}
      </Row>
      {layout.map((keys, row) => (
        <Row key={row} gap={40} marginBottom={20}>
          {keys.map((item, index) => (
            <PinPadButton key={index} item={item} onPress={onPress} />
          ))}
        </Row>
      ))}
    </Center>
  );
}
