/*
 * Checks the opacity of the name at both ends of the animation and under reduced motion.
 */
import { render } from '@testing-library/react-native';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';

import { SplashAnimation } from './SplashAnimation';

interface Drawn {
  props: { style: ViewStyle };
  children: Drawn[];
}

const nameOpacity = (progress: number) => {
  const stage = render(<SplashAnimation progress={new Animated.Value(progress)} isDark />).toJSON();
  // The name is the last child of the stage, after the sign.
  const name = (stage as unknown as Drawn).children.at(-1);
  return StyleSheet.flatten(name?.props.style)?.opacity;
};

it('begins with the sign alone and ends with the name', () => {
  expect([nameOpacity(0), nameOpacity(1)]).toEqual([0, 1]);
});

it('stands still, complete, for whoever wants less motion', () => {
  const query = { matches: true, addEventListener: jest.fn(), removeEventListener: jest.fn() };
  // Nothing here undoes this assignment, so a test that needs motion has to stand above this one.
  globalThis.matchMedia = () => query as unknown as MediaQueryList;
  expect(nameOpacity(0)).toBe(1);
});
