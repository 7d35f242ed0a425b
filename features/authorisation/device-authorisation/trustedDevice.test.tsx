/*
 * Runs the device authorisation screens with the onboarding machine and the store, answering
 * requests from a table, and checks texts, requests and machine states. `open` fills the store,
 * renders one view and sends the events that bring the machine to it; only then does a test type
 * or press. The cases cover the first contact, codes that may not have been sent, the way on from
 * a failure, and the entry of a code.
 */
import { focusManager, notifyManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import {
  saveAuthorizationRequire,
  saveDeviceId,
  saveTrustedDeviceAuthType,
  saveTrustedDeviceInfo,
  selectTrustedDeviceAuthType,
  setSsoLogin,
  storeToken,
  type TrustedDeviceAuthType,
  type TrustedDeviceInfo,
} from '@/core/store';
import {
  loadConditions,
  type FlowPath,
  type OnboardingEvent,
  type onboardingMachine,
} from '@/shell/machines';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { NewTrustedDeviceAuthorizationView } from './NewTrustedDeviceAuthorizationView';
import { TrustedDeviceAuthorizationView } from './TrustedDeviceAuthorizationView';
import { TrustedDeviceOtpView } from './TrustedDeviceOtpView';
import { TrustedDeviceResultView } from './TrustedDeviceResultView';
import { TrustedDeviceTwoStepVerificationView } from './TrustedDeviceTwoStepVerificationView';

// Answers arrive by themselves; what they change on the screen belongs to the test.
notifyManager.setNotifyFunction((notify) => act(notify));

type State = FlowPath<typeof onboardingMachine>;
type Step = OnboardingEvent['type'];

/**
 * Each kind of authorisation enters the process by its own event; the `Record` type makes a kind
 * without one a compile error.
 */
const start: Record<TrustedDeviceAuthType, Step> = {
  FIRST_AUTHORIZATION: 'InitializeTrustedDeviceProcess',
  NEW_DEVICE: 'InitializeNewDeviceProcess',
  TWO_STEP_VERIFICATION: 'InitializeTwoStepProcess',
};
const conditions = loadConditions({ isTrustedDeviceProcessRequired: true, exitProcessOnSuccess: true });

/**
 * The contact on record as the operator shows it, with six digits hidden. Tests that need a full
 * number pass their own `info`.
 */
const phone: TrustedDeviceInfo = { contactType: 'MSISDN', contactData: { msisdn: '48******101' } };
const contact = 'sso/trusted-devices/verification-contact';
/**
 * Without a code, JSON drops the undefined field and the body holds `errors: [{}]`: a refusal that
 * gives no reason.
 */
const refusal = (code?: string) => Response.json({ status: 400, errors: [{ code }] }, { status: 400 });

interface Case {
  info?: TrustedDeviceInfo;
  /** What has happened before the screen shows. */
  steps?: Step[];
  /**
   * Keys are a method and a short path: `open` turns `POST sso/trusted-device` into `POST
   * /api/v1/sso/trusted-device`. A value is plain data or a whole `Response`.
   */
  answers?: Record<string, unknown>;
}

function open(
  view: ReactElement,
  type: TrustedDeviceAuthType,
  { info = phone, steps = [], answers = {} }: Case,
) {
  const { services, request, getState } = renderScreen(
    <>
      {view}
      <SystemAlertHost />
    </>,
    {
      actions: [
        storeToken({ access_token: 'token', expires_in: 300 }),
        saveDeviceId('phone-1'),
        setSsoLogin('anna@example.com'),
        saveAuthorizationRequire(true),
        saveTrustedDeviceAuthType(type),
        saveTrustedDeviceInfo(info),
      ],
      answers: Object.fromEntries(
        Object.entries(answers).map(([name, answer]) => [name.replace(' ', ' /api/v1/'), answer]),
      ),
    },
  );
  const flow = services.setupService;
  // The order counts: the conditions come before `Initialize`, then the event for the kind of
  // authorisation, then the extra steps of the case.
  act(() => flow.send([conditions, 'Initialize', start[type], ...steps] as OnboardingEvent[]));
  return {
    flow,
    getState,
    // Waits, since the machine moves only when an answer has arrived. The state is named without
    // its `TrustedDevicesProcess.` prefix.
    isAt: (state: string) =>
      waitFor(() => expect(flow.getState().matches(`TrustedDevicesProcess.${state}` as State)).toBe(true)),
    // Lists requests in the order they were sent, without the GETs; a call with no method counts
    // as a GET. Paths are cut after `/v1/` to read like the keys of `answers`. Each body must be
    // JSON text, or `JSON.parse` throws.
    sent: () =>
      (request.mock.calls as [string, RequestInit?][])
        .filter(([, { method = 'GET' } = {}]) => method !== 'GET')
        .map(([url, { method, body } = {}]) => [
          `${method} ${url.replace(/.*\/v1\//, '')}`,
          JSON.parse(body as string) as unknown,
        ]),
  };
}

const next = () => fireEvent.press(screen.getByRole('button', { name: 'Dalej' }));
/**
 * Fills one box per digit, so `1234` goes into boxes 1 to 4. The space at the end of the pattern
 * keeps `numer 1 ` from matching `numer 10`. No button follows: the last digit submits the code.
 */
const typeCode = (code: string) =>
  [...code].forEach((digit, index) =>
    fireEvent.changeText(screen.getByLabelText(new RegExp(`numer ${index + 1} `)), digit),
  );

/**
 * Closes the alert too, so later checks see the state that remains after it.
 */
async function readAlert(title: string) {
  expect(await screen.findByText(title)).toBeVisible();
  fireEvent.press(screen.getByText('Rozumiem'));
}

describe('the first contact', () => {
  // `emailAllowed` is what brings up the button for switching to e-mail.
  const nobody: TrustedDeviceInfo = { contactType: 'MSISDN', contactData: {}, emailAllowed: true };
  const openFirst = (answers: Record<string, unknown>) =>
    open(<TrustedDeviceAuthorizationView />, 'FIRST_AUTHORIZATION', { info: nobody, answers });
  const typeNumber = (text: string) => fireEvent.changeText(screen.getByLabelText('Numer telefonu'), text);

  // The second row types a number before it switches to e-mail, which shows that the number is
  // then sent as an empty text and the sign-in address takes its place.
  test.each([
    ['a number', false, { msisdn: '48600100101', email: '' }],
    ['an e-mail address', true, { msisdn: '', email: 'anna@example.com' }],
  ])('%s is asked about, then gets a code', async (_kind, isMail, named) => {
    // This refusal is the normal course: the first request has no code, and the operator answers
    // that one is needed.
    const { isAt, sent } = openFirst({
      [`POST ${contact}/availability`]: { available: true },
      [`POST ${contact}`]: refusal('otp_verification_needed'),
    });
    typeNumber('600100101');
    if (isMail) fireEvent.press(screen.getByText('Użyj adres e-mail'));
    next();
    await isAt('TrustedDeviceOtpView');
    // Availability is asked about first, with a bare `deviceId`; the request to add the contact
    // carries the whole `device`.
    expect(sent()).toEqual([
      [`POST ${contact}/availability`, { ...named, deviceId: 'phone-1' }],
      [`POST ${contact}`, { ...named, device: expect.objectContaining({ id: 'phone-1' }) as object }],
    ]);
  });

  test('a number that is too short is not asked about, and can be mended', async () => {
    // Here the contact is accepted at once, so the flow skips the code and ends in success.
    const { isAt, sent } = openFirst({
      [`POST ${contact}/availability`]: { available: true },
      [`POST ${contact}`]: {},
    });
    // Eight digits, one fewer than a national number has.
    typeNumber('60010010');
    next();
    expect(screen.getByText('Wpisz numer telefonu')).toBeVisible();
    expect(sent()).toEqual([]);
    typeNumber('600100101');
    next();
    await isAt('TrustedDeviceResultView.Success');
  });

  // The first row is a successful answer that says no; the other two are refusals. In all three
  // the machine waits in `VerifyContactResponse`, where the form can be sent again.
  test.each([
    ['is somebody else’s', { available: false }, 'Numer nie może być użyty do otrzymywania kodów'],
    ['is locked', refusal('too_many_requests'), 'Autoryzacja zablokowana'],
    ['cannot be checked', refusal(), 'Błąd'],
  ])('a number that %s stays in the form under an alert', async (_why, answer, title) => {
    const { isAt } = openFirst({ [`POST ${contact}/availability`]: answer });
    typeNumber('600100101');
    next();
    await readAlert(title);
    await isAt('VerifyContactResponse');
  });
});

// A 504 leaves it open whether the code went out. Each row names the request that sends the code
// and the state the machine must wait in.
test.each([
  ['the first contact', 'FIRST_AUTHORIZATION', `POST ${contact}`, 'OtpResultResponse'],
  ['a new device', 'NEW_DEVICE', 'POST sso/trusted-device/otp', 'SendOtpResponse'],
  ['another number', 'TWO_STEP_VERIFICATION', `POST ${contact}/otp`, 'SendOtpResponse'],
] as const)(
  'a code for %s that may not have been sent can be asked for again',
  async (_what, type, path, state) => {
    const views = {
      FIRST_AUTHORIZATION: <TrustedDeviceAuthorizationView />,
      NEW_DEVICE: <NewTrustedDeviceAuthorizationView />,
      TWO_STEP_VERIFICATION: <TrustedDeviceTwoStepVerificationView />,
    };
    // The number is complete, so the form can be submitted without typing.
    const { isAt } = open(views[type], type, {
      info: { contactType: 'MSISDN', contactData: { msisdn: '48600100101' } },
      answers: {
        [`GET ${contact}`]: { msisdn: '48600100101' },
        [`POST ${contact}/availability`]: { available: true },
        [path]: new Response('<html>', { status: 504 }),
      },
    });
    // A press on a disabled button does nothing, so the test waits until it is enabled.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Dalej' })).toBeEnabled());
    next();
    await readAlert('Błąd');
    await isAt(state);
  },
);

// Nothing is pressed: the failed reading of the contact is enough to end the process.
test('a new device without a contact to show ends in a failure', async () => {
  const answers = { [`GET ${contact}`]: refusal('technical_error') };
  const { isAt } = open(<NewTrustedDeviceAuthorizationView />, 'NEW_DEVICE', { answers });
  await isAt('TrustedDeviceResultView.Error');
});

test('a contact that is known stays when the customer comes back without a connection', async () => {
  const answers = { [`GET ${contact}`]: { msisdn: '48******101' } };
  const { flow } = open(<NewTrustedDeviceAuthorizationView />, 'NEW_DEVICE', { answers });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Dalej' })).toBeEnabled());
  const lost = jest.fn(() => Promise.reject(new TypeError('Network request failed')));
  // Replaced only after the first reading has succeeded, so that just the repeated one fails.
  globalThis.fetch = lost;
  // Losing and regaining focus makes TanStack Query read stale data again, as when the app returns
  // to the front.
  act(() => [false, true].forEach((isInFront) => focusManager.setFocused(isInFront)));
  // Without this wait the checks below could pass before the contact was read again.
  await waitFor(() => expect(lost).toHaveBeenCalled());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Dalej' })).toBeEnabled());
  expect(flow.getState().value).toEqual({ TrustedDevicesProcess: 'NewTrustedDeviceAuthorizationView' });
});

const again = { TrustedDevicesProcess: 'TrustedDevicesGroup' };

// Only `trusted` leaves the process; `untrusted` and a missing answer both lead back to its start.
test.each([
  ['trusted', 'ExitProcess', 'the proof was taken, and only its answer lost'],
  ['untrusted', again, 'another device has set the contact meanwhile'],
  [undefined, again, 'nobody knows'],
])('from a failure the way on follows what the operator says now: %s', async (state, next, _why) => {
  const { flow, getState } = open(
    <TrustedDeviceResultView route={{ params: { success: false } }} />,
    'FIRST_AUTHORIZATION',
    {
      steps: ['Next', 'SendOtp', 'Error'],
      answers: {
        ...(state && { 'GET sso/trusted-device/phone-1': { state } }),
        [`GET ${contact}`]: { msisdn: '48******101' },
      },
    },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }));
  await waitFor(() => expect(flow.getState().value).toEqual(next));
  // An `untrusted` device goes on as a new one, because the account now has a contact. With no
  // answer the kind stays as it was.
  expect(selectTrustedDeviceAuthType(getState())).toBe(
    state === 'untrusted' ? 'NEW_DEVICE' : 'FIRST_AUTHORIZATION',
  );
});

describe('a code', () => {
  const sentCode: Step[] = ['SendOtp', 'Success'];
  // The old number stays in `msisdn`, and the new one is added beside it until a code confirms it.
  const twoStep = { ...phone, contactData: { ...phone.contactData, twoStepNumber: '600100103' } };

  // The first two rows stay on the screen they started from, so their state proves little by
  // itself; the awaited text shows that the refusal has arrived. The third has no text and ends in
  // the failure screen.
  test.each([
    ['otp_invalid', 'Kod jest nieprawidłowy', 'TrustedDeviceOtpView'],
    ['otp_blocked', /Konto zostało zablokowane/, 'TrustedDeviceOtpView'],
    ['too_many_requests', undefined, 'TrustedDeviceResultView.Error'],
  ])('that is refused with %s', async (code, text, state) => {
    const answers = { 'POST sso/trusted-device': refusal(code) };
    const { isAt } = open(<TrustedDeviceOtpView />, 'NEW_DEVICE', { steps: sentCode, answers });
    typeCode('1234');
    if (text) expect(await screen.findByText(text)).toBeVisible();
    await isAt(state);
  });

  // This refusal comes as an alert, unlike `otp_blocked`, which shows its text on the screen.
  test('of a customer who is locked out stays in place', async () => {
    const answers = { 'POST sso/trusted-device': refusal('client_locked') };
    const { isAt } = open(<TrustedDeviceOtpView />, 'NEW_DEVICE', { steps: sentCode, answers });
    typeCode('1234');
    await readAlert('Autoryzacja zablokowana');
    await isAt('TrustedDeviceOtpView');
  });

  test('confirms the new number, while the old one is named as its receiver', async () => {
    const answers = { [`PATCH ${contact}`]: {} };
    const { isAt, sent } = open(<TrustedDeviceOtpView />, 'TWO_STEP_VERIFICATION', {
      info: twoStep,
      steps: sentCode,
      answers,
    });
    expect(screen.getByText(/\*\*\* \*\*\* 101/)).toBeVisible();
    typeCode('1234');
    await isAt('TrustedDeviceResultView.Success');
    // The new number goes out with its country code: `600100103` becomes `48600100103`.
    expect(sent()).toEqual([
      [`PATCH ${contact}`, { msisdn: '48600100103', email: '', otp: '1234', deviceId: 'phone-1' }],
    ]);
  });

  // With the answer lost, the operator's present records decide: the device reads as trusted, and
  // the contact `48******103` fits the new number but not the old one ending in 101.
  test.each([
    ['a new device', 'NEW_DEVICE', 'POST sso/trusted-device', phone],
    ['a new number', 'TWO_STEP_VERIFICATION', `PATCH ${contact}`, twoStep],
  ] as const)('whose answer was lost has proved %s', async (_what, type, request, info) => {
    const answers = {
      [request]: new Response('<html>', { status: 504 }),
      'GET sso/trusted-device/phone-1': { state: 'trusted' },
      [`GET ${contact}`]: { msisdn: '48******103' },
    };
    const { isAt } = open(<TrustedDeviceOtpView />, type, { info, steps: sentCode, answers });
    typeCode('1234');
    await isAt('TrustedDeviceResultView.Success');
  });

  // A refused resend must not end the process, since the customer may still hold a code that
  // works.
  test('that is not sent again leaves the last one in force', async () => {
    const answers = { [`POST ${contact}/otp`]: refusal('technical_error') };
    const { isAt } = open(<TrustedDeviceOtpView />, 'TWO_STEP_VERIFICATION', {
      info: twoStep,
      steps: sentCode,
      answers,
    });
    fireEvent.press(screen.getByText('Wyślij ponownie'));
    await readAlert('Błąd');
    await isAt('TrustedDeviceOtpView');
  });
});
