import { fireEvent, screen } from '@testing-library/react-native';

import { openGroup, press } from '@/test/openGroup';

import { payTvGroup } from './PayTvGroup';

jest.mock('@/core/crypto', () => ({
  // Gives only the length away, which is enough to tell whether the password was trimmed before
  // encryption.
  usePasswordEncryption: () => (password: string) => Promise.resolve(`encrypted ${password.length}`),
}));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const client = '/api/v1/sevrabox/client';
const consent = 'Zgadzam się na wymianę danych.';
const refusal = (code?: string) =>
  Response.json({ status: 400, errors: code ? [{ code }] : undefined }, { status: 400 });

const linkable = { crossConnectionAvailability: 'ruvudoru_available', accounts: [] };
const linked = { accounts: [{ id: '1' }] };

/**
 * Entries in others come last and so replace the default answers. The same object is returned, so
 * a test can still change an answer later.
 */
async function open(canLink: boolean, others: Record<string, unknown> = {}) {
  const answers: Record<string, unknown> = {
    [`GET ${client}`]: canLink ? linkable : linked,
    'GET /api/v1/sevrabox/consent': { content: consent },
    [`POST ${client}`]: {},
    [`DELETE ${client}`]: {},
    ...others,
  };
  const view = await openGroup(payTvGroup, 'SevraboxSetupGroup', { answers });
  // Reads of the client share this address but carry no method, so the filter leaves only changes.
  // One without a body is listed as ['DELETE', undefined].
  const sent = () =>
    view.request.mock.calls
      .filter(([url, options]) => url.endsWith(client) && options?.method)
      .map(([, options]) => [options?.method, options?.body && JSON.parse(options.body as string)]);
  return { ...view, answers, sent };
}

const field = (label: RegExp) => screen.getByLabelText(label);

/**
 * Both texts have spaces around them, so the tests also show what is trimmed.
 */
async function fillIn() {
  fireEvent.changeText(field(/^Adres e-mail/), ' zofia@example.com ');
  fireEvent.changeText(field(/^Hasło, /), ' tajne ');
  await press(consent, 'checkbox');
}

test('an account is linked with its address, its encrypted password and the consent', async () => {
  const { sent } = await open(true);
  await press('Dalej');
  await fillIn();
  await press('Potwierdź');
  // ' tajne ' has seven characters, so "encrypted 5" shows that the spaces were dropped first.
  expect(sent()).toEqual([['POST', { email: 'zofia@example.com', password: 'encrypted 5' }]]);
  screen.getByRole('header', { name: /Sevra Box włączona/ });
  // The result state does not handle BACK, so no way back is offered.
  expect(screen.queryByRole('button', { name: 'Wstecz' })).toBeNull();
});

test('all that is missing is said at once, and nothing is sent', async () => {
  const { sent } = await open(true);
  await press('Dalej');
  await press('Potwierdź');
  screen.getByText('Niepoprawny adres e-mail');
  screen.getByText('Podaj hasło');
  screen.getByHintText(/^Potwierdzenie zgody jest niezbędne/);

  await fillIn();
  expect(screen.queryByText(/^Niepoprawny|^Podaj hasło/)).toBeNull();
  expect(screen.queryByHintText(/^Potwierdzenie zgody/)).toBeNull();
  // Accept was pressed only while the form was empty, so this proves that the refused press sent
  // nothing.
  expect(sent()).toEqual([]);
});

// A code without a text of its own and a refusal without a code end in the same general alert.
test.each([
  ['account_locked', 'Konto Sevrabox jest zablokowane'],
  ['invalid_consent_status', 'Zgoda została wyrażona wcześniej'],
  ['never_heard_of', 'Błąd'],
  [undefined, 'Błąd'],
])('the refusal "%s" is explained, and the customer can correct the form', async (code, title) => {
  await open(true, { [`POST ${client}`]: refusal(code) });
  await press('Dalej');
  await fillIn();
  await press('Potwierdź');
  screen.getByText(title);
  await press('Rozumiem');
  // The field keeps the text as typed, spaces included: trimming touches only what is sent.
  expect(field(/^Adres e-mail/).props).toMatchObject({ value: ' zofia@example.com ' });
});

test.each([
  ['can link an account', linkable, 'W Kolejnym kroku:', 0],
  ['has linked one', linked, 'Klauzula informacyjna', 1],
  ['can do neither', {}, /^Tego już nie ma w ofercie/, 0],
])('who %s is told so once it is known', async (_who, known, text, consents) => {
  // The first read gets no usable answer, so the flow offers a retry, and the answer set below is
  // what that retry finds.
  const { answers } = await open(true, { [`GET ${client}`]: undefined });
  expect(screen.queryByRole('checkbox')).toBeNull();
  answers[`GET ${client}`] = known;
  await press('Spróbuj ponownie');
  screen.getByText(text);
  // Of the three screens reached here only the withdrawal has a checkbox, hence the counts 0, 1
  // and 0.
  expect(screen.queryAllByRole('checkbox')).toHaveLength(consents);
});

test('the consent is taken back by unticking it', async () => {
  const { sent } = await open(false);
  expect(screen.getByRole('button', { name: 'Dalej' })).toBeDisabled();
  await press(consent, 'checkbox');
  await press('Dalej');
  expect(sent()).toEqual([['DELETE', undefined]]);
  screen.getByRole('header', { name: /Sevra Box wyłączona/ });
});

test.each([
  ['given', true, linked, /Sevra Box włączona/],
  ['taken back', false, linkable, /Sevra Box wyłączona/],
])(
  'a consent that was %s is not told as failed when the answer is lost',
  async (_what, linking, now, title) => {
    // One response serves both entries, since each case sends only one of the two requests.
    const lost = new Response('<h1>504</h1>', { status: 504 });
    const { answers } = await open(linking, { [`POST ${client}`]: lost, [`DELETE ${client}`]: lost });
    if (linking) {
      await press('Dalej');
      await fillIn();
    } else await press(consent, 'checkbox');
    // Set before the press, because the lost answer makes the app read the client again. When
    // linking, it finds an account, so getFirstStep gives "WithDrawConsent" and the consent counts
    // as given.
    answers[`GET ${client}`] = now;
    await press(linking ? 'Potwierdź' : 'Dalej');
    screen.getByRole('header', { name: title });
  },
);

test.each([true, false])(
  'the full clause leads back to where it was opened (linking: %s)',
  async (linking) => {
    await open(linking);
    if (linking) await press('Dalej');
    await press(/^Zobacz pełną treść/);
    screen.getByRole('header', { name: 'Odbiorcy danych' });
    await press('Wstecz');
    screen.getByRole('checkbox', { name: consent });
    // Both screens show the same checkbox, but only the linking form has this button, so it tells
    // which one came back.
    expect(screen.queryByRole('button', { name: 'Potwierdź' }) !== null).toBe(linking);
  },
);

test('the way back from the form is the presentation', async () => {
  await open(true);
  await press('Dalej');
  await press('Wstecz');
  screen.getByText('W Kolejnym kroku:');
});

test.each([
  ['the consent has no text', { 'GET /api/v1/sevrabox/consent': {} }],
  ['the consent cannot be taken back', { [`DELETE ${client}`]: refusal() }],
])('the customer is told when %s', async (_what, answers) => {
  await open(false, answers);
  // Without a consent text no checkbox appears and the failure shows by itself. In the other case
  // the withdrawal must first be sent.
  if (screen.queryByRole('checkbox')) {
    await press(consent, 'checkbox');
    await press('Dalej');
  }
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
});
