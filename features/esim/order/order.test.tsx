/*
 * Drives the order of an exchange from the confirmation screen to the wait for the new profile,
 * against mocked requests and fake timers. `openOrder` sets up the store, the device and the
 * answers, and its `changes` lists what was sent to alter anything. Tests that need answers to
 * vary over time replace the mock after opening and pass the remaining requests on to the
 * implementation that was there before.
 */
import { act, screen } from '@testing-library/react-native';

import { setSelectedDeviceDestination, setSelectedSubscription } from '@/core/store';
import type { DeviceState } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { esimGroup } from '../EsimGroup';

// The wait asks again after 3000 ms, so the clock has to be fake before a screen starts its
// timers.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100101';
const change = `PATCH /api/v1/subscription/${msisdn}/e-sim`;
const terms = 'POST /api/v1/e-sim/terms';
/**
 * Has no method in front, unlike the two above, because `wait` compares it with the bare url. The
 * path of the profile is derived from it by swapping the last word.
 */
const status = `/api/v1/subscription/${msisdn}/e-sim/status`;

/**
 * The defaults describe an order that goes through: this device, on wifi, with a status that stays
 * `new`. The given `answers` are spread last, so an entry with the same method and path replaces
 * the default.
 */
async function openOrder(
  answers: Record<string, unknown> = {},
  destination: 'CURRENT' | 'OTHER' = 'CURRENT',
  connection: DeviceState['connection'] = 'wifi',
) {
  const view = await openGroup(esimGroup, 'ESimConfirmationView', {
    device: { connection },
    elsewhere: ['DataLoadErrorView', 'AuthenticatedHomeView'],
    actions: [
      setSelectedSubscription({ msisdn, type: 'physical', simCardNumber: '1' }),
      setSelectedDeviceDestination(destination),
    ],
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { subscriptions: [{ msisdn }] })],
      },
      'GET /api/v1/account/billing-account/1/email': { email: 'anna@example.com' },
      'GET /api/v1/e-sim/terms': { name: 'Regulamin', url: 'https://zorvo.example/regulamin' },
      [terms]: {},
      [change]: {},
      [`GET ${status}`]: { status: 'new' },
      [`GET ${status.replace('status', 'profile')}`]: { pin: '1234' },
      'DELETE /oauth/v1/logout': {},
      ...answers,
    },
  });
  await settle();
  // Reads the mock at the moment of the call, so one test can look before and after a step. A
  // request without options counts as GET and is dropped; one without a body, such as the PATCH,
  // is listed with `undefined`.
  const changes = () =>
    view.request.mock.calls.flatMap(([url, { method = 'GET', body } = {}]) =>
      method === 'GET' ? [] : [[`${method} ${url}`, body && (JSON.parse(body as string) as unknown)]],
    );
  return { ...view, changes };
}

const order = async () => {
  await press('Akceptuję regulamin wymiany karty eSIM', 'checkbox');
  await press('Dalej');
};

test('the exchange is ordered once the terms are accepted', async () => {
  // The first press comes before the acceptance, so it may only bring up the reminder.
  const { changes } = await openOrder();
  await press('Dalej');
  screen.getByText('Zaakceptuj regulamin', { includeHiddenElements: true });
  expect(changes()).toEqual([]);

  await order();
  // The order of the list matters: the terms have to be accepted before the change is requested.
  expect(changes()).toEqual([
    [terms, { msisdn, email: 'anna@example.com' }],
    [change, undefined],
  ]);
  screen.getByRole('header', { name: 'Trwa generowanie karty eSIM' });
});

test('a device that is about to lose its card needs another connection', async () => {
  const { changes } = await openOrder({}, 'CURRENT', 'cellular');
  await order();
  screen.getByRole('header', { name: 'Podłącz urządzenie do sieci WI-FI' });
  // The device is still on cellular, so trying again has to end at the same message.
  await press('Spróbuj ponownie');
  screen.getByRole('header', { name: 'Podłącz urządzenie do sieci WI-FI' });
  expect(changes()).toEqual([]);

  // Changes the simulated device in place while the error is shown. The form beneath has kept the
  // acceptance, so `Dalej` alone is enough afterwards.
  act(() => void Object.assign(globalThis.simulatedDevice ?? {}, { connection: 'wifi' }));
  await press('Spróbuj ponownie');
  await press('Dalej');
  screen.getByRole('header', { name: 'Trwa generowanie karty eSIM' });
});

test('for another device any connection will do', async () => {
  await openOrder({}, 'OTHER', 'cellular');
  await order();
  screen.getByRole('header', { name: 'Trwa generowanie karty eSIM' });
});

test('no card is exchanged without accepted terms', async () => {
  // The failed POST of the terms is the single change: `run` awaits it first and throws, so the
  // PATCH is not reached.
  const { changes, opened } = await openOrder({ [terms]: Response.json({ status: 500 }, { status: 500 }) });
  await order();
  expect(opened).toHaveBeenLastCalledWith('DataLoadErrorView', { onPress: expect.any(Function) as unknown });
  expect(changes()).toHaveLength(1);
});

describe('the profile', () => {
  /** Waits as long as the operator answers so, the last answer again and again. */
  async function wait(...answers: (string | number)[]) {
    const { request } = await openOrder();
    // Kept so that requests other than the status are still answered as `openOrder` set them up.
    const answer = request.getMockImplementation();
    let asked = 0;
    request.mockImplementation((url, options) => {
      if (url !== status) return answer!(url, options);
      // The index stops at the last answer: with `new`, `error` the first request gets `new`, and
      // the second and any later one get `error`. A text becomes the status in a good answer, a
      // number becomes a failed response with that HTTP status.
      const next = answers[Math.min(asked++, answers.length - 1)];
      return Promise.resolve(
        typeof next === 'string'
          ? Response.json({ status: next })
          : Response.json({ status: next }, { status: next }),
      );
    });
    await order();
    await passMinute();
    return asked;
  }

  // Takes twenty steps of 3000 ms, one interval of the wait each, so that a pause or a change of
  // screen caused by one answer takes effect before the next request is due.
  async function passMinute() {
    // Nothing is drawn before `act` has ended.
    for (let time = 0; time < 60_000; time += 3000) await act(() => jest.advanceTimersByTimeAsync(3000));
    await settle();
  }

  // The number is how often the status is asked for. Pending answers pause the wait once they
  // exceed 5, so at the sixth; failures once they exceed 3 in a row, so at the fourth. In the last
  // case three failures are still allowed, `new` sets them back to zero, and the sixth request
  // succeeds.
  test.each([
    ['is ready', ['new', 'new', 'success'], 3, /^Ostatni krok/],
    ['cannot be made', ['new', 'error'], 2, /^Przepraszamy, pojawił się problem/],
    ['never comes', ['new'], 6, /^Przepraszamy, pojawił się problem/],
    ['is in a state that nobody knows', ['paused'], 6, /^Przepraszamy, pojawił się problem/],
    ['cannot be asked for', [500], 4, /^Przepraszamy, pojawił się problem/],
    ['comes although some requests fail', [404, 500, 500, 'new', 500, 'success'], 6, /^Ostatni krok/],
  ])('%s', async (_case, answers, count, title) => {
    expect(await wait(...answers)).toBe(count);
    screen.getByText(title);
  });

  // A paused wait starts over on the same screen, whereas `error` has replaced that screen, so
  // trying again does not bring it back.
  test.each([
    ['has not come yet', 'new', true],
    ['cannot be made', 'error', false],
    ['the operator knows nothing of', 404, true],
  ])('that %s is waited for again: %s, %s', async (_case, answer, isWaitedFor) => {
    await wait(answer);
    await press('Spróbuj ponownie');
    expect(screen.queryAllByText('Trwa generowanie karty eSIM')).toHaveLength(isWaitedFor ? 1 : 0);
  });
});

test('an order without an answer may have been taken: the wait finds out', async () => {
  const { request } = await openOrder();
  const answer = request.getMockImplementation();
  // Only the PATCH is rejected, and without any response, which `useESimOrder` treats as an order
  // that may have arrived.
  request.mockImplementation((url, options) =>
    options?.method === 'PATCH'
      ? Promise.reject(new TypeError('Network request failed'))
      : answer!(url, options),
  );
  await order();
  screen.getByRole('header', { name: 'Trwa generowanie karty eSIM' });
  // While the wait is not paused, the way back does nothing, so the screen has to stay.
  act(() => globalThis.simulatedDevice!.pressBack!());
  await settle();
  screen.getByRole('header', { name: 'Trwa generowanie karty eSIM' });
});

test('a refused order leaves the card and the form', async () => {
  // A 403 is a definite answer, so the error is thrown on and the wait does not open.
  await openOrder({ [change]: Response.json({ status: 403 }, { status: 403 }) });
  await order();
  expect(screen.queryByText('Trwa generowanie karty eSIM')).toBeNull();
});
