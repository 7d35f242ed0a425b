/*
 * Walks through the sharing flow as a customer would, from the introduction to the result, against
 * prepared server answers. The tests change those answers between steps, then check the screen,
 * the bodies of the PUT requests and the routes opened outside the group. Besides the plain course
 * they cover wrong and late codes, lost answers, refusals and numbers already shared.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { device } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { openGroup, press, pressTwice, settle } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  // The clock stands at noon on 31 January 2026, as months count from 0. The 30 days then run past
  // the end of February, which the first test relies on.
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 12) });
  // The same number in two spellings, under two names: whichever is chosen, the operator has to
  // get 48600300101.
  device.contacts = [
    { name: 'Dziadek', phoneNumbers: ['600300101'] },
    { name: 'Babcia', phoneNumbers: ['+48 600 300 101'] },
  ];
});
afterEach(() => jest.useRealTimers());

const [first, second] = ['48600100101', '48600100102'];
const list = '/api/v1/sso/connected-subscriptions';
const shareFirst = `PUT ${list}/${first}`;
/**
 * Without a code the errors field is undefined and so drops out of the JSON, which gives a refusal
 * that states no reason.
 */
const refusal = (code?: string) =>
  Response.json({ status: 400, errors: code ? [{ code }] : undefined }, { status: 400 });
const shared = (donor: string, status: string) => ({
  donor,
  recipient: '48600300101',
  mode: 'shared',
  status,
});

/**
 * Opens the flow with two numbers of the customer's own. The returned answers object stays in use,
 * so a test can replace an entry for the requests that follow. By default, sharing the first
 * number asks for a code.
 */
async function open(subscriptions: object[] = []) {
  const answers: Record<string, unknown> = {
    'GET /api/v1/sso/client': {
      accounts: [account('1', { subscriptions: [{ msisdn: first }, { msisdn: second }] })],
    },
    [`GET ${list}`]: { subscriptions },
    [shareFirst]: refusal('otp_verification_needed'),
  };
  const view = await openGroup(profileGroup, 'SharingGroup', {
    answers,
    elsewhere: ['ManageNumbersGroup', 'UnknownOutcomeView'],
  });
  // Reads the calls afresh each time and keeps the PUT bodies in the order of sending, so the GET
  // requests for lists don't count.
  const sent = () =>
    view.request.mock.calls
      .filter(([, options]) => options?.method === 'PUT')
      .map(([, options]) => JSON.parse(options?.body as string) as unknown);
  return { ...view, answers, sent };
}

/**
 * Goes as far as the form for rights and duration. The first number needs no tap, because the
 * picker has it chosen already.
 */
async function chooseBabcia() {
  await press('Dalej');
  await press('Gotowe');
  await press(/Babcia/, 'radio');
  await press('Dalej');
}

/**
 * The whole code goes into the first digit's field, and its completion submits it without a
 * button.
 */
async function enterCode(code: string) {
  fireEvent.changeText(screen.getAllByLabelText(/Wpisz cyfrę kodu/)[0]!, code);
  await settle();
}

test('a number is shared for a month with somebody from the phone book', async () => {
  const { answers, sent } = await open();
  await chooseBabcia();
  screen.getByRole('header', { name: 'Babcia' });
  // Neither the last day of a month nor a short February changes how long 30 days are.
  screen.getByRole('radio', { name: '30 dni (2 marca)' });
  // Two presses must make one request: the check below expects one body without a code and one
  // with it.
  await pressTwice('Wyślij');
  // Replaced before the code is entered, since entering it sends the request at once.
  answers[shareFirst] = {};
  await enterCode('123456');
  screen.getByRole('header', { name: 'Zlecenie udostępnienia numeru zostało wysłane' });

  const scope = { duration: 30, privilege: 'read', recipient: '48600300101' };
  expect(sent()).toEqual([scope, { otp: '123456', ...scope }]);

  // The new invitation has to be in the answer before the press, because the screen that follows
  // shows the list.
  answers[`GET ${list}`] = { subscriptions: [shared(first, 'pending')] };
  await press('Gotowe');
  screen.getByRole('header', { name: 'Oczekujące' });
  screen.getByText('600 100 101');
  expect(screen.queryByRole('button', { name: /^Awatar/ })).toBeNull();
});

test('a typed number may change things for ever', async () => {
  const { sent } = await open();
  await press('Dalej');
  await press('Gotowe');
  await press('Dodaj numer telefonu');
  const field = screen.getByLabelText(/^Numer telefonu/);
  // Eight digits are one too few, so the button stays disabled until the ninth is there.
  fireEvent.changeText(field, '60030010');
  expect(screen.getByRole('button', { name: 'Dalej' })).toBeDisabled();
  fireEvent.changeText(field, '600300101');
  await press('Dalej');
  screen.getByRole('header', { name: '600 300 101' });
  await press('Dostęp do modyfikacji', 'radio');
  await press('Nieograniczony', 'radio');
  await press('Wyślij');
  // An unlimited sharing is sent as a duration of 0.
  expect(sent()).toEqual([{ duration: 0, privilege: 'management', recipient: '48600300101' }]);
});

test('a wrong code is said beside it, and a new one may be asked for', async () => {
  const { answers, sent } = await open();
  await chooseBabcia();
  await press('Wyślij');
  answers[shareFirst] = refusal('otp_invalid');
  await enterCode('000000');
  screen.getByText('Kod jest nieprawidłowy');

  answers[shareFirst] = refusal('otp_verification_needed');
  await press('Wyślij ponownie');
  expect(screen.queryByText('Kod jest nieprawidłowy')).toBeNull();

  // The answer is held back until the test calls it. The promise runs its executor at once, so the
  // function is assigned before its first use, which the exclamation mark tells the type checker.
  let answer!: (response: Response) => void;
  answers[shareFirst] = new Promise<Response>((resolve) => (answer = resolve));
  await press('Wyślij ponownie');
  // The text message is quicker than the answer.
  act(() => globalThis.simulatedDevice?.receiveSms?.('Kod Zorvo: 654321.'));
  await settle();
  // The four are the first wish, the wrong code and two requests for a new one. The code from the
  // text message is not among them: it waits until the request under way is answered.
  expect(sent()).toHaveLength(4);

  // The held request already has its own promise, so this entry serves the one after it, which
  // carries the waiting code.
  answers[shareFirst] = {};
  answer(refusal('otp_verification_needed'));
  await settle();
  expect(sent().at(-1)).toMatchObject({ otp: '654321' });
  screen.getByRole('header', { name: /^Zlecenie/ });
});

// The counterpart of the case above: the code arrives during the request too, but the answer is a
// refusal, and the waiting code must be dropped. The PUT answer is set to success beforehand, so a
// code sent by mistake would get through and be noticed.
test('nobody is invited with a code that came while the wish for a new one was refused', async () => {
  const { answers, sent } = await open();
  await chooseBabcia();
  await press('Wyślij');
  let answer!: (response: Response) => void;
  answers[shareFirst] = new Promise<Response>((resolve) => (answer = resolve));
  await press('Wyślij ponownie');
  act(() => globalThis.simulatedDevice?.receiveSms?.('Kod Zorvo: 654321.'));
  await settle();
  answers[shareFirst] = {};
  answer(refusal('client_locked'));
  await settle();
  screen.getByText(/^Spróbuj ponownie później/);
  expect(sent()).not.toContainEqual(expect.objectContaining({ otp: '654321' }));
});

test('when no new code could be sent the last one still counts', async () => {
  const { answers } = await open();
  await chooseBabcia();
  await press('Wyślij');
  // A body that is not JSON gives no error code. Together with the missing otp, that is the case
  // in which the code's screen shows an alert and stays open.
  answers[shareFirst] = new Response('<html>', { status: 504 });
  await press('Wyślij ponownie');
  screen.getByText(/^Przepraszamy wystąpił błąd techniczny/);
  answers[shareFirst] = {};
  await enterCode('123456');
  screen.getByRole('header', { name: /^Zlecenie/ });
});

test('nobody turns back from an invitation that is under way: its rights would not be those that the form then shows', async () => {
  const { answers } = await open();
  await chooseBabcia();
  await press('Dostęp do modyfikacji', 'radio');
  await press('Wyślij');
  let answer!: (response: Response) => void;
  answers[shareFirst] = new Promise<Response>((resolve) => (answer = resolve));
  await enterCode('123456');
  // Both ways back are tried while the answer is outstanding: the button on the screen must be
  // gone, and the system's back press must have no effect.
  expect(screen.queryByRole('button', { name: 'Wstecz' })).toBeNull();
  act(() => globalThis.simulatedDevice!.pressBack!());
  answer(Response.json({}));
  await settle();
  screen.getByRole('header', { name: /^Zlecenie/ });
});

// The list of shared numbers is still empty here, so nothing shows whether the invitation came
// through, and the customer is led to the screen for unknown outcomes.
test('an invitation whose answer is lost is not told as failed: somebody may have the number', async () => {
  const { answers, opened } = await open();
  await chooseBabcia();
  await press('Wyślij');
  answers[shareFirst] = new Response('<html>', { status: 504 });
  await enterCode('123456');
  expect(opened).toHaveBeenLastCalledWith('UnknownOutcomeView', { place: 'numbers' });
});

test('an invitation whose answer is lost shows among the shared numbers, and so has come through', async () => {
  const { answers } = await open();
  await chooseBabcia();
  await press('Wyślij');
  answers[shareFirst] = new Response('<html>', { status: 504 });
  // The same lost answer as in the test before, but now the list has the number, which is enough
  // to report a success.
  answers[`GET ${list}`] = { subscriptions: [shared(first, 'pending')] };
  await enterCode('123456');
  screen.getByRole('header', { name: 'Zlecenie udostępnienia numeru zostało wysłane' });
});

// The rows cover a refusal with a text of its own, one whose code has none, and one without a
// code. The last two share the default text and button.
test.each([
  [
    'account_not_supported',
    'Podany numer telefonu nie jest obsługiwany przez sieć Zorvo',
    'Spróbuj ponownie',
  ],
  ['client_locked', /^Spróbuj ponownie później/, 'Gotowe'],
  [undefined, /^Spróbuj ponownie później/, 'Gotowe'],
])('the refusal "%s" is explained and leads back to the choice of a person', async (code, text, button) => {
  const { answers } = await open();
  await chooseBabcia();
  // Set before the first wish is sent, so the refusal comes in place of the request for a code.
  answers[shareFirst] = refusal(code);
  await press('Wyślij');
  screen.getByText(text);
  expect(screen.queryByRole('button', { name: 'Wstecz' })).toBeNull();
  await press(button);
  screen.getByRole('radio', { name: /Babcia/ });
});

test('only a number that nobody else has can be shared, however the operator writes it', async () => {
  // The donor is written without 48 and the invitation was rejected; the number still counts as
  // taken, and only the second one is offered and chosen.
  await open([shared('600100101', 'rejected')]);
  await press('Dalej');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(screen.getByRole('radio', { name: '600 100 102' })).toBeChecked();
});

// An active and a pending sharing use up both numbers, so the picker gives way to the information
// tile with its disabled button.
test('with nothing left to share the customer can look at what is shared', async () => {
  const { opened } = await open([shared(first, 'active'), shared(second, 'pending')]);
  await press('Dalej');
  screen.getByText('Brak numerów do udostępnienia');
  expect(screen.getByRole('button', { name: 'Gotowe' })).toBeDisabled();
  await press('Sprawdź, czym zarządzasz');
  expect(opened).toHaveBeenCalledWith('ManageNumbersGroup', { source: 'SharingFlow' });
});
