/*
 * Drives the inbox screens through their navigation group, with prepared server answers and a
 * simulated device. The tests press what a customer would press, then check the screen, the
 * requests that were sent or the store. Time is faked, so a test must move the clock itself to see
 * a deletion through.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { addNotification, type InboxNotification, removeNotification } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';
import { shownPage } from '@/test/webPage';

import { customerServiceInboxGroup } from './CustomerServiceInboxGroup';
import { getNeighbour } from './useMessageRemoval';

// Jest lifts this call above the imports, so the factory has to require its module itself.
jest.mock('@/platform/webPage', () => require('@/test/webPage') as object);

/**
 * Fields in rest replace whole values: a payload given there loses both the default title and the
 * default body.
 */
const message = (messageId: string, rest: Partial<InboxNotification> = {}): InboxNotification => ({
  messageId,
  isNew: true,
  payload: { title: `Tytuł ${messageId}`, body: `Treść ${messageId}` },
  ...rest,
});

/**
 * The order of the numbers matters: the first one is what the inbox falls back on when nothing is
 * selected.
 */
const client = {
  accounts: [
    account('1', {
      subscriptions: [{ msisdn: '48600100101' }, { msisdn: '48600100102' }],
      agreements: [{ id: 'RAT/1' }],
    }),
  ],
};
const token = 'POST /api/v1/contact/authorization';

/**
 * Messages a, b and c are removed before the given ones are added, so that none left by an earlier
 * test counts.
 */
const openInbox = (
  initialTab: 'inbox' | 'messages',
  messages: InboxNotification[] = [],
  answer: unknown = { url: '/skrzynka?token=1' },
  context = {},
) =>
  openGroup(customerServiceInboxGroup, 'CustomerServiceInboxView', {
    params: { initialTab },
    context,
    answers: { 'GET /api/v1/sso/client': client, [token]: answer },
    actions: [
      ...['a', 'b', 'c'].map((id) => removeNotification(id)),
      ...messages.map((one) => addNotification(one)),
    ],
  });
type Opened = Awaited<ReturnType<typeof openInbox>>;
/**
 * Bodies come back in the order of the calls, so a length check also catches a request too many.
 */
const sent = ({ request }: Opened, path: string) =>
  request.mock.calls
    .filter(([url]) => url.endsWith(path))
    .map(([, options]) => JSON.parse(options?.body as string) as object);

beforeEach(() => {
  // The messages are given no date, and the first test expects them under 4 May, the day set here.
  jest.useFakeTimers({ now: new Date('2026-05-04T12:00') });
  Object.assign(device, { opened: [], screenReader: false });
});
afterEach(() => jest.useRealTimers());

test('messages stand under their day; one that says nothing is left out', async () => {
  const view = await openInbox('messages', [message('a'), message('b', { payload: {} })]);
  expect(screen.getAllByRole('header').map(({ props }) => props.children as string)).toEqual([
    'Kontakt',
    '4 maja',
  ]);
  expect(screen.getAllByRole('button', { name: /^Usuń komunikat/ })).toHaveLength(1);
  expect(sent(view, '/event')).toContainEqual({ eventType: 'inbox_view', source: 'app' });
});

test('a message leads where it says and can be deleted', async () => {
  // With both addresses present, the web address is opened, but the click event reports the
  // deeplink, hence the path product below.
  const data = { url: 'https://a.example/oferta', deeplink: 'app://product' };
  const view = await openInbox('messages', [message('a', { data })]);
  await press(/Treść a/);
  await press('Przejdź');
  expect(device.opened).toEqual(['https://a.example/oferta']);
  expect(sent(view, '/event')).toContainEqual(
    expect.objectContaining({ clickSource: 'inbox', redirectType: 'app', redirectPath: 'product' }),
  );
  await press('Usuń');
  screen.getByText('Brak nowych komunikatów do wyświetlenia.');
});

test('a message that comes while another one is read stays new', async () => {
  const { getState } = await openInbox('messages', [message('a'), message('b')]);
  const receive = () =>
    act(() => globalThis.simulatedDevice!.receivePush!({ messageId: 'c', notification: { title: 'Nowa' } }));
  const isNew = () => getState().notifications.inbox[0]?.isNew;
  // The opened message covers the list, so the list does not count as shown and the push that
  // arrives stays new. Deleting the message uncovers the list, and the next push counts as seen.
  await press(/Treść a/);
  receive();
  expect(isNew()).toBe(true);
  await press('Usuń');
  receive();
  expect(isNew()).toBe(false);
});

test('a second tap at the same place deletes no second message', async () => {
  const { getState } = await openInbox('messages', [message('a'), message('b')]);
  const first = () => screen.getAllByRole('button', { name: /^Usuń komunikat/ })[0]!;
  fireEvent.press(first());
  // The row is still in place but already leaving, so this press and the one after settling are
  // ignored. Both messages stay in the store until 800 ms have passed, and then just one goes.
  fireEvent.press(first());
  await settle();
  fireEvent.press(first());
  expect(getState().notifications.inbox).toHaveLength(2);
  await act(() => jest.advanceTimersByTimeAsync(800));
  expect(getState().notifications.inbox).toHaveLength(1);
});

// For b at index 1 the next is c at index 2. For c at index 2 there is no next, so b at index 1 is
// taken. A lone message has neither, and the focus goes to the empty note.
test.each([
  [['a'], 'a', undefined],
  [['a', 'b', 'c'], 'b', 'c'],
  [['a', 'b', 'c'], 'c', 'b'],
])('among %j, the place of %s is taken by %s', (ids, deleted, neighbour) => {
  expect(
    getNeighbour(
      ids.map((id) => message(id)),
      deleted,
    ),
  ).toBe(neighbour);
});

test.each([
  ['the chosen number', { msisdn: '48600100102' }, { msisdn: '48600100102' }],
  ['the chosen agreement', { agreementId: 'RAT/1' }, { agreementId: 'RAT/1' }],
  ['the first, where none is chosen', {}, { msisdn: '48600100101' }],
])('the letters are those about %s', async (_case, context, about) => {
  const view = await openInbox('inbox', [], undefined, context);
  // Comparing the whole array also proves that no request went out before the first number was
  // chosen.
  expect(sent(view, '/contact/authorization')).toEqual([{ ...about, channel: 'inbox' }]);
  expect(shownPage().url).toBe('/skrzynka?token=1&theme=light');
});

test('the page lets in once: each look at it has an address of its own', async () => {
  // Leaving the tab unmounts the page, so coming back asks for a second address.
  const view = await openInbox('inbox');
  await press('Komunikaty');
  await press('Skrzynka odbiorcza');
  expect(sent(view, '/contact/authorization')).toHaveLength(2);
  expect(shownPage().url).toBe('/skrzynka?token=1&theme=light');
});

test('letters that cannot be reached can be asked for again', async () => {
  // The accounts did load here, so the retry repeats only the request for the address.
  const view = await openInbox('inbox', [], Response.json({ status: 500 }, { status: 500 }));
  await press('Spróbuj ponownie');
  expect(sent(view, '/contact/authorization')).toHaveLength(2);
});

test('letters about numbers that did not come can be asked for again', async () => {
  // Without accounts or a selection the inbox reports failure, and its retry loads the accounts
  // again.
  await openGroup(customerServiceInboxGroup, 'CustomerServiceInboxView', {
    answers: { 'GET /api/v1/sso/client': Response.json({ status: 500 }, { status: 500 }) },
  });
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
});
