/*
 * Runs the postal address screens of the profile group against prepared answers, keyed by method
 * and path. The tests press and type by visible Polish text, then check what the screen says and
 * which bodies were posted. Several of them change an answer while a screen is open, so the order
 * of open, change and press matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setMainFLowNavigator } from '@/core/store';
import { useNotificationNavigation } from '@/shell/links';
import { loadedScreen } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, pressTwice, settle } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Has no method in front, because it serves twice: with "POST " before it as the key of an answer,
 * and alone as the end of the URL in sent().
 */
const save = '/api/v1/account/billing-account/1/correspondence-address';
const address = {
  street: 'Lipowa 12/3',
  streetName: 'Lipowa',
  streetNumber: '12',
  localNumber: '3',
  postalCode: '00-001',
  city: 'Warszawa',
};

const list = 'GET /api/v1/sso/client/correspondence-addresses';

const refused = (status: number) => Response.json({ status }, { status });

/**
 * The account and its address belong together through the code '1', which is also part of the save
 * path. Change one and the others must follow.
 */
const answersFor = (type: string, ownershipModel = 'private') => ({
  'GET /api/v1/sso/client': { accounts: [account('1', { type, ownershipModel })] },
  [list]: {
    accounts: [{ billAccountCode: '1', status: 'active', address }],
  },
});

async function open(type: string, ownershipModel = 'private', answer = refused(500)) {
  const answers: Record<string, unknown> = { ...answersFor(type, ownershipModel), [`POST ${save}`]: answer };
  const view = await openGroup(profileGroup, 'PersonalDataGroup', { answers });
  // The first press chooses the kind of data in the menu, the second one the account's entry in
  // the list, which opens the form.
  await press('Adres domowy');
  await press('Adres domowy');
  // Reads the calls anew each time, so a later sent() also holds the earlier posts. That is how
  // the retry test sees two bodies.
  const sent = () =>
    (view.request.mock.calls as [string, RequestInit][])
      .filter(([url, { method }]) => method === 'POST' && url.endsWith(save))
      .map(([, { body }]) => JSON.parse(body as string) as object);
  return { ...view, answers, sent };
}

async function type(label: string, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await settle();
}

// Postpaid gets the aggregated form and Mix the detailed one. Only the edited field differs in the
// body: ' Polna ' goes out as 'Polna', and the fields of the other shape are sent along as they
// were.
test.each([
  ['in one line', 'Postpaid', 'Ulica, numer domu, numer mieszkania', 'aggregated', 'street'],
  ['street and house apart', 'Mix', 'Ulica', 'detailed', 'streetName'],
])('an address is sent %s, and once more after a failure', async (_how, account, label, kind, field) => {
  const { sent } = await open(account);
  // Nothing differs from the saved address yet, so there is nothing to save.
  expect(screen.getByRole('button', { name: 'Zapisz' })).toBeDisabled();
  await type(label, ' Polna ');
  // Two quick presses must give one post.
  await pressTwice('Zapisz');
  const expected = { ...address, type: kind, [field]: 'Polna' };
  expect(sent()).toEqual([expected]);

  // The retry leads back to the form, which starts from the draft kept with the failure. An equal
  // second body proves that nothing typed was lost.
  await press('Spróbuj ponownie');
  await press('Zapisz');
  expect(sent()).toEqual([expected, expected]);
});

test('what is wrong stands under its field, and nothing is sent', async () => {
  const { sent } = await open('Postpaid');
  // '00-01' is one digit short, and the lone blank in the next field counts as empty after
  // trimming, so each of the two rules is broken once.
  await type('Kod pocztowy', '00-01');
  await type('Miejscowość', ' ');
  await press('Zapisz');
  screen.getByText('Niepoprawny format kodu pocztowego');
  screen.getByText('Pole nie może być puste');
  expect(sent()).toEqual([]);
});

// The form hands the account to the refusal check only when it is restricted. With 'managed', a
// 403 therefore ends on the failure screen and not in the alert about permissions.
test('who manages an account for somebody hears of a refusal as of any failure', async () => {
  await open('Postpaid', 'managed', refused(403));
  await type('Miejscowość', 'Gdynia');
  await press('Zapisz');
  screen.getByRole('header', { name: 'Przepraszamy, nie udało się zlecić zmiany' });
});

test('a message about the e-mail address leaves a half typed postal address as it is', async () => {
  // The listener takes the place of AccountView just to get hold of the deep link handler, which
  // only a hook can give. It is assigned on each render, so the latest handler is called.
  let follow = (_link: string) => undefined as void;
  const Listener = () => {
    follow = useNotificationNavigation().handleDeeplink;
    return null;
  };
  const group = [
    ...profileGroup.filter(({ name }) => name !== 'AccountView'),
    loadedScreen('AccountView', Listener, { titleKey: null }),
  ];
  await openGroup(group, 'AccountView', {
    answers: { ...answersFor('Postpaid'), 'GET /api/v1/sso/client/emails': {} },
    actions: [setMainFLowNavigator(true)],
  });
  act(() => follow('app://personal_data_correspondence_address'));
  await settle();
  await press('Adres domowy');
  await type('Miejscowość', 'Sopot');

  // The second link arrives while 'Sopot' is typed but not saved. The form has to stay mounted
  // beneath the e-mail list, since the text lives only in its state.
  act(() => follow('app://personal_data_email'));
  await settle();
  screen.getByRole('header', { name: 'Adres e-mail' });
  // From the list to the kinds of data, and from there to the form.
  await press('Wstecz');
  await press('Wstecz');
  expect(screen.getByLabelText('Miejscowość')).toHaveProp('value', 'Sopot');
});

// A 504 with an HTML body does not tell whether the change was made, so the form looks at the list
// again. 'pending' counts as success. 'active' with the old city, Warszawa against the typed
// Gdynia, proves nothing, so an alert appears and the form stays.
test.each([
  ['was taken', 'pending', 'Zmiana została zlecona', 'Gotowe'],
  ['may be sent again', 'active', 'Błąd', 'Zapisz'],
])('an address whose answer was lost %s', async (_what, status, text, button) => {
  const { answers } = await open('Postpaid', 'private', new Response('<html>', { status: 504 }));
  await type('Miejscowość', 'Gdynia');
  // Set only after the form has opened, so that the new status is first seen by the request that
  // follows the lost answer.
  answers[list] = { accounts: [{ billAccountCode: '1', status, address }] };
  await press('Zapisz');
  screen.getByText(text);
  screen.getByRole('button', { name: button });
});
