/*
 * Opens the consent screens against canned answers and judges them by what is on screen and what
 * was posted. A case starts from a list with at most one consent, opens it where there is one, and
 * then gives or withdraws it. The helpers lay a case's own answers over the defaults and read back
 * the decisions that were sent. The cases cover the question before a discount is lost, refusals,
 * lost answers and the wait for the operator. The clock is faked, so polling takes no real time.
 */
import { act, screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { openGroup, press, pressTwice } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
// Puts back the real clock and the spied console, so that nothing replaced in one case reaches the
// next.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const path = '/api/v1/subscription/48600100101/consents';
/**
 * By default a consent counts towards a discount, so withdrawing it raises the question. Passing
 * false as the second argument takes that reason away.
 */
const consent = (state: string, discountEligible = true) => ({
  id: 'offers',
  documentId: 'offers-2026',
  consentType: 'marketing',
  level: 'subscription',
  title: 'Oferty',
  content: 'Wyślemy Ci oferty.',
  state,
  discountEligible,
});

/**
 * The answers of a case are spread last, so they replace a default under the same key; undefined
 * there makes that load fail. The ownership model goes into both the context and the account, so
 * the two agree.
 */
const open = (shown: object[], { answers = {}, ownershipModel = 'private' } = {}) =>
  openGroup(profileGroup, 'ManageConsentsGroup', {
    context: { msisdn: '48600100101', billAccountCode: '1', ownershipModel },
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { ownershipModel })],
      },
      'GET /api/v1/sso/client/discounts': {
        accounts: [
          { subscriptions: [{ msisdn: '48600100101', discounts: [{ type: 'Marketing', status: true }] }] },
        ],
      },
      [`GET ${path}`]: { consents: shown },
      [`POST ${path}`]: new Response(null, { status: 204 }),
      ...answers,
    },
  });

/**
 * The list is loaded from the same path, so the method has to tell a change from a load. The
 * result has one entry for each POST: [] means that nothing was sent, a length of 1 that one
 * request went out.
 */
const decisions = (request: jest.Mock) =>
  (request.mock.calls as [string, RequestInit][])
    .filter(([url, { method }]) => method === 'POST' && url.endsWith(path))
    .map(([, { body }]) => (JSON.parse(body as string) as { consentDecisions: object[] }).consentDecisions);

test.each([
  ['would', {}],
  ['may, as far as is known,', { 'GET /api/v1/sso/client/discounts': undefined }],
])('who %s lose a discount is asked before a consent is withdrawn', async (_who, answers) => {
  const { request } = await open([consent('selected')], { answers });
  await press(/Oferty/);
  await press('Wycofaj zgodę');
  // The first press may only bring up the question. An entry here would mean that the consent was
  // withdrawn before the customer confirmed.
  expect(decisions(request)).toEqual([]);
  await press('Potwierdzam');
  expect(decisions(request)).toEqual([
    [
      {
        id: 'offers',
        documentId: 'offers-2026',
        type: 'marketing',
        level: 'subscription',
        decision: 'not_selected',
      },
    ],
  ]);
  screen.getByText('Zlecenie wycofania zgody zostało przyjęte do realizacji');
});

test.each([
  ['withdrawn without a discount', consent('selected', false), 'Wycofaj zgodę'],
  ['given', consent('not_selected'), 'Wyraź zgodę'],
])('a consent is %s at once', async (_how, shown, button) => {
  const { request } = await open([shown]);
  await press(/Oferty/);
  // The second press comes while the first change may still be under way, and must not send
  // another.
  await pressTwice(button);
  expect(decisions(request)).toHaveLength(1);
});

const refusal = { [`POST ${path}`]: Response.json({ status: 403 }, { status: 403 }) };

test.each([
  ['may only look at a number hears so and stays', 'restricted', 'Brak uprawnień', 'Wyraź zgodę'],
  ['is refused for another reason can try again', 'private', /nie udało się przyjąć/, 'Spróbuj ponownie'],
])('who %s', async (_who, ownershipModel, text, button) => {
  // Both rows get the same 403. With 'restricted' an alert comes up and the details stay, so the
  // button to give the consent is still there; with 'private' the flow moves on to its error
  // result.
  await open([consent('not_selected')], { answers: refusal, ownershipModel });
  await press(/Oferty/);
  await press('Wyraź zgodę');
  screen.getByText(text);
  screen.getByRole('button', { name: button });
});

test('the way on opens when the operator has decided, however long that takes', async () => {
  // The rejected poll below is logged as a warning, which would otherwise clutter the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  const { request } = await open([consent('not_selected')]);
  await press(/Oferty/);
  await press('Wyraź zgodę');
  const after5s = async (answer: () => Promise<Response>) => {
    request.mockImplementation(answer);
    // Polls are 5000 ms apart, so a wait of 5100 ms takes in at least one of them.
    await act(() => jest.advanceTimersByTimeAsync(5100));
    return screen.getByRole('button', { name: 'Gotowe' });
  };
  const say = (state: string) => () => Promise.resolve(Response.json({ consents: [consent(state)] }));

  expect(await after5s(() => Promise.reject(new Error('Network request failed')))).toBeDisabled();
  expect(await after5s(say('no_info'))).toBeDisabled();
  expect(await after5s(say('selected'))).toBeEnabled();
  await press('Gotowe');
  screen.getByLabelText('Ikona zaznaczonej zgody');
});

test('a list that could not be loaded can be asked for again', async () => {
  const { request } = await open([], { answers: { [`GET ${path}`]: undefined } });
  // From here on every request gets an empty list, so the retry succeeds and shows the text for no
  // consents.
  request.mockResolvedValue(Response.json({ consents: [] }));
  await press('Spróbuj ponownie');
  screen.getByText('Brak zgód do zarządzania');
});

test.each([
  ['was taken', 'no_info', /^Zlecenie wyrażenia/, []],
  ['can be tried again', 'not_selected', 'Błąd', ['Wyraź zgodę']],
])('a consent whose answer was lost %s', async (_what, state, text, buttons) => {
  const answers = { [`POST ${path}`]: new Response('<html>', { status: 504 }) };
  const { request } = await open([consent('not_selected')], { answers });
  await press(/Oferty/);
  const answer = request.getMockImplementation()!;
  // Set after the first list has loaded, so the details open on not_selected and only later loads
  // see the new state. Everything else, the failing POST included, still goes to the earlier
  // implementation.
  request.mockImplementation((url, options) =>
    options?.method !== 'POST' && url.includes(path)
      ? Promise.resolve(Response.json({ consents: [consent(state)] }))
      : answer(url, options),
  );
  await press('Wyraź zgodę');
  screen.getByText(text);
  buttons.forEach((name) => screen.getByRole('button', { name }));
});
