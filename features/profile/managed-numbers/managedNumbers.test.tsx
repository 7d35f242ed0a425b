/*
 * Runs the manage numbers screens against prepared answers, from the list through a change to its
 * result. The open helper starts the group with given connections and collects the PATCH requests
 * it makes. The tests cover the changes a customer can make, a refusal, answers that were lost and
 * changes that had already been made elsewhere. Many checks are bare getBy calls, which throw when
 * the element is not there.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { device } from '@/platform/simulatedDevice';
import { openGroup, press, pressTwice, settle } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  // Fixes the clock at noon on 31 January 2026; months count from 0.
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 12) });
  // Saved without the 48 that the msisdn has, so the name is found only if the lookup copes with
  // the prefix.
  device.contacts = [{ name: 'Babcia', phoneNumbers: ['600300101'] }];
});
afterEach(() => jest.useRealTimers());

const [own, grandma, friend] = ['48600100101', '48600300101', '48600400101'];
const list = '/api/v1/sso/connected-subscriptions';
/**
 * The mode follows from the donor, and rest comes last so that a test can override any field.
 */
const connection = (donor: string, recipient: string, status: string, rest = {}) => ({
  donor,
  recipient,
  status,
  mode: donor === own ? 'shared' : 'managed',
  privilege: 'read',
  ...rest,
});

/**
 * Object.assign writes into the answers that were passed instead of copying them. A test that
 * keeps the object can thus change what the list returns after the group has opened.
 */
async function open(subscriptions: object[], answers: Record<string, unknown> = {}, params?: object) {
  const view = await openGroup(profileGroup, 'ManageNumbersGroup', {
    params,
    answers: Object.assign(answers, { [`GET ${list}`]: { subscriptions } }),
    elsewhere: ['UnknownOutcomeView'],
  });
  // Cuts the common path off, so a request reads like ['/invitation/status', body].
  const patched = () =>
    view.request.mock.calls
      .filter(([, options]) => options?.method === 'PATCH')
      .map(([url, options]) => [url.slice(list.length), JSON.parse(options?.body as string) as unknown]);
  return { ...view, patched };
}

/**
 * The four cases that the views tell apart: somebody else's number or an own one, each pending or
 * active.
 */
const invitation = connection(grandma, own, 'pending');
const managed = connection(grandma, own, 'active');
const shared = connection(own, friend, 'active');
const offered = connection(own, friend, 'pending');

// Each row holds a name, the connection, the button, the expected path and body, the title and the
// text. 'Anuluj' both declines an invitation and takes one back; the request shows which it was.
test.each([
  [
    'an invitation is accepted',
    invitation,
    'Potwierdź',
    ['/invitation/status', { msisdn: grandma, status: 'accepted' }],
    'Zlecenie zarządzania numeru zostało zrealizowane',
    'Możesz teraz zarządzać numerem \n600 300 101',
  ],
  [
    'an invitation is declined',
    invitation,
    'Anuluj',
    ['/invitation/status', { msisdn: grandma, status: 'rejected' }],
    'Zlecenie anulowania zostało zrealizowane',
    undefined,
  ],
  [
    'a number of somebody else is given up',
    managed,
    'Usuń znajomego',
    [`/${own}/status`, { status: 'removed', donor: grandma }],
    'Zlecenie usunięcia numeru zostało zrealizowane',
    'Usunięto uprawnienia do zarządzania numerem 600 300 101',
  ],
  [
    'an own number is taken back',
    shared,
    'Usuń znajomego',
    [`/${own}/status`, { status: 'revoked' }],
    'Zlecenie usunięcia numeru zostało zrealizowane',
    'Usunięto uprawnienie dla 600 400 101 do zarządzania numerem 600 100 101',
  ],
  [
    'an invitation is taken back',
    offered,
    'Anuluj',
    [`/${own}/status`, { status: 'revoked' }],
    'Zlecenie usunięcia numeru zostało zrealizowane',
    'Usunięto uprawnienie dla 600 400 101 do zarządzania numerem 600 100 101',
  ],
])('%s', async (_what, one, button, request, title, text) => {
  const path = `PATCH ${list}${request[0] as string}`;
  const { patched } = await open([one], { [path]: {} });
  // The list shows a connection under its donor's number, so an own number appears as itself and
  // not as the recipient.
  await press(one.donor === own ? '600 100 101' : '600 300 101');
  // Pressed twice, yet exactly one request may go out.
  await pressTwice(button);
  expect(patched()).toEqual([request]);
  screen.getByRole('header', { name: title });
  if (text) screen.getByText(text);
  await press('Gotowe');
  screen.getByText(/^Możesz sprawdzić/);
});

// Both connections have the same donor, so their buttons have the same name, and only the stored
// connection can tell them apart.
test('a number with two connections shows the one that was pressed', async () => {
  await open([
    connection(own, grandma, 'active', { privilege: 'management', period: '30d', endDate: '2026-02-20' }),
    offered,
  ]);
  // The active connection comes first in the answer but second on the screen, after the pending
  // one.
  const [, active] = screen.getAllByRole('button', { name: '600 100 101' });
  fireEvent.press(active!);
  await settle();
  screen.getByText('600 300 101 może zarządzać Twoim numerem 600 100 101');
  screen.getByText('Dostęp do modyfikacji');
  screen.getByText('30 dni ( do 20 lutego )');
});

// No answer is prepared for the PATCH, so the removal fails. The params mark the flow as coming
// from sharing; without them BACK on the result would leave the flow.
test('a change that the operator refuses is told, and the way leads back to the list', async () => {
  await open([managed], {}, { source: 'SharingFlow' });
  await press('600 300 101');
  screen.getByText('Babcia');
  await press('Usuń znajomego');
  screen.getByRole('header', { name: 'Nie udało się zlecić usunięcia numeru' });
  await press('Wstecz');
  screen.getByRole('button', { name: '600 300 101' });
});

/**
 * A gateway timeout does not say whether the change was made. Both answers are functions, because
 * the body of a Response can be read only once.
 */
const lost = () => new Response('<html>', { status: 504 });
/**
 * The connection is not there any more, as when another phone has already changed it.
 */
const quicker = () => Response.json({ status: 404 }, { status: 404 });

// The fifth value is what the list holds afterwards: nothing once given up or declined, the active
// connection once accepted. It is the list that turns the failed answer into a success.
test.each([
  ['is given up', managed, 'Usuń znajomego', `/${own}/status`, [], /^Zlecenie usunięcia/],
  ['is taken', invitation, 'Potwierdź', '/invitation/status', [managed], /^Zlecenie zarządzania/],
  ['is declined', invitation, 'Anuluj', '/invitation/status', [], /^Zlecenie anulowania/],
])(
  'a number %s, also when the answer was lost or another phone was quicker',
  async (_how, one, button, path, left, title) => {
    for (const answer of [lost, quicker]) {
      const answers: Record<string, unknown> = { [`PATCH ${list}${path}`]: answer() };
      const { unmount } = await open([one], answers);
      await press('600 300 101');
      // Changed between opening and pressing, so the view starts with the old connection and the
      // check after the failed PATCH finds the new state.
      answers[`GET ${list}`] = { subscriptions: left };
      await press(button);
      screen.getByRole('header', { name: title });
      // Clears the screen, so that the second round cannot find the title of the first.
      unmount();
    }
  },
);

// Here the list still holds the connection after the lost answer, so the outcome stays open. The
// customer is sent to UnknownOutcomeView with the place that EndButton names, and not to the error
// result.
test('a number of which nobody knows whether it was given up is no failure', async () => {
  const { opened } = await open([managed], { [`PATCH ${list}/${own}/status`]: lost() });
  await press('600 300 101');
  await press('Usuń znajomego');
  expect(opened).toHaveBeenLastCalledWith('UnknownOutcomeView', { place: 'numbers' });
});
