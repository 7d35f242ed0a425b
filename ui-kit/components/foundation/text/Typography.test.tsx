/*
 * Checks the style that `Typography` hands to the phone's text at several font scales, and that
 * one text's overrides do not reach another.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';

import { device } from '@/platform/simulatedDevice';

import { renderInTheme } from '../renderInTheme';
import { Typography, type TypographyProps } from './Typography';

// The simulated device is shared by the tests, so a scale left behind would change the sizes in
// the next one.
afterEach(() => {
  device.fontScale = 1;
});

// The size grows twice, the line height once: at scale 2 a size of 16 is capped at 1.5 and gives
// 16 × 1.5 × 1.5 = 36, its line height 24 × 1.5 = 36. From size 24 on the cap is 1.3, so 24
// becomes 40.56.
test.each<[TypographyProps, scale: number, size: number, cap: number, lineHeight: number]>([
  [{ variant: 'bodyMedium1' }, 1, 16, 1.5, 24],
  [{ variant: 'bodyMedium1' }, 2, 36, 1.5, 36],
  [{ variant: 'bodyMedium1' }, 0.85, 11.56, 1.5, 20.4],
  [{ variant: 'introText2' }, 2, 40.56, 1.3, 41.6],
  [{ variant: 'headline1', allowFontScaling: false }, 2, 36, 1, 48],
  [{ variant: 'bodyMedium1', fontSize: 10 }, 1, 10, 1.5, 24],
  [{}, 1, 14, 1.5, 24],
])('%j at font scale %d', (props, scale, size, cap, lineHeight) => {
  device.fontScale = scale;
  renderInTheme(<Typography {...props}>Kwota</Typography>);
  const text = screen.getByText('Kwota');
  expect(text).toHaveStyle({ lineHeight, color: '#00283D' });
  expect(text).toHaveProp('maxFontSizeMultiplier', cap);
  // Products such as 16 × 0.85 × 0.85 are not exact in floating point, hence the comparison by
  // closeness.
  expect(StyleSheet.flatten(text.props.style as TextStyle).fontSize).toBeCloseTo(size);
});

// Both texts share a variant and the changed one comes first, so a style altered in place would
// show in the second.
test("a caller's size and colour do not stay for the next text", () => {
  renderInTheme(
    <>
      <Typography variant="bodySmall2" color="redTwo" lineHeight={30}>
        Błąd
      </Typography>
      <Typography variant="bodySmall2">Opis</Typography>
    </>,
  );
  expect(screen.getByText('Błąd')).toHaveStyle({ color: '#DE0303', lineHeight: 30 });
  expect(screen.getByText('Opis')).toHaveStyle({ color: '#00283D', lineHeight: 20 });
});
