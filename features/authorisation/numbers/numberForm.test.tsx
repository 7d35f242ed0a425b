/*
 * Drives the number form through its rendered fields and buttons, then checks three things: the
 * requests that left, the state of the onboarding flow and the words on the screen. `open` renders
 * the form in its first mode with canned answers keyed by method and path, and `submit` goes on to
 * type a PESEL and press the button. Requests run on after the press, so the tests wait for their
 * outcome before they compare anything.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { selectSsoSecret } from '@/core/store';
import { device } from '@/platform/simulatedDevice';

import { AuthorizationSSOView } from './AuthorizationSSOView';
import { refusal, renderStep } from '../testing/renderStep';

const personalId = '90010112349';
/**
 * The path holds the number with its country code and without a plus sign. No test types a valid
 * number: 600100105 is what the form is filled with at the start.
 */
const verification = 'POST /api/v2/sso/account/subscription/48600100105/verification';
const confirmation = 'PUT /api/v2/sso/account/subscription/48600100105';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const field = (name: RegExp) => screen.getByLabelText(name);
/**
 * The `MSISDN` event brings the flow to this form before it is rendered; the form takes its mode
 * from the flow's context.
 */
const open = (answers?: Record<string, unknown>) =>
  renderStep(<AuthorizationSSOView />, { events: [{ type: 'MSISDN' }], answers });

/**
 * Leaves the telephone field as it was filled in. It returns right after the press, so the answer
 * has not been dealt with yet when the caller goes on.
 */
async function submit(answers: Record<string, unknown>) {
  const view = await open(answers);
  fireEvent.changeText(field(/^PESEL/), personalId);
  press('Dalej');
  return view;
}

// The operator's pages lie beside the app.
Object.assign(globalThis, { location: { origin: 'https://tarvik.example' } });

// Eight digits are one short of a Polish number, and ten are one short of a PESEL. Changing the
// mode must drop both messages, since the second field now asks for something else.
test('what is wrong stands under each field, and nothing is sent', async () => {
  const { sent } = await open();
  fireEvent.changeText(field(/^Numer telefonu/), '60010010');
  fireEvent.changeText(field(/^PESEL/), '9001011234');
  press('Dalej');
  screen.getByText('Wpisz numer telefonu');
  screen.getByText('Wpisz numer pesel');

  press(/^Autoryzacja za pomocą/);
  expect(screen.queryByText('Wpisz numer telefonu')).toBeNull();
  // Trimming takes off outer spaces only, so the gap in the middle stays and the value reaches the
  // validator as typed.
  fireEvent.changeText(field(/kodu PUK/), '12 34');
  press('Dalej');
  screen.getByText('Zbyt mała liczba znaków');
  expect(sent()).toEqual([]);
});

// Each row gives the status, the contacts on record, the state that must follow and the one-time
// flag. Contacts are looked up for `additional_verification` alone. In the last row a phone of one
// space and an empty e-mail both count as missing, so the flow ends at the error screen instead of
// the selector.
test.each([
  ['otp', {}, { OtpProcess: { OtpSSOView: 'Form' } }, false],
  ['one_time_otp', {}, { OtpProcess: { OtpSSOView: 'Form' } }, true],
  ['additional_verification', { email: 'a***@b.pl' }, { OtpProcess: 'OtpSelectorView' }, false],
  ['additional_verification', { phone: ' ', email: '' }, 'ErrorSSoInstallmentView', false],
])('the answer %s with the contacts %j leads on', async (status, contacts, state, isOneTimeOtp) => {
  const { flow, sent, getState } = await submit({
    [verification]: { status },
    'GET /api/v1/sso/account/subscription/48600100105/contact-data': contacts,
  });
  await waitFor(() => expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: state }));
  expect(flow.getState().context.isOneTimeOtp).toBe(isOneTimeOtp);
  // The contact lookup of the last two rows is a GET and does not show up in `sent()`, so one POST
  // is expected in every row.
  expect(sent()).toEqual([[verification, { processType: 'verification', personalId }]]);
  // The secret must outlive the form, because the later steps prove the number again from the
  // store.
  expect(selectSsoSecret(getState())).toBe(personalId);
});

test('a code of the number is enough: it leaves encrypted, and success is said once the number is added', async () => {
  const { flow, sent } = await open({ [verification]: { status: 'success' }, [confirmation]: {} });
  press(/^Autoryzacja za pomocą/);
  fireEvent.changeText(field(/kodu PUK/), '1234');
  press('Dalej');
  await waitFor(() => expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: 'SuccessSSOView' }));
  // Matches any 344 characters on one line. The four typed digits cannot pass for that, so a code
  // sent in plain text would fail here.
  const password = expect.stringMatching(/^.{344}$/);
  expect(sent()).toEqual([
    [verification, { processType: 'verification', password }],
    [confirmation, { otp: '', personalId: '', password }],
  ]);
});

// In PESEL mode the second request does not repeat the PESEL: `personalId` is empty, and an
// encrypted password goes along all the same.
test('a number that its PESEL is enough for is added without a secret', async () => {
  const { sent } = await submit({ [verification]: { status: 'success' }, [confirmation]: {} });
  const password = expect.stringMatching(/^.{344}$/);
  // Until the second request has left, `sent()[1]` is undefined and the comparison throws, which
  // makes `waitFor` try again.
  await waitFor(() => expect(sent()[1]).toEqual([confirmation, { otp: '', personalId: '', password }]));
});

// The verification passes but the PUT is refused, so `verifyNumber` rejects and `goOn` never gets
// to send `Success`.
test('a number that could not be added is not called added', async () => {
  const { flow } = await submit({ [verification]: { status: 'success' }, [confirmation]: refusal() });
  await screen.findByText(/^Wprowadzone dane są nieprawidłowe/);
  press('Rozumiem');
  expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: 'AuthorizationSSOView' });
});

// The form goes through three modes here: PESEL, code, and PESEL again for a reminder. The first
// and the last share one stored value, which is why the typed PESEL comes back, while the code
// field starts empty. The reminder differs from the first mode in its process type,
// `restore_password`.
test('a forgotten code is asked for with the PESEL that was typed already', async () => {
  const { sent } = await open({ [verification]: { status: 'otp' } });
  fireEvent.changeText(field(/^PESEL/), personalId);
  press(/^Autoryzacja za pomocą/);
  expect(field(/kodu PUK/)).toHaveProp('value', '');
  press(/^Nie pamiętasz/);
  expect(field(/^PESEL/)).toHaveProp('value', personalId);
  press('Dalej');
  await waitFor(() =>
    expect(sent()).toEqual([[verification, { processType: 'restore_password', personalId }]]),
  );
});

// Each row names the refusal, the alert's title and its buttons. `something_new` stands for a code
// without a text of its own, which gets the default title.
test.each([
  ['wrong_personal_id', 'Podane dane są niezgodne', ['Rozumiem']],
  ['client_locked', 'Autoryzacja zablokowana', ['Rozumiem']],
  ['something_new', 'Błąd', ['Rozumiem']],
  ['no_billing_account', 'Podany numer nie może zostać dodany', ['Spróbuj ponownie']],
  ['not_personal_account', 'Niepoprawne dane', ['Logowanie dla Firm', 'Rozumiem']],
  ['personal_id_assigned_to_sso_account', 'Użyj innego Konta Zorvo', ['Wyloguj', 'Zamknij']],
])('%s is put in words, with a way out, and the form stays', async (code, title, buttons) => {
  const { flow } = await submit({ [verification]: refusal(code) });
  await screen.findByText(title);
  buttons.forEach((name) => screen.getByRole('button', { name }));
  // The last button of each row is the one that closes the alert and leaves the customer on the
  // form. For the assigned PESEL that is `Zamknij`, not the one that logs out.
  press(buttons.at(-1)!);
  expect(flow.getState().value).toEqual({ SSOAuthorizationProcess: 'AuthorizationSSOView' });
  expect(field(/^PESEL/)).toHaveProp('value', personalId);
});

test.each([
  ['customer_account_inactive', 'Doładuj konto', /^https:\/\/tarvik\.example\/top-up\/doladowanie/],
  ['customer_account_unregistered', 'Zarejestruj numer', /^https:\/\/zorvo\.example\/rejestracja$/],
])('%s can be mended on a page of the operator', async (code, button, address) => {
  // The simulated device is shared by the tests of this file, so pages opened by an earlier row
  // have to be cleared first.
  device.opened = [];
  await submit({ [verification]: refusal(code) });
  await screen.findByText('Zamknij');
  press(button);
  await waitFor(() => expect(device.opened).toEqual([expect.stringMatching(address)]));
});

test('without a PESEL on record the way leads to the code of the number', async () => {
  await submit({ [verification]: refusal('no_personal_id_assigned_to_bill_account_use_zk4_authorization') });
  await screen.findByText('Nie znamy Twojego numeru PESEL');
  press('Przejdź');
  // `getByLabelText` throws when nothing matches, so finding the field is the assertion: the form
  // has moved to the code mode.
  field(/kodu PUK/);
});

test('a failure is reported without what the customer typed', async () => {
  const { request } = await submit({ [verification]: refusal('wrong_personal_id') });
  await screen.findByText('Podane dane są niezgodne');
  press('Rozumiem');
  // `find` may yield undefined and the mock's call type is wider, hence the cast. A missing event
  // would fail on the next statement.
  const event = request.mock.calls.find(([url]) => url.includes('/event')) as unknown as [
    string,
    { body: string },
  ];
  // Compares just the listed fields, so others, such as a trace id, may be there too. The number
  // is reported without its country code.
  expect(JSON.parse(event[1].body)).toMatchObject({
    eventType: 'sso_account_authorization',
    ssoAuthorizationType: 'PESEL',
    msisdn: '600100105',
    actionResult: { error: { code: 'wrong_personal_id', title: 'Podane dane są niezgodne' }, status: 400 },
  });
  // Searches the whole serialised body, so a PESEL would be caught in whatever field it turned up.
  expect(event[1].body).not.toContain(personalId);
});
