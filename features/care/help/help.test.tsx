/*
 * Checks where the help actions lead: which number is asked about, what the contact centre is
 * told, and which address opens in the end. Calls are read from the simulated device, web pages
 * from the navigation to HelpWebView. The cases include failed requests and customers without a
 * usable number, who must still get through.
 */
import { screen as page } from '@testing-library/react-native';

import { dashboardGroup } from '@/features/dashboard';
import { device } from '@/platform/simulatedDevice';
import { loadedScreen } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press } from '@/test/openGroup';
import { PrimaryButton } from '@/ui-kit';

import { HelpView } from './HelpView';
import { useHelp } from './useHelp';

/**
 * Two numbers on one account, so that the customer has to be asked which one is meant.
 */
const own = account('1', { subscriptions: [{ msisdn: '48600100101' }, { msisdn: '48600100102' }] });
const client = (ownershipModel = 'private') => ({ accounts: [{ ...own, ownershipModel }] });

/**
 * Opens the help screen with a scripted token answer and customer.
 */
const openHelp = (token: unknown, customer: unknown = client()) =>
  openGroup([loadedScreen('HelpView', HelpView), ...dashboardGroup], 'HelpView', {
    elsewhere: ['HelpWebView'],
    answers: {
      'GET /api/v1/sso/client': customer,
      'POST /api/v1/contact/authorization': token,
    },
  });
type Opened = Awaited<ReturnType<typeof openHelp>>;
/**
 * Reads back the body of each token request, in the order sent.
 */
const tokenRequests = ({ request }: Opened) =>
  request.mock.calls
    .filter(([url]) => url.endsWith('/contact/authorization'))
    .map(([, options]) => JSON.parse(options?.body as string) as object);

beforeEach(() => {
  jest.useFakeTimers();
  // React Navigation points out each function among a route's parameters.
  jest.spyOn(console, 'warn').mockImplementation();
  // The simulated device is shared by the tests, so what an earlier one opened must be cleared.
  device.opened = [];
});
afterEach(() => jest.useRealTimers());

const failure = Response.json({ status: 500 }, { status: 500 });

// The "#" of a dial code has to arrive as %23, so "*500#" becomes "tel:*500%23". An empty token or
// an error leads to the fixed number instead. The theme joins an address that already has a query
// with "&", and one without with "?".
test.each([
  [/^Zadzwoń/, 'call', { url: '*500#' }, 'tel:*500%23'],
  [/^Zadzwoń/, 'call', {}, 'tel:790500500'],
  [/^Zadzwoń/, 'call', failure, 'tel:790500500'],
  [/^Czat/, 'chat', { url: 'https://a.example/?token=1' }, 'https://a.example/?token=1&theme=light'],
  [/^Czat/, 'chat', failure, '/widget/webview/tarvik/?theme=light'],
  [/Formularz/, 'contact_form', failure, '/tarvik-form/?theme=light'],
])(
  '%s asks about which number, then for a %s, and with %j opens %s',
  async (row, channel, token, address) => {
    const view = await openHelp(token);
    await press(row);
    await press(/600 100 102/, 'radio');
    await press('Gotowe');

    expect(tokenRequests(view)).toEqual([{ msisdn: '48600100102', channel }]);
    const pages = view.opened.mock.calls.map(([, { url }]: [string, { url: string }]) => url);
    // Both sources are joined, so the test also fails if a second address opens or a call lands
    // among the web pages.
    expect([...device.opened, ...pages]).toEqual([address]);
  },
);

// No number is chosen in these cases: the presses go straight to the fixed number and the general
// chat page.
test.each([
  ['has no number', { accounts: [] }],
  ['has not connected theirs yet', { accounts: [{ ...own, isAuthorized: false }] }],
  ['only gets errors', failure],
])('whoever %s reaches customer care all the same', async (_who, customer) => {
  const { opened } = await openHelp({}, customer);
  await press(/^Zadzwoń/);
  await press(/^Czat/);
  expect(device.opened).toEqual(['tel:790500500']);
  expect(opened).toHaveBeenCalledWith(
    'HelpWebView',
    expect.objectContaining({ url: '/widget/webview/tarvik/?theme=light' }),
  );
});

// Only the private number leads to a token request. The other two are refused with a message
// before anything is sent.
test.each([
  ['private', 1, false],
  ['managed', 0, true],
  ['restricted', 0, true],
])('a refund for a number that is %s', async (ownershipModel, requests, isRefused) => {
  // The help screen has no row for refunds, so a small button calls the hook directly.
  const Refund = () => {
    const help = useHelp();
    return <PrimaryButton onPress={() => help.openRefundForm()}>Zwrot</PrimaryButton>;
  };
  const view = await openGroup([loadedScreen('HelpView', Refund)], 'HelpView', {
    context: { msisdn: '48600100101', ownershipModel },
    elsewhere: ['HelpWebView'],
  });
  await press('Zwrot');
  expect(tokenRequests(view)).toHaveLength(requests);
  expect(page.queryByText('Brak uprawnień') !== null).toBe(isRefused);
});
