/*
 * Checks the scrolling body of a screen: the paddings around its content, the moment when a screen
 * reader may find it, and when it moves to its end. A simulated device, fake timers and layout
 * events sent by hand take the place of a real phone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { device } from '@/platform/simulatedDevice';

import { renderInTheme } from '../renderInTheme';
import { ScrollContainer, type ScrollContainerProps } from './ScrollContainer';

// The tests share `device`, so a screen reader left on would carry over into the next one.
afterEach(() => {
  device.screenReader = false;
});

test.each<[ScrollContainerProps, top: number, side: number, bottom: number]>([
  [{}, 16, 16, 24],
  [{ noHorizontalInsets: true }, 16, 0, 24],
  [{ noVerticalInsets: true }, 0, 16, 0],
  [{ noInsets: true, noHorizontalInsets: true }, 0, 0, 0],
])('%j leaves these margins around the content', (props, paddingTop, paddingLeft, paddingBottom) => {
  renderInTheme(<ScrollContainer {...props} />);
  const { contentContainerStyle } = screen.UNSAFE_getByType(ScrollView).props;
  // The style is a list in which later entries win and flags that are off add nothing. Flattening
  // gives the paddings that count.
  expect(StyleSheet.flatten(contentContainerStyle)).toMatchObject({ paddingTop, paddingLeft, paddingBottom });
});

test('a screen reader finds the content after half a second, or when the screen says so', () => {
  jest.useFakeTimers();
  device.screenReader = true;
  // Both wait on the same hook, but `importantForAccessibilityDefault` goes before its answer, so
  // the second is readable from the start.
  renderInTheme(
    <>
      <ScrollContainer>
        <Text>Faktury</Text>
      </ScrollContainer>
      <ScrollContainer importantForAccessibilityDefault="auto">
        <Text>Alarm</Text>
      </ScrollContainer>
    </>,
  );
  const readable = (text: string) => screen.queryByText(text, { includeHiddenElements: false }) !== null;
  expect([readable('Faktury'), readable('Alarm')]).toEqual([false, true]);
  act(() => jest.advanceTimersByTime(500));
  expect(readable('Faktury')).toBe(true);
  jest.useRealTimers();
});

test('a screen that gets smaller can keep its end in view; one that grows stays where it is', () => {
  const scrollToEnd = jest.fn();
  // Put on the prototype before drawing, so that the instance behind the component's own ref has
  // it.
  Object.assign(ScrollView.prototype, { scrollToEnd });
  renderInTheme(<ScrollContainer keepsEndInView />);
  const resize = (height: number) =>
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { height } } });
  // 700 is compared with the starting height of 0 and does not scroll; 400 is less than 700 and
  // does. Growing back to 700 leaves the count at 1.
  [700, 400].forEach(resize);
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
  resize(700);
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
});
