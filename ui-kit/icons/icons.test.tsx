/*
 * Checks what the icons promise their callers: colours in both themes, size, what a screen reader
 * hears, the press and the dot of news. Icons are drawn inside a theme provider, and the checks
 * then read the props of the drawn elements, so they depend on how `ExtendedSVGIcon` nests box,
 * button and drawing. The last test goes through the exports of the index, so a new icon is
 * covered as soon as it is exported there.
 */
import { ThemeProvider } from '@shopify/restyle';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { colorValues, reDarkTheme, reLightTheme, type ColorName, type ReTheme } from '../theme';
import * as icons from './index';

/**
 * The icons read their tokens from the theme context, hence the provider; the theme is the light
 * one unless a test names another.
 */
const draw = (drawing: React.ReactElement, theme: ReTheme = reLightTheme) =>
  render(<ThemeProvider theme={theme}>{drawing}</ThemeProvider>);

/** The colours that the shapes show, first to last. */
const colorsOf = (drawing: React.ReactElement, theme?: ReTheme) =>
  draw(drawing, theme)
    .UNSAFE_getAllByType(Path)
    .map(({ props }) => (props.stroke ?? props.fill) as string);

/**
 * A ready colour for `colorValue`, given as a value and not as a palette name.
 */
const red = '#FF0000';

describe('colours', () => {
  it.each<[string, React.ReactElement, ColorName[], ColorName[]]>([
    ['the theme', <icons.CheckboxTickIcon key="" />, ['greenOne'], ['darkBlue']],
    ['the fill', <icons.BasketIcon key="" fill="blueOne" />, ['blueOne'], ['blueOne']],
    ['the text, never the fill', <icons.OpenUrlIcon key="" fill="redOne" />, ['darkBlue'], ['white']],
    [
      'two tokens',
      <icons.CallIcon key="" fill="redOne" />,
      ['greenOne', 'darkBlue'],
      ['darkBlue', 'greenOne'],
    ],
    [
      'a disc and the fill',
      <icons.CircledTickIcon key="" fill="white" />,
      ['darkBlue', 'white'],
      ['greenOne', 'white'],
    ],
    [
      'the red of signs, not of words',
      <icons.ErrorIcon key="" />,
      ['redTwo', 'redTwo'],
      ['redTwo', 'redTwo'],
    ],
    ['a ring', <icons.CircledTickIcon key="" enabled={false} />, ['greyFour'], ['white']],
    ['the brand, not the fill', <icons.LogoNoCopyIcon key="" fill="redOne" />, ['greenTwo'], ['greenOne']],
    [
      'the partner',
      <icons.LogoSevraBoxNoCopyIcon key="" fill="redOne" colorValue={red} />,
      ['yellowTwo'],
      ['yellowOne'],
    ],
  ])('takes %s', (_, icon, light, dark) => {
    // The same element is drawn once in each theme. The lists hold one name for each path, in
    // drawing order, so a disc comes before its sign.
    expect(colorsOf(icon)).toEqual(light.map((name) => colorValues[name]));
    expect(colorsOf(icon, reDarkTheme)).toEqual(dark.map((name) => colorValues[name]));
  });

  it('prefers a ready colour where the drawing allows it', () => {
    expect(colorsOf(<icons.HomeIcon fill="redOne" colorValue={red} />)).toEqual([red]);
    expect(colorsOf(<icons.LogoVerticalIcon colorValue={red} />)).toEqual([red, red]);
    // Only the absence of the ready colour is checked here, not which colours the logo shows
    // instead.
    expect(colorsOf(<icons.LogoHorizontalIcon fill="redOne" colorValue={red} />)).not.toContain(red);
  });
});

describe('size', () => {
  // Reads the outermost element, the box: `width` and `height` end up there, while `size` measures
  // the drawing inside.
  const boxOf = (icon: React.ReactElement) => {
    const box = draw(icon).toJSON() as unknown as { props: { style: ViewStyle } };
    const { width, height } = StyleSheet.flatten(box.props.style);
    return [width, height];
  };

  it('is the usual one, the caller’s, or fixed', () => {
    expect(boxOf(<icons.MailIcon />)).toEqual([36, 36]);
    expect(boxOf(<icons.MailIcon width={20} height={18} />)).toEqual([20, 18]);
    expect(boxOf(<icons.ErrorIcon width={36} height={36} />)).toEqual([64, 64]);
    // `BlikIcon` sets its measures after the caller's props and clears `size`, so both values of
    // 12 are lost.
    expect(boxOf(<icons.BlikIcon size={12} width={12} />)).toEqual([36, 36]);
  });

  it('given as `size` measures the drawing; 0 counts as none', () => {
    const { width } = draw(<icons.MailIcon size={16} />).UNSAFE_getByType(Svg).props;
    expect(width).toBe(16);
    // 0 is falsy, so `createIcon` keeps the usual measures.
    expect(boxOf(<icons.MailIcon size={0} />)).toEqual([36, 36]);
  });
});

describe('screen reader', () => {
  it('hears a labelled icon as an image or as what the caller says', () => {
    // No role is given here: the label alone makes it 'image'.
    draw(<icons.MailIcon accessible accessibilityLabel="Poczta" />);
    expect(screen.getByRole('image', { name: 'Poczta' })).toBeTruthy();
    // `screen` now looks at this second drawing. With both a label and `onPress`, role and label
    // move from the box to the pressable inside it.
    draw(<icons.SmileIcon accessibilityRole="button" accessibilityLabel="Lubię" onPress={jest.fn()} />);
    expect(screen.getByRole('button', { name: 'Lubię' })).toBeTruthy();
  });
});

describe('press', () => {
  it('reaches the caller without the event', () => {
    const onPress = jest.fn();
    draw(<icons.SmileIcon accessibilityRole="button" accessibilityLabel="Lubię" onPress={onPress} />);
    fireEvent.press(screen.getByRole('button'), { nativeEvent: {} });
    // One call with an empty list of arguments: the frame calls `onPress` with nothing, so the
    // event stops there.
    expect(onPress.mock.calls).toEqual([[]]);
  });
});

it('shows the dot of news where the caller wants it, without moving the icon', () => {
  // The dot is drawn before the icon, so it is the first `Svg` when there is one.
  const dotLeft = (icon: React.ReactElement) =>
    (draw(icon).UNSAFE_getAllByType(Svg)[0]!.props.style as ViewStyle).left;
  expect(dotLeft(<icons.NotificationIcon notification />)).toBe(35);
  // 0 is a real distance: the default of 35 steps in only for undefined.
  expect(dotLeft(<icons.HelpIcon notification notificationMarginLeft={0} />)).toBe(0);
  expect(draw(<icons.NotificationIcon />).UNSAFE_getAllByType(Svg)).toHaveLength(1);
});

it('draws every icon of the catalogue without any props', () => {
  // These two are no plain icons: one needs `progress` and `isDark` and draws several pictures,
  // the other is the bare frame.
  const { SplashAnimation, ExtendedSVGIcon, ...catalogue } = icons;
  for (const Icon of Object.values(catalogue) as ComponentType[]) {
    // Exactly one `Svg` means that the icon drew itself and that no dot appears unasked.
    expect(draw(<Icon />).UNSAFE_getAllByType(Svg)).toHaveLength(1);
  }
});
