/*
 * Runs the top-up screens as a customer would, with a simulated device and canned answers to the
 * requests. Most tests open the form through `open`, fill it with `fillIn`, and then look at the
 * texts on screen or at the orders that `orders` reads back from the request mock. The helpers
 * share one payer, whose number is part of the request paths. Labels are matched in Polish, so a
 * changed translation can fail a test whose logic still holds.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { LoginType, switchCurrentLoginContext } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton } from '@/ui-kit';

import { topUpsGroup } from './TopUpsGroup';
import { useTopUps } from './useTopUps';

// The phone book belongs to a shared device object, so contacts set by one test would otherwise
// reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  device.contacts = undefined;
});
afterEach(() => jest.useRealTimers());

const payer = '48600100101';
const path = `/api/v1/subscription/${payer}`;
/**
 * Puts the given numbers on a single account. One number leaves the customer no other payer to
 * choose, two give a choice.
 */
const accountOf = (...numbers: string[]) => ({
  'GET /api/v1/sso/client': {
    accounts: [account('1', { subscriptions: numbers.map((msisdn) => ({ msisdn })) })],
  },
});
const offer = (topUpAllowed: boolean) => ({
  [`GET ${path}/top-ups`]: { topUpAllowed, availableAmounts: [{ amount: 10 }, { amount: 20 }] },
});
/**
 * The status stands both in the body and on the response itself. `refusal(429)` without codes
 * gives an empty `errors` list.
 */
const refusal = (status: number, ...codes: string[]) =>
  Response.json({ status, errors: codes.map((code) => ({ code })) }, { status });

/**
 * `answers` is spread last, so a test replaces a default by using the same key. A key set to
 * `undefined` replaces it as well, which is how a test takes an answer away.
 */
const open = (answers: Record<string, unknown> = {}) =>
  openGroup(topUpsGroup, 'TopUpsView', {
    context: { msisdn: payer, billAccountCode: '1' },
    elsewhere: ['SelectContextView'],
    answers: {
      ...accountOf(payer),
      ...offer(true),
      [`POST ${path}/top-up/availability`]: { available: true },
      ...answers,
    },
  });
/**
 * Picks 20 from the offered 10 and 20 and leaves the type alone, so an order made this way carries
 * the form's own default type.
 */
const fillIn = async (number = '600100103') => {
  fireEvent.changeText(screen.getByLabelText(/^Numer telefonu, na/), number);
  await press(/20/, 'radio');
  await press('Dalej');
};
/**
 * Keeps only the POSTs to the order path itself; the availability check goes to a longer path and
 * is not counted. The bodies come back parsed, in the order they were sent.
 */
const orders = ({ request }: Awaited<ReturnType<typeof open>>) =>
  request.mock.calls
    .filter(([url, options]) => url === `${path}/top-up` && options?.method === 'POST')
    .map(([, options]) => JSON.parse(options!.body as string) as object);

test('what is missing is said at the field', async () => {
  const view = await open();
  const missing = ['Wpisz 9 cyfrowy numer telefonu', 'Kwota jest wymagana'];
  await press('Dalej');
  missing.forEach((text) => screen.getByText(text));
  await fillIn();
  missing.forEach((text) => expect(screen.queryByText(text)).toBeNull());
  // One order in total: the first press, with both fields empty, must not have sent any. The nine
  // digits typed have gained the prefix 48, and 'automatic' is the type nobody touched.
  expect(orders(view)).toEqual([{ prepaidMsisdn: '48600100103', amount: 20, type: 'automatic' }]);
});

test('a number of which nobody knows whether it may pay is not told that it may not', async () => {
  // The offer has no answer here, so permission stays unknown. The form then has to offer a retry
  // with its button disabled, which is different from an offer that says no.
  await open({ [`GET ${path}/top-ups`]: undefined });
  expect(screen.getByRole('button', { name: 'Dalej' })).toBeDisabled();
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
});

test.each([
  ['is done', { [`POST ${path}/top-up`]: { nextTopUpDate: '2026-02-01' } }, /^Pierwsze doładowanie/],
  ['is refused', { [`POST ${path}/top-up`]: refusal(400, 'any') }, 'Nie udało się zlecić doładowania'],
  [
    'cannot be checked',
    { [`POST ${path}/top-up/availability`]: undefined },
    'Nie udało się zlecić doładowania',
  ],
])('an order that %s', async (_name, answers, text) => {
  await open(answers);
  await fillIn();
  screen.getByText(text);
});

// The availability check succeeds but says no. That must stop the order, so the list of orders is
// empty, while the typed number stays for another try.
test('a number of another network keeps the form', async () => {
  const view = await open({ [`POST ${path}/top-up/availability`]: { available: false } });
  await fillIn();
  screen.getByText('Podany numer telefonu nie jest obsługiwany przez sieć Zorvo');
  await press('Spróbuj ponownie');
  expect(screen.getByLabelText(/^Numer telefonu, na/)).toHaveDisplayValue('600100103');
  expect(orders(view)).toEqual([]);
});

describe('a code', () => {
  // The last case matters most: 'otp_invalid' together with a second code is told as a general
  // failure, not as a wrong code. A 429 counts as blocked even without any code.
  test.each([
    [refusal(400, 'otp_invalid'), 'Kod jest nieprawidłowy'],
    [refusal(400, 'otp_blocked'), /^Konto zostało zablokowane/],
    [refusal(429), /^Konto zostało zablokowane/],
    [refusal(400, 'otp_invalid', 'other'), 'Nie udało się zlecić doładowania'],
  ])('that is refused', async (answer, text) => {
    // This refusal asks for a code and so leads from the form to the code screen.
    const view = await open({ [`POST ${path}/top-up`]: refusal(400, 'otp_verification_needed') });
    await fillIn();
    await press('Wyślij ponownie');
    screen.getByRole('header', { name: /^4-.?cyfrowy kod/ });

    // The body of a `Response` can be read just once, so each request gets a clone of its own.
    view.request.mockImplementation(() => Promise.resolve(answer.clone()));
    // The message arrives from outside React, hence `act`. Nothing is typed or pressed afterwards:
    // the code is read from the text and sent by itself.
    act(() => globalThis.simulatedDevice?.receiveSms?.('Kod: 1234'));
    await settle();
    // The form's first order went out without a code, so only the latest one is checked.
    expect(orders(view).at(-1)).toMatchObject({ otp: '1234', prepaidMsisdn: '48600100103' });
    screen.getByText(text);
  });

  test('that was wrong is not told as such beside a new one', async () => {
    const view = await open({ [`POST ${path}/top-up`]: refusal(400, 'otp_verification_needed') });
    await fillIn();
    // Holds for one request, the order with the code. The later wish for a new code meets the
    // earlier answer again.
    view.request.mockResolvedValueOnce(refusal(400, 'otp_invalid'));
    act(() => globalThis.simulatedDevice?.receiveSms?.('Kod: 1234'));
    await settle();
    screen.getByText('Kod jest nieprawidłowy');
    await press('Wyślij ponownie');
    expect(screen.queryByText('Kod jest nieprawidłowy')).toBeNull();
  });

  /** The customer has asked for a new code, and it is here before the operator's answer. */
  async function receiveEarly() {
    const view = await open({ [`POST ${path}/top-up`]: refusal(400, 'otp_verification_needed') });
    await fillIn();
    // The promise runs its function at once, so `answer` is set by the time the mock is in place;
    // the `!` tells the compiler so.
    let answer!: (response: Response) => void;
    // Keeps the next request open until the test calls `answer`, which lets the message overtake
    // it.
    view.request.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    await press('Wyślij ponownie');
    act(() => globalThis.simulatedDevice?.receiveSms?.('Kod: 1234'));
    await settle();
    return { view, answer };
  }

  test('that comes before the answer to the wish for it counts', async () => {
    const { view, answer } = await receiveEarly();
    // The operator confirms that a code is needed, and the one received earlier must now be used
    // without a second message.
    answer(refusal(400, 'otp_verification_needed'));
    await settle();
    expect(orders(view).at(-1)).toMatchObject({ otp: '1234' });
  });

  test('orders nothing when the wish for a new one was refused: the customer hears of that alone', async () => {
    const { view, answer } = await receiveEarly();
    // Further requests would succeed from here on. An order wrongly sent with the early code would
    // therefore show a success instead of the failure expected below.
    view.request.mockImplementation(() => Promise.resolve(Response.json({ nextTopUpDate: '2026-02-01' })));
    answer(refusal(400, 'any'));
    await settle();
    expect(orders(view)).not.toContainEqual(expect.objectContaining({ otp: '1234' }));
    screen.getByText('Nie udało się zlecić doładowania');
  });
});

// The second number on the account is what makes the alert offer a choice instead of a way out.
test('a number that may not pay can be changed for another number, not for an agreement', async () => {
  const { opened } = await open({ ...accountOf(payer, '48600100102'), ...offer(false) });
  screen.getByText('Ten numer telefonu nie może zostać użyty do doładowania.');
  await press('Wybierz inny numer');
  // Matched in part, because the params also carry the `onClose` function.
  const choice = { filter: 'Postpaid', onlyMsisdns: true };
  expect(opened).toHaveBeenLastCalledWith('SelectContextView', expect.objectContaining(choice));
});

test('where no other number can pay, the customer stays with the form or leaves it', async () => {
  await open(offer(false));
  // Here nothing lies below the form, which the navigator tells.
  const leaves = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // This is the alert's cancel button: it closes the alert and navigates nowhere, so nothing is
  // logged.
  await press('Wyjdź');
  expect(leaves).not.toHaveBeenCalled();
  // The number is still not allowed, so the form's button brings the alert back. Its OK goes back,
  // and with no screen below that logs exactly one error.
  await press('Dalej');
  await press('OK');
  expect(leaves).toHaveBeenCalledTimes(1);
  leaves.mockRestore();
});

test('a number comes from the phone book', async () => {
  device.contacts = [{ name: 'Babcia', phoneNumbers: ['+48 600 100 103'] }];
  await open();
  await press('Wyszukaj w książce telefonicznej');
  // "123" is too short for a number, so the tile must refuse it and keep the list open.
  fireEvent.changeText(screen.getByLabelText('Szukaj'), '123');
  await press('Dodaj numer telefonu do zasilenia');
  screen.getByText('Wpisz 9 cyfrowy numer telefonu');
  fireEvent.changeText(screen.getByLabelText('Szukaj'), 'babc');
  await settle();
  await press('Babcia', 'radio');
  await press('Dalej');
  const field = () => screen.getByLabelText(/^Numer telefonu, na/);
  expect(field()).toHaveDisplayValue('600100103');

  // The same contact is picked again after the field was edited by hand, so a pick has to win even
  // when it repeats the last one.
  fireEvent.changeText(field(), '600100104');
  await press('Wyszukaj w książce telefonicznej');
  await press('Babcia', 'radio');
  await press('Dalej');
  expect(field()).toHaveDisplayValue('600100103');
});

// Calls the hook in a small component of its own, where the offered amounts can be changed
// directly. An amount of 0 stands for no choice: it goes from 0 to 50, and back to 0 once only 10
// is offered.
test('an amount that another payer does not offer is no choice any more', () => {
  function Form() {
    const [amounts, setAmounts] = useState([10, 50]);
    const { amount, setAmount } = useTopUps(payer, amounts);
    return (
      <>
        <PrimaryButton onPress={() => setAmount(50)}>{`Kwota ${amount}`}</PrimaryButton>
        <PrimaryButton onPress={() => setAmounts([10])}>Inny numer</PrimaryButton>
      </>
    );
  }
  renderScreen(<Form />);
  fireEvent.press(screen.getByText('Kwota 0'));
  screen.getByText('Kwota 50');
  fireEvent.press(screen.getByText('Inny numer'));
  screen.getByText('Kwota 0');
});

test('the history shows what runs first, and a running top-up can be ended', async () => {
  const topUp = (status: string, topUpDate: string, type = 'automatic') => ({
    type,
    status,
    topUpDate,
    createdDate: topUpDate,
    prepaidMsisdn: '48600100103',
    amount: 20,
  });
  // A 204 response may not have a body, hence the `null`.
  const { request } = await openGroup(topUpsGroup, 'TopUpHistoryView', {
    context: { msisdn: payer, billAccountCode: '1' },
    answers: {
      ...accountOf(payer),
      [`GET ${path}/top-ups/history`]: {
        topUps: [
          topUp('done', '2026-01-05', 'single'),
          topUp('done', '2026-03-05'),
          topUp('active', '2026-02-05'),
        ],
      },
      [`DELETE ${path}/top-up`]: new Response(null, { status: 204 }),
    },
  });
  const dates = () => screen.getAllByText(/ 2026$/).map(({ props }) => props.children);
  // The active top-up of February leads although March is later; the finished ones follow, newest
  // first.
  expect(dates()).toEqual(['5 lutego 2026', '5 marca 2026', '5 stycznia 2026']);
  await press('Jednorazowe');
  expect(dates()).toEqual(['5 stycznia 2026']);
  await press('Cykliczne');
  await press('Doładowanie cykliczne');
  await press('Zrezygnuj');
  // The number to end travels in the query, and the payer in the path.
  expect(request).toHaveBeenCalledWith(`${path}/top-up?prepaidMsisdn=48600100103`, expect.anything());
  screen.getByText('Zlecenie wyłączenia doładowania cyklicznego zostało przyjęte');
});

// No contacts are set, so the link shows its alert, and OK there leads to the settings and ends
// the session. The login context has to survive that as AUTOMATIC.
test('whom the mobile network has signed in it signs in again after a visit to the settings', async () => {
  const { getState } = await openGroup(topUpsGroup, 'TopUpsView', {
    context: { msisdn: payer, billAccountCode: '1' },
    actions: [switchCurrentLoginContext(LoginType.AUTOMATIC)],
    answers: { ...accountOf(payer), ...offer(true), 'DELETE /oauth/v1/logout': {} },
  });
  await press('Wyszukaj w książce telefonicznej');
  await press('OK');
  expect(getState().auth).toMatchObject({ loggedIn: false, currentLoginContext: LoginType.AUTOMATIC });
});
