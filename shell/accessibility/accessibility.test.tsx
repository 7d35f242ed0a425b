/*
 * Checks the headline, the tab header and the extraction of text. A fake navigation lets a test
 * end a transition by hand, and fake timers carry it over the delay; the line that the hook logs
 * shows that a title was announced. The layout cases change the window's width instead and look at
 * the line breaks.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { renderScreen } from '@/test/renderScreen';
import { Box, Typography } from '@/ui-kit';

import { AccessibilityTabHeader } from './AccessibilityTabHeader';
import { AccessibilityTitle } from './AccessibilityTitle';
import { extractTextFromChildren } from './extractTextFromChildren';

/**
 * Shared by the tests of this file: a title's subscription adds its listener, and its unsubscribe
 * takes it out again.
 */
const listeners = new Set<() => void>();
const navigation = {
  isFocused: () => false,
  // The event's name is ignored, so endTransition calls each listener whatever it was registered
  // for.
  addListener: (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
} as never;
const endTransition = () => listeners.forEach((listener) => listener());
const title = (text?: string) => (
  <NavigationContext value={navigation}>
    <AccessibilityTitle>{text}</AccessibilityTitle>
  </NavigationContext>
);

let log: jest.SpyInstance;
/**
 * Keeps the lines with the hook's own tag, so that other output to console.info does not count.
 */
const announced = () => log.mock.calls.flat().filter((line) => String(line).startsWith('[useTitle'));

beforeEach(() => {
  jest.useFakeTimers();
  log = jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => jest.useRealTimers());

describe('a title', () => {
  // The first transition starts a wait of 3000 ms, and the second, at 2000, starts it anew. At
  // 4999 nothing has been said; the next 5000 ms pass the mark at 5000, and the log holds one
  // line, not two.
  test('is announced once, three seconds after the last transition', () => {
    renderScreen(title('Faktury'), { device: { screenReader: true } });
    act(endTransition);
    act(() => jest.advanceTimersByTime(2000));
    act(endTransition);
    act(() => jest.advanceTimersByTime(2999));
    expect(announced()).toEqual([]);
    act(() => jest.advanceTimersByTime(5000));
    expect(announced()).toEqual(['[useTitleAnnouncement] announcing: Faktury']);
  });

  // After the reason, a row gives the text, whether a screen reader listens and whether the screen
  // closes during the wait.
  test.each([
    ['no screen reader listens', 'Faktury', false, false],
    ['there is no text', undefined, true, false],
    ['the screen has closed', 'Faktury', true, true],
  ])('is not announced when %s', (_why, text, screenReader, closes) => {
    const { unmount } = renderScreen(title(text), { device: { screenReader } });
    act(endTransition);
    // Closes while the timer runs: without the hook's cleanup the title would be spoken after its
    // screen has gone.
    if (closes) unmount();
    act(() => jest.advanceTimersByTime(5000));
    expect(announced()).toEqual([]);
  });

  // The longest line has 12 characters in the first row and 21 in the second. Times 0.51 that
  // makes 6.12 and 10.71 font sizes: at this width the first fits and keeps its break, the second
  // does not and is joined with a blank.
  test.each([
    ['keeps its lines', 'Podaj numer,\nktóry masz', 'Podaj numer,\nktóry masz'],
    [
      'gets new ones where one of them is too long',
      'Podaj numer,\nktóry chcesz połączyć',
      /^Podaj numer, który/,
    ],
  ])('%s', (_what, text, drawn) => {
    const { width, height } = Dimensions.get('window');
    const resize = (next: number) =>
      Dimensions.set({ window: { width: next, height, scale: 1, fontScale: 1 } });
    resize(360);
    renderScreen(title(text));
    expect(screen.getByRole('header')).toHaveProp('children', expect.stringMatching(drawn));
    // The window's size outlives a test, so the former width is put back for those that follow.
    resize(width);
  });
});

test('the name of a tab is there for screen readers alone', () => {
  const header = <AccessibilityTabHeader>Prepaid</AccessibilityTabHeader>;
  const { getByRole, unmount } = renderScreen(header, { device: { screenReader: true } });
  getByRole('header', { name: 'Prepaid' });
  unmount();
  // Without a screen reader the header is not drawn at all, rather than drawn and hidden.
  expect(renderScreen(header, { device: { screenReader: false } }).queryByText('Prepaid')).toBeNull();
});

test('nested texts are read as one, in their order', () => {
  // A blank is added between two elements, as after "Krok 1", and the false between them does not
  // prevent it. The 1 and the full stop are no elements, so they join their neighbours without
  // one.
  const text = extractTextFromChildren(
    <Box>
      <Typography>Krok {1}</Typography>
      {false}
      <Typography>
        Zeskanuj <Typography>kod QR</Typography>.
      </Typography>
    </Box>,
  );
  expect(text).toBe('Krok 1 Zeskanuj kod QR.');
});
