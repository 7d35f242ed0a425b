/*
 * Checks the margins of the scroll container, the moment a screen reader may read its content, and
 * how the scroll views answer the keyboard. The device, the clock and the keyboard are simulated:
 * the tests set the reader flag, move the time on and call the captured listeners themselves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Keyboard, ScrollView, StyleSheet, Text } from 'react-native';

import { device } from '@/platform/simulatedDevice';

import { renderInTheme } from './renderInTheme';
import { ScrollContainer, type ScrollContainerProps } from './ScrollContainer';
import { ScrollViewWithKeyboard } from './ScrollViewWithKeyboard';

// The simulated device is shared by the tests, so the reader is switched off again after each.
afterEach(() => {
  device.screenReader = false;
});

// The numbers are the top, side and bottom padding: 16, 16 and 24 unless a prop takes them away.
// The left padding stands for the sides.
test.each<[ScrollContainerProps, top: number, side: number, bottom: number]>([
  [{}, 16, 16, 24],
  [{ noHorizontalInsets: true }, 16, 0, 24],
  [{ noVerticalInsets: true }, 0, 16, 0],
  [{ noInsets: true, noHorizontalInsets: true }, 0, 0, 0],
])('%j leaves these margins around the content', (props, paddingTop, paddingLeft, paddingBottom) => {
  renderInTheme(<ScrollContainer {...props} />);
  const { contentContainerStyle } = screen.UNSAFE_getByType(ScrollView).props;
  expect(StyleSheet.flatten(contentContainerStyle)).toMatchObject({ paddingTop, paddingLeft, paddingBottom });
});

test('a screen reader finds the content after half a second, or when the screen says so', () => {
  // The half second passes at once on a fake clock. The real one is put back at the end for the
  // tests that follow.
  jest.useFakeTimers();
  device.screenReader = true;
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
  // Before any time passes only the container with `auto` can be read.
  expect([readable('Faktury'), readable('Alarm')]).toEqual([false, true]);
  act(() => jest.advanceTimersByTime(500));
  expect(readable('Faktury')).toBe(true);
  jest.useRealTimers();
});

describe('the keyboard', () => {
  // Holds one listener for each event name; `remove` takes it out, so the size shows what is still
  // subscribed.
  const listeners = new Map<string, (event: unknown) => void>();
  const scroll = { scrollTo: jest.fn(), scrollToEnd: jest.fn() };
  const openKeyboard = () => listeners.get('keyboardDidShow')?.({ endCoordinates: { height: 300 } });

  beforeEach(() => {
    jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
      listeners.set(name, listener as never);
      return { remove: () => listeners.delete(name) } as never;
    });
    // The scroll views get these mocks through their prototype, so calls made through a ref inside
    // the components are recorded.
    Object.assign(ScrollView.prototype, scroll);
  });

  // At offset 0 the form scrolls to 50. After a scroll to 1 it is no longer at the top and goes to
  // 300, the height of the keyboard.
  test('moves a form a little at its top, by its own height further down', () => {
    renderInTheme(<ScrollViewWithKeyboard scrollBehavior="input" />);
    openKeyboard();
    expect(scroll.scrollTo).toHaveBeenLastCalledWith({ y: 50, animated: true });
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: 1 } } });
    openKeyboard();
    expect(scroll.scrollTo).toHaveBeenLastCalledWith({ y: 300, animated: true });
    screen.unmount();
    // Unmounting must leave no keyboard listener behind.
    expect(listeners.size).toBe(0);
  });

  // Growing from 0 to 500 does not scroll. The same 500 again, the drop to 400 and the opening
  // keyboard each do, which makes three.
  test('keeps the end of a conversation in view, but does not follow what grows', () => {
    renderInTheme(<ScrollViewWithKeyboard scrollBehavior="scrollToBottom" />);
    const resize = (height: number) =>
      fireEvent(screen.UNSAFE_getByType(ScrollView), 'contentSizeChange', 300, height);
    resize(500);
    expect(scroll.scrollToEnd).not.toHaveBeenCalled();
    resize(500);
    resize(400);
    openKeyboard();
    expect(scroll.scrollToEnd).toHaveBeenCalledTimes(3);
  });
});
