/*
 * Runs the shared screens in a real stack behind a start screen with one button, to see where web
 * pages and links end up. The page itself is a mock: tests read its props through `shownPage` and
 * play the browser by calling `onNavigate`. What goes to the system is collected in
 * `device.opened`, and finding the start button again is the proof that a page has closed.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, waitFor } from '@testing-library/react-native';

import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';
import { shownPage, WebPage } from '@/test/webPage';
import { Box, PrimaryButton } from '@/ui-kit';

import { registerScreens } from '../navigation/registerScreens';
import { useAppNavigation, type Routes } from '../navigation/routes';
import type { GenericWebViewParams } from './GenericWebView';
import { sharedGroup } from './SharedGroup';
import { useOpenUrl, type OpenableLink } from './useOpenUrl';

// Jest lifts this above the imports, so the screen under test gets the same mocked page that the
// tests import.
jest.mock('@/platform/webPage', () => require('@/test/webPage') as object);

const Stack = createNativeStackNavigator<Routes>();

/** A start with a button, and behind it the shared screens. */
const withStart = (Start: () => React.ReactElement) => (
  <Stack.Navigator>
    <Stack.Screen name="SplashScreenView" component={Start} />
    {registerScreens(Stack, sharedGroup)}
  </Stack.Navigator>
);

/**
 * Filled when the start screen renders, so a test can navigate from outside the components.
 */
let start: ReturnType<typeof useAppNavigation>;

const openPage = async (params: GenericWebViewParams) => {
  const view = renderScreen(
    withStart(function Start() {
      start = useAppNavigation();
      return <PrimaryButton onPress={() => start.navigate('GenericWebView', params)}>Otwórz</PrimaryButton>;
    }),
  );
  fireEvent.press(view.getByRole('button', { name: 'Otwórz' }));
  // Lets pending promises settle, such as the question whether the address leads to a document;
  // only after its answer does the screen show the page or close.
  await act(async () => {});
  return view;
};
/**
 * All addresses are reported within one `act`, as one load may tell several.
 */
const reach = (...addresses: string[]) =>
  act(() => addresses.forEach((address) => shownPage().onNavigate(address)));

beforeEach(() => {
  // The list belongs to a shared device object, so entries would carry over into the next test.
  device.opened = [];
});

describe('a web page', () => {
  test('that is a PDF is for the system, and leaves no empty screen', async () => {
    // The extension in capitals and the query behind it must not hide that this is a PDF.
    const view = await openPage({ url: 'https://a.example/Cennik.PDF?v=2' });
    expect(device.opened).toEqual(['https://a.example/Cennik.PDF?v=2']);
    await waitFor(() => expect(view.getByRole('button', { name: 'Otwórz' })).toBeOnTheScreen());
    expect(WebPage).not.toHaveBeenCalled();
  });

  test('reports each time that it reaches the agreed address, however often it tells it', async () => {
    const onCallback = jest.fn();
    await openPage({ url: 'https://a.example', callbackUrl: '#close', onCallback });
    // The first two addresses do not contain "#close", and "%E0" cannot be decoded, so it is
    // compared as it stands. "1%23close" decodes to "1#close" and reports; the fourth address is
    // then the same as the last one reported and is skipped.
    reach(
      'https://a.example',
      'https://a.example/%E0',
      'https://a.example/1%23close',
      'https://a.example/1#close',
    );
    expect(onCallback).toHaveBeenCalledTimes(1);
    // Only the last reported address is remembered, so going to 2 and back to 1 reports twice
    // more, three in all.
    reach('https://a.example/2#close', 'https://a.example/1#close');
    expect(onCallback).toHaveBeenCalledTimes(3);
  });

  test('closes once it is done, where its opener wants that', async () => {
    const view = await openPage({ url: 'https://a.example', callbackUrl: 'koniec', closeOnCallback: true });
    expect(view.queryByRole('button', { name: 'Otwórz' })).toBeNull();
    reach('https://a.example/koniec');
    view.getByRole('button', { name: 'Otwórz' });
  });

  test('that is done below another screen closes when the customer is back, and nothing else', async () => {
    const view = await openPage({ url: 'https://a.example', callbackUrl: '#close', closeOnCallback: true });
    act(() => start.navigate('TodoView'));
    // The page is not in front now, so its callback is kept. Going back at once would close the
    // screen above it instead.
    reach('https://a.example/#close');
    view.getByText('incorrect redirect');
    // One step back brings the page into focus, which runs the kept callback and closes the page
    // too, so the start shows after a single `goBack`.
    act(() => start.goBack());
    view.getByRole('button', { name: 'Otwórz' });
  });

  // The last case is an empty address, which is turned away like the foreign schemes.
  test.each(['javascript:alert(1)', 'file:///data/secret', 'data:text/html,x', ''])(
    'never opens from %j',
    async (url) => {
      const view = await openPage({ url });
      expect(WebPage).not.toHaveBeenCalled();
      view.getByRole('button', { name: 'Otwórz' });
    },
  );
});

// `inside` is the address the web page should get and `outside` what the system should open. A
// link without a display mode opens inside; one with an unfit address or none opens nowhere.
test.each<[OpenableLink, { inside?: string; outside?: string[] }]>([
  [{ url: 'https://a.example/1.pdf', displayMode: 'NativeApp' }, { outside: ['https://a.example/1.pdf'] }],
  [{ url: 'https://a.example', displayMode: 'WebView' }, { inside: 'https://a.example' }],
  [{ url: 'https://a.example' }, { inside: 'https://a.example' }],
  [{ url: 'javascript:alert(1)', displayMode: 'NativeApp' }, {}],
  [{ url: 'javascript:alert(1)' }, {}],
  [{ displayMode: 'WebView' }, {}],
])('the link %j opens where it should', async (link, { inside, outside = [] }) => {
  const view = renderScreen(
    withStart(function Start() {
      const { onOpenDocumentPress } = useOpenUrl();
      return (
        <Box>
          <PrimaryButton onPress={() => onOpenDocumentPress(link)}>Dokument</PrimaryButton>
        </Box>
      );
    }),
  );
  fireEvent.press(view.getByRole('button', { name: 'Dokument' }));
  await act(async () => {});
  expect(device.opened).toEqual(outside);
  // When no page was rendered there is no last call, and the result is undefined, just like a
  // missing `inside`.
  expect(WebPage.mock.lastCall?.[0].url).toBe(inside);
});
