/*
 * Walks through the proof from the start screen: a code is sent, it arrives as a simulated SMS,
 * and the PESEL is looked up. These steps all post to the same availability path and differ only
 * in their body. `openProof` therefore answers them from one queue, in the order they are sent,
 * and records the bodies for comparison.
 */
import { act, screen } from '@testing-library/react-native';

import { setSelectedSubscription } from '@/core/store';
import { openGroup, press, settle } from '@/test/openGroup';

import { esimGroup } from '../EsimGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Without a code, `errors` is `undefined` and drops out of the JSON, so the refusal gives no
 * reason.
 */
const refusal = (code?: string) =>
  Response.json({ status: 400, errors: code ? [{ code }] : undefined }, { status: 400 });

/** The operator's answer to each request for the availability, in turn. */
async function openProof(...answers: (object | Response)[]) {
  const view = await openGroup(esimGroup, 'StartEsimExchangeView', {
    elsewhere: ['AuthenticatedHomeView'],
    actions: [setSelectedSubscription({ msisdn: '600100101', type: 'physical', simCardNumber: '1' })],
  });
  const bodies: unknown[] = [];
  // Only the availability path uses up an answer; other requests get an empty object. The number
  // is stored as 600100101 but appears in the path with 48 in front.
  view.request.mockImplementation((url, options) => {
    if (url !== '/api/v1/subscription/48600100101/e-sim/availability')
      return Promise.resolve(Response.json({}));
    bodies.push(JSON.parse(options?.body as string));
    // Once the queue is empty the answer is `{}`, which has no `available` and so does not count
    // as a yes.
    const answer = answers.shift() ?? {};
    return Promise.resolve(answer instanceof Response ? answer : Response.json(answer));
  });
  // Leads to the entry of the code, which sends the first request as it appears.
  await press('Dalej');
  return { ...view, bodies };
}

async function receiveCode(text: string) {
  act(() => globalThis.simulatedDevice?.receiveSms?.(text));
  await settle();
}

/**
 * This refusal is what a successful sending looks like. The body of a response can be read only
 * once, so the tests pass clones of it.
 */
const sent = refusal('otp_verification_needed');
const processType = 'customer_authorization';

test('the code goes to the card, and a wrong one is told', async () => {
  // The three answers belong to the sending, to 123456 and to 654321.
  const { bodies } = await openProof(sent.clone(), refusal('otp_invalid'), { available: true });
  screen.getByText('Wpisz kod wysłany na numer 600 100 101.');
  expect(bodies).toEqual([{ processType }]);

  await receiveCode('Kod Zorvo: 123456');
  screen.getByText('Kod jest nieprawidłowy');
  await receiveCode('Kod Zorvo: 654321');
  screen.getByRole('header', { name: 'W kolejnym kroku sprawdzimy PESEL' });
  expect(bodies.slice(1)).toEqual([
    { processType, otp: '123456' },
    { processType, otp: '654321' },
  ]);
});

// The first two codes share one alert.
test.each([
  ['client_locked', 'Autoryzacja zablokowana'],
  ['too_many_requests', 'Autoryzacja zablokowana'],
  ['subscriber_blocked', 'Błąd'],
  [undefined, 'Błąd'],
])('a code that cannot be sent is no secret: %s', async (code, title) => {
  await openProof(refusal(code));
  screen.getByText(title);
  await press('Rozumiem');
});

test.each([
  ['is free', { available: true }, 'Gotowe. \nPESEL nie jest zastrzeżony. '],
  ['allows no exchange', { available: false }, 'Niepowodzenie'],
  ['is restricted', refusal('customer_personal_id_restricted'), 'Niestety, PESEL jest zastrzeżony'],
  ['cannot be looked up', refusal(), 'Przepraszamy, nie udało się sprawdzić numeru PESEL'],
])('the PESEL %s', async (_result, answer, title) => {
  // The queue holds the sending, the accepted code and then the result for the PESEL.
  const { bodies } = await openProof(sent.clone(), { available: true }, answer);
  await receiveCode('123456');
  await press('Rozumiem i kontynuuję');
  screen.getByRole('header', { name: title });
  expect(bodies.at(-1)).toEqual({ processType: 'external_verification' });
});

test('after a failure the proof starts again from the beginning', async () => {
  const { bodies } = await openProof(sent.clone(), { available: true }, refusal(), sent.clone());
  await receiveCode('123456');
  await press('Rozumiem i kontynuuję');
  await press('Zacznij jeszcze raz');
  await press('Dalej');
  // The last body has no `otp`, so a new code was asked for instead of an old one being checked.
  expect(bodies.at(-1)).toEqual({ processType });
});
