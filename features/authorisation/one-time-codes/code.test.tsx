/*
 * Covers the one-time code from choosing a contact to the added number or agreement. Each test
 * replays onboarding events to reach the step, fills the store as the number form would have done,
 * and renders one screen with canned answers. Codes arrive through the simulated device instead of
 * being typed. The closing tests deal with answers that got lost, where the list of the customer's
 * accounts decides whether the addition took place.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import {
  saveSsoContactType,
  saveSsoSecret,
  updatePhoneNumber,
  updatePhonePrefix,
  type SsoContact,
} from '@/core/store';
import type { OnboardingEvent } from '@/shell/machines';

import { OtpSelectorView } from './OtpSelectorView';
import { OtpSSOView } from './OtpSSOView';
import { refusal, renderStep } from '../testing/renderStep';

const personalId = '90010112349';
const number = '/api/v2/sso/account/subscription/48600100105';
/**
 * The slashes of RAT/1/2026 become underscores in the path, while the request body keeps them.
 */
const agreement = '/api/v1/sso/account/installment/RAT_1_2026';
const account = '/api/v1/sso/account/billing-account/20001001';
const encrypted = expect.stringMatching(/^.{344}$/);

/**
 * Event lists stand for the way to a screen and are joined in order: first how the number was
 * proved, then how the code is delivered.
 */
const byPesel: OnboardingEvent[] = [{ type: 'MSISDN' }, { type: 'VerifyMsisdn' }];
const byCode: OnboardingEvent[] = [{ type: 'MSISDN' }, { type: 'SwitchToZK5' }, { type: 'VerifyMsisdn' }];
const oneContact: OnboardingEvent[] = [
  { type: 'RequireAdditionalVerification' },
  { type: 'SingleVerificationMethodEnabled' },
];
const contacts: OnboardingEvent[] = [
  { type: 'SetSsoContactDataResponse', ssoContactDataResponse: { phone: '48******105', email: 'a***@b.pl' } },
  { type: 'RequireAdditionalVerification' },
  { type: 'MultipleVerificationMethodsEnabled' },
];
/**
 * One of the two ids is left empty, and that decides whether the agreement or the account is
 * addressed. The sole contact is an e-mail address, and the list ends at the selector; a further
 * `Success` leads on to the code.
 */
const byAgreement = (installmentId: string, accountId: string): OnboardingEvent[] => [
  { type: 'Installments' },
  { type: 'SetInstallmentsVerifyMethod', ssoInstallmentsVerifyMethod: 'INSTALLMENT' },
  { type: 'SetInstallmentsData', ssoInstallmentsFormData: { installmentId, accountId, personalId } },
  { type: 'SetSsoContactDataResponse', ssoContactDataResponse: { email: 'a***@b.pl' } },
  { type: 'Next' },
];

/**
 * Puts into the store what the number form leaves there. For a number, the secret is the PESEL or
 * the code, in line with the events used.
 */
const proved = (secret: string, contact: SsoContact = { type: 'sms', value: '+48*** *** 105 ' }) => [
  updatePhonePrefix('+48'),
  updatePhoneNumber('600100105'),
  saveSsoSecret(secret),
  saveSsoContactType(contact),
];

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Wrapped in `act` because the message changes React state from outside any rendered control.
 */
const receiveCode = (text: string) => act(() => globalThis.simulatedDevice?.receiveSms?.(text));

// The rows differ in what the PUT carries besides the code: a number sends both proof fields with
// one left empty, an agreement sends the PESEL and its id, and an account the PESEL alone.
test.each<[string, OnboardingEvent[], string, string, object]>([
  ['a number by its PESEL', [...byPesel, ...oneContact], personalId, number, { personalId, password: '' }],
  [
    'a number by its code',
    [...byCode, ...oneContact],
    '1234',
    number,
    { personalId: '', password: encrypted },
  ],
  [
    'an agreement',
    [...byAgreement('RAT/1/2026', ''), { type: 'Success' }],
    '',
    agreement,
    { personalId, installmentId: 'RAT/1/2026' },
  ],
  ['an account', [...byAgreement('', '20001001'), { type: 'Success' }], '', account, { personalId }],
])('a code from a text message adds %s', async (_what, events, secret, path, body) => {
  const { flow, sent } = await renderStep(<OtpSSOView />, {
    events,
    actions: proved(secret),
    answers: { [`PUT ${path}`]: {} },
  });
  // Seven digits arrive and the first six are taken: 1234567 is sent as 123456.
  receiveCode('Kod Zorvo: 1234567');
  await waitFor(() => expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: 'SuccessSSOView' }));
  expect(sent()).toEqual([[`PUT ${path}`, { otp: '123456', ...body }]]);
});

// The first two codes have words of their own, shown on the screen. The unknown one brings up the
// default alert, which is closed at the end.
test.each([
  ['otp_invalid', 'Kod jest nieprawidłowy'],
  ['otp_expired', 'Kod wygasł'],
  ['something_new', /^Przepraszamy wystąpił błąd techniczny/],
])('a code refused with %s is asked for again', async (code, message) => {
  const { flow } = await renderStep(<OtpSSOView />, {
    events: [...byPesel, ...oneContact],
    actions: proved(personalId),
    answers: { [`PUT ${number}`]: refusal(code) },
  });
  receiveCode('123456');
  await screen.findByText(message);
  expect(flow.getState().matches('SSOAuthorizationProcess.OtpProcess.OtpSSOView')).toBe(true);
  if (code === 'something_new') press('Rozumiem');
});

// The customer proves a number, goes back twice and takes up an agreement. The store still holds
// the number and its PESEL, so the request has to follow the flow's present state and not those
// leftovers.
test('an agreement’s new code is not asked for the number that was tried before', async () => {
  const path = `POST ${agreement}/additional-verification`;
  const { sent } = await renderStep(<OtpSSOView />, {
    events: [
      ...byPesel,
      ...oneContact,
      { type: 'BACK' },
      { type: 'BACK' },
      ...byAgreement('RAT/1/2026', ''),
      { type: 'Success' },
    ],
    actions: proved(personalId, { type: 'email', value: 'a***@b.pl' }),
    answers: { [path]: { status: 'otp' } },
  });
  press('Wyślij ponownie');
  await waitFor(() => expect(sent().map(([name]) => name)).toEqual([path]));
});

// The first row repeats the verification, the second asks the chosen contact again and names its
// type. Passing undefined as the contact makes `proved` fall back to its default, the text
// message.
test.each<[string, OnboardingEvent[], SsoContact | undefined, string, object]>([
  ['the proof', oneContact, undefined, 'verification', {}],
  [
    'the choice of a contact',
    [...contacts, { type: 'Success' }],
    { type: 'email', value: 'a***@b.pl' },
    'additional-verification',
    { password: '', contactType: 'email' },
  ],
])('a new code comes the way of the first one: by %s', async (_way, events, contact, step, more) => {
  // The refusal is deliberate: its alert marks the moment when the request has been answered and
  // can be compared.
  const { sent } = await renderStep(<OtpSSOView />, {
    events: [...byPesel, ...events],
    actions: proved(personalId, contact),
    answers: { [`POST ${number}/${step}`]: refusal('client_locked') },
  });
  press('Wyślij ponownie');
  await screen.findByText('Autoryzacja zablokowana');
  press('Rozumiem');
  expect(sent()).toEqual([[`POST ${number}/${step}`, { processType: 'verification', personalId, ...more }]]);
});

test('the code goes to the contact that the customer picks', async () => {
  const { flow, sent, getState } = await renderStep(<OtpSelectorView />, {
    events: [...byCode, ...contacts],
    actions: proved('1234'),
    answers: { [`POST ${number}/additional-verification`]: {} },
  });
  // The record holds 48******105; the screen groups it and puts the plus sign in front.
  screen.getByText('+48 *** *** 105');
  fireEvent.press(screen.getByRole('radio', { name: /^Adres e-mail/ }));
  press('Dalej');
  await waitFor(() =>
    expect(flow.getState().matches('SSOAuthorizationProcess.OtpProcess.OtpSSOView')).toBe(true),
  );
  // The number was proved by its code, so the request for the e-mail has to carry the code
  // encrypted anew.
  const [[, body]] = sent() as [[string, object]];
  expect(body).toEqual({ processType: 'verification', password: encrypted, contactType: 'email' });
  expect(getState().ssoAuthorization.contactType).toMatchObject({ type: 'email', value: 'a***@b.pl' });
});

// The request succeeds, but its status says that verification is still due, so no code is on its
// way. The customer gets the default alert and stays at the selector.
test('an agreement’s code that was not sent keeps the customer at the choice', async () => {
  const { flow, sent } = await renderStep(<OtpSelectorView />, {
    events: byAgreement('RAT/1/2026', ''),
    answers: { [`POST ${agreement}/additional-verification`]: { status: 'additional_verification' } },
  });
  // Nothing is picked first: the only contact is selected already, as the `contactType` of the
  // request shows.
  press('Dalej');
  await screen.findByText(/^Przepraszamy wystąpił błąd techniczny/);
  press('Rozumiem');
  expect(flow.getState().matches('SSOAuthorizationProcess.OtpProcess.OtpSelectorView')).toBe(true);
  expect(sent()).toEqual([
    [
      `POST ${agreement}/additional-verification`,
      { personalId, contactType: 'email', installmentId: 'RAT/1/2026' },
    ],
  ]);
});

// Runs in two rounds. In the first the PUT ends in a 504 and the account with the number is not
// yet authorised, so an error is shown. In the second the code is refused as invalid, yet the
// account is authorised by then, and that counts as success.
test('a code whose answer is lost is looked up: it may have added the number, and is good only once', async () => {
  const owned = { billAccountCode: '1', subscriptions: [{ msisdn: '48600100105' }], isAuthorized: false };
  // This account is authorised from the start but holds a number ending in 106. It must not be
  // taken for the one being added.
  const other = { billAccountCode: '2', subscriptions: [{ msisdn: '48600100106' }], isAuthorized: true };
  const answers: Record<string, unknown> = {
    [`PUT ${number}`]: new Response('<html>', { status: 504 }),
    'GET /api/v1/sso/client': { accounts: [owned, other] },
  };
  const { flow, request } = await renderStep(<OtpSSOView />, {
    events: [...byPesel, ...oneContact],
    actions: proved(personalId),
    answers,
  });
  receiveCode('Kod Zorvo: 123456');
  await screen.findByText(/błąd techniczny/);

  // Changes the very object that the canned answer refers to, so the next lookup reports the
  // account as authorised.
  owned.isAuthorized = true;
  // Fetched before the mock is replaced. Looked up inside the new function, it would be that
  // function itself and call itself without end.
  const answer = request.getMockImplementation()!;
  request.mockImplementation((url, options) =>
    options?.method === 'PUT' ? Promise.resolve(refusal('otp_invalid')) : answer(url, options),
  );
  receiveCode('Kod Zorvo: 123456');
  await waitFor(() => expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: 'SuccessSSOView' }));
});

// The customer typed FV/1/2026, while the account lists the agreement as RAT/1/2026. The names
// cannot be matched, so after the lost answer the addition is told from the extra agreement in the
// list.
test('an agreement that is named by its first invoice was added when the customer has one more', async () => {
  const { flow } = await renderStep(<OtpSSOView />, {
    events: [...byAgreement('FV/1/2026', ''), { type: 'Success' }],
    answers: {
      'PUT /api/v1/sso/account/installment/FV_1_2026': new Response('<html>', { status: 504 }),
      'GET /api/v1/sso/client': {
        accounts: [{ billAccountCode: '1', isAuthorized: true, agreements: [{ id: 'RAT/1/2026' }] }],
      },
    },
  });
  receiveCode('Kod Zorvo: 123456');
  await waitFor(() => expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: 'SuccessSSOView' }));
});
