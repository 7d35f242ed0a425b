/*
 * Runs the contact e-mail screens from the list through the form and the code to the result,
 * against prepared answers. The answer to the save request decides which way a test goes, and some
 * tests replace it halfway to play a second attempt. The cases mirror the branches on refusal
 * codes, ownership and lost answers in the two e-mail hooks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Serves only as a key among the answers, so unlike in the address tests the method is part of it.
 */
const save = 'POST /api/v1/account/billing-account/1/email';
/**
 * Without codes the list of errors is empty. With two codes neither counts, because a code is
 * heeded only when it is the sole reason.
 */
const refused = (status: number, ...codes: string[]) =>
  Response.json({ status, errors: codes.map((code) => ({ code })) }, { status });

/**
 * `rest` alters the account and `email` its entry in the list. Both are spread last, so they win
 * over the defaults. The screen for an unknown outcome lies outside the group, so a test learns of
 * it through `opened`.
 */
async function open(answer: unknown, rest = {}, email = {}) {
  const answers: Record<string, unknown> = {
    'GET /api/v1/sso/client': {
      accounts: [account('1', { ownershipModel: undefined, ...rest })],
    },
    'GET /api/v1/sso/client/emails': {
      accounts: [{ billAccountCode: '1', email: 'ola@example.com', status: 'active', ...email }],
    },
    [save]: answer,
  };
  const view = await openGroup(profileGroup, 'PersonalDataGroup', {
    answers,
    elsewhere: ['UnknownOutcomeView'],
  });
  await press('Adres e-mail');
  return { ...view, answers };
}

/**
 * Also presses save, so each call is one full attempt at the step the form is in.
 */
async function type(label: RegExp, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await press('Zapisz');
}

test('an address is sent once it is good and has been typed twice', async () => {
  const { request } = await open(new Response(null, { status: 204 }));
  // Counts only posts with a body, over the whole test so far.
  const sent = () => request.mock.calls.filter(([, options]) => options?.method === 'POST' && options.body);
  await press('ola@example.com');
  await type(/^Adres e-mail/, '');
  screen.getByText('Email nie może być pusty');
  await type(/^Adres e-mail/, 'nowa@example');
  screen.getByText('Niepoprawny adres e-mail');
  // The capital N matters twice: the confirmation in small letters must still match, and the body
  // must carry the address as it was typed in the first field.
  await type(/^Adres e-mail/, 'Nowa@example.com');
  await type(/^Potwierdź/, 'inna@example.com');
  screen.getByText('Adresy email nie są takie same');
  // Cuts off earlier posts, so that only those made by the last press are compared.
  const before = sent().length;
  await type(/^Potwierdź/, 'nowa@example.com');
  expect(
    sent()
      .slice(before)
      .map(([, options]) => options?.body),
  ).toEqual(['{"email":"Nowa@example.com"}']);
  screen.getByText('Zmiana została zlecona');
});

// The four rows take different ways through the refusal check: a sole consent code, a 403 that the
// ownership explains, a 403 that it does not, and a consent code that is not alone. The last two
// end in the general alert.
test.each([
  [
    'a consent is missing',
    refused(400, 'unstated_consent'),
    {},
    'Aktualizacja danych niedostępna',
    'Nie teraz',
  ],
  ['the account is managed', refused(403), { ownershipModel: 'managed' }, 'Brak uprawnień', 'Zamknij'],
  ['it is not said why', refused(403), { ownershipModel: 'owner' }, 'Błąd', 'Rozumiem'],
  ['there are several reasons', refused(400, 'unstated_consent', 'other'), {}, 'Błąd', 'Rozumiem'],
])('when %s, the customer hears so and the form stays', async (_why, answer, account, text, close) => {
  await open(answer, account);
  await press('ola@example.com');
  // The field already holds the current address, so the first save only brings up the
  // confirmation. The post follows from the second one.
  await press('Zapisz');
  await type(/^Potwierdź/, 'ola@example.com');
  screen.getByText(text);
  await press(close);
  screen.getByRole('button', { name: 'Zapisz' });
});

// The address is still shown as text, but not as a button, so the form cannot be reached from it.
test.each([
  ['a change under way', {}, { status: 'pending' }, 'ola@example.com'],
  ['a prepaid account', { type: 'Prepaid' }, {}, 'ola@example.com'],
])('%s leaves nothing to edit', async (_what, account, email, text) => {
  await open(undefined, account, email);
  screen.getByText(text);
  expect(screen.queryByRole('button', { name: text })).toBeNull();
});

// Ten minutes pass, yet there are just two requests: the first load and one repeat. This guards
// against endless polling while the status stays 'pending'.
test('a change under way is asked for once more, and not for ever', async () => {
  const { request } = await open(undefined, {}, { status: 'pending' });
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(request.mock.calls.filter(([url]) => url.endsWith('/sso/client/emails'))).toHaveLength(2);
});

// The alert comes with the press on the entry itself, before anything is typed or sent.
test('a restricted account says so', async () => {
  await open(undefined, { ownershipModel: 'restricted' }, { email: '' });
  await press('Ustaw adres e-mail');
  screen.getByText('Brak uprawnień');
  await press('Zamknij');
  screen.getByText('600 100 101');
});

// The first answer opens the code screen. Asking for a new code then fails with 500, which must
// show an alert and not the error result, because the code sent earlier may still work. The 204
// afterwards plays that code being accepted.
test('a code that could not be sent again leaves the screen for the one that was', async () => {
  const { answers } = await open(refused(400, 'otp_verification_needed'));
  await press('ola@example.com');
  await press('Zapisz');
  await type(/^Potwierdź/, 'ola@example.com');
  answers[save] = refused(500);
  await press('Wyślij ponownie');
  await press('Rozumiem');
  answers[save] = new Response(null, { status: 204 });
  // All four digits go into the first box at once. The full length starts the check, so no button
  // is pressed.
  fireEvent.changeText(screen.getAllByLabelText(/cyfrę kodu/)[0]!, '1234');
  await settle();
  screen.getByText('Zmiana została zlecona');
});

// After a 504 the list of e-mails is read again. The new address in it, or a 'pending' status with
// the old one, counts as done. The old address with 'active' settles nothing and leads to the
// screen for an unknown outcome.
test.each([
  ['shows', 'nowa@example.com', 'active', 'AddressEmailResultView'],
  ['is under way', 'ola@example.com', 'pending', 'AddressEmailResultView'],
  ['does not show', 'ola@example.com', 'active', 'UnknownOutcomeView'],
])('a code whose answer was lost has not run out: the new address %s', async (_how, email, status, end) => {
  const { answers, opened } = await open(refused(400, 'otp_verification_needed'));
  await press('ola@example.com');
  await type(/^Adres e-mail/, 'nowa@example.com');
  await type(/^Potwierdź/, 'nowa@example.com');
  answers[save] = new Response('<html>', { status: 504 });
  // Replaced only now, because the way to the form needed the entry with the old address.
  answers['GET /api/v1/sso/client/emails'] = { accounts: [{ billAccountCode: '1', email, status }] };
  fireEvent.changeText(screen.getAllByLabelText(/cyfrę kodu/)[0]!, '1234');
  await settle();
  if (end === 'UnknownOutcomeView') expect(opened).toHaveBeenLastCalledWith(end, { place: 'contacts' });
  else screen.getByText('Zmiana została zlecona');
});

test('accounts that did not come are asked for again: the list is not empty', async () => {
  // The answer with the accounts is left out at first. The entry in the e-mail list alone must not
  // pass for a customer without accounts, so a retry is offered, and it works once the answer is
  // added.
  const answers: Record<string, unknown> = {
    'GET /api/v1/sso/client/emails': {
      accounts: [{ billAccountCode: '1', email: 'ola@example.com', status: 'active' }],
    },
  };
  await openGroup(profileGroup, 'PersonalDataGroup', { answers });
  await press('Adres e-mail');
  answers['GET /api/v1/sso/client'] = { accounts: [account('1')] };
  await press('Spróbuj ponownie');
  screen.getByText('ola@example.com');
});

// Here the accounts did arrive and are none. An empty list therefore gives an explanation under
// the heading and not a retry.
test.each(['Adres e-mail', 'Adres domowy'])(
  'whoever has no account with the operator yet reads what the %s is for',
  async (title) => {
    await openGroup(profileGroup, 'PersonalDataGroup', {
      answers: {
        'GET /api/v1/sso/client': { accounts: [] },
        'GET /api/v1/sso/client/emails': { accounts: [] },
        'GET /api/v1/sso/client/correspondence-addresses': { accounts: [] },
      },
    });
    await press(title);
    screen.getByRole('header', { name: title });
    screen.getByText(new RegExp(`^${title} jest używany`));
  },
);
