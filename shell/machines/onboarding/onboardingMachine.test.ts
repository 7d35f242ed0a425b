/*
 * Drives the onboarding machine through a real flow service, from loaded conditions to the state
 * where a given row of events leaves it. The helper after() starts a new flow for each call, so
 * cases share no context. The table covers the routes between the processes and their exits; the
 * tests below it cover what the context must remember or forget when the customer goes back,
 * changes the way of proof or starts again.
 */
import { fromPromise } from 'xstate';

import { createFlowService } from '../flowService';
import { onboardingMachine } from './onboardingMachine';
import { loadConditions, type LoadSetupConditionsEvent, type OnboardingEvent } from './onboardingSetup';

type Step = OnboardingEvent['type'] | OnboardingEvent;

const after = (required: Partial<LoadSetupConditionsEvent>, ...events: Step[]) => {
  // Never settles, so the flow rests in VerifyNotifications and no late onError moves it to the
  // home screen.
  const silent = fromPromise<void>(() => new Promise(() => undefined));
  const flow = createFlowService(
    onboardingMachine.provide({ actors: { verifyShowNotificationView: silent } }),
  );
  // The conditions must be in the context before Initialize, whose guards read them.
  flow.send([loadConditions(required), 'Initialize']);
  // Sent one by one, each event is its own step. One that the state does not take is ignored
  // without an error, so a wrong path shows only in the final state.
  events.forEach((event) => flow.send(event as 'Next'));
  return flow.getState();
};

const regulations = { isRegulationsAcceptationRequired: true };
const pin = { isBiometricsProcessRequired: true };
const numbers = { isSSOAuthorizationProcessRequired: true };
const device = { isTrustedDeviceProcessRequired: true };
/**
 * Added to another condition, it turns the end of a process to ExitProcess instead of
 * VerifyNotifications.
 */
const alone = { exitProcessOnSuccess: true };

test.each([
  ['nothing to do', {}, [], 'VerifyNotifications'],
  [
    'regulations, then the device',
    { ...regulations, ...device },
    ['Next'],
    { TrustedDevicesProcess: 'TrustedDevicesGroup' },
  ],
  [
    'a PIN skipped, then numbers',
    { ...pin, ...numbers },
    ['Skip'],
    { SSOAuthorizationProcess: { SelectSSOServicesView: 'Form' } },
  ],
  [
    'a PIN set from the settings',
    { ...pin, ...alone },
    ['ConfigurePin', 'InitialPinSet', 'SetupSuccess', 'Complete'],
    'ExitProcess',
  ],
  ['back from the first choice after sign-in', numbers, ['BACK'], 'SessionEnd'],
  ['back from the first choice to the tile', { ...numbers, ...alone }, ['BACK'], 'ExitProcess'],
  [
    'a number that needs one more code',
    numbers,
    [
      'MSISDN',
      'VerifyMsisdn',
      'RequireAdditionalVerification',
      'SingleVerificationMethodEnabled',
      'Success',
      'Exit',
    ],
    'VerifyNotifications',
  ],
  ['a device that cannot be proved', device, ['InitializeNewDeviceProcess', 'BACK'], 'SessionEnd'],
  [
    'back from a contact that is locked',
    device,
    ['InitializeTrustedDeviceProcess', 'Next', 'SendOtp', 'BACK'],
    'SessionEnd',
  ],
  [
    'back from another number that gets no code',
    { ...device, ...alone },
    ['InitializeTwoStepProcess', 'SendOtp', 'BACK'],
    'ExitProcess',
  ],
  [
    'a refused device starts over',
    device,
    ['InitializeNewDeviceProcess', 'SendOtp', 'Error', 'Restart'],
    { TrustedDevicesProcess: 'TrustedDevicesGroup' },
  ],
] as const)('%s', (_case, required, events, state) => {
  expect(after(required, ...events).value).toEqual(state);
});

/**
 * From any of the three number forms these lead through VerifyMsisdnReceived and
 * VerificationRequired to OtpProcess.OtpSSOView.
 */
const code: Step[] = ['VerifyMsisdn', 'RequireAdditionalVerification', 'SingleVerificationMethodEnabled'];

test.each<[string, Step[], string]>([
  ['the PESEL', [], 'AuthorizationSSOView'],
  ['a code of the number', ['SwitchToZK5'], 'PukProcess'],
  ['a forgotten code', ['SwitchToZK5', 'SwitchToRemindZK5'], 'RemindZK5'],
])('back from the one-time code leads to the form with %s', (_way, way, state) => {
  expect(after(numbers, 'MSISDN', ...way, ...code, 'BACK').value).toEqual({ SSOAuthorizationProcess: state });
});

test('an agreement added after a forgotten code of a number asks for no new code', () => {
  const method = { type: 'SetInstallmentsVerifyMethod', ssoInstallmentsVerifyMethod: 'INSTALLMENT' } as const;
  const noContact: Step[] = ['SwitchToZK5', 'SwitchToRemindZK5', 'VerifyMsisdn', 'MissingEmail', 'BACK'];
  // SwitchToRemindZK5 sets ZK5, and BACK from the missing contact enters SelectSSOServicesView,
  // which sets PESEL again. With ZK5 left in place, the second Success would end in
  // SSOZorvoCodeView.
  const state = after(numbers, 'MSISDN', ...noContact, 'Installments', method, 'Next', 'Success', 'Success');
  expect(state.value).toEqual({ SSOAuthorizationProcess: 'SuccessSSOView' });
});

test('help is read in the middle of a form, which goes on where it was', () => {
  const method = { type: 'SetInstallmentsVerifyMethod', ssoInstallmentsVerifyMethod: 'INSTALLMENT' } as const;
  const state = after(numbers, 'Installments', method, 'InfoView', 'BACK');
  expect(state.matches('SSOAuthorizationProcess.AddSSOInstallmentsView.Form')).toBe(true);
});

test('a number that needs a proof at each sign-in says nothing of the next one', () => {
  const once: Step[] = [
    'VerifyMsisdn',
    'RequireAdditionalVerification',
    'SingleVerificationWithOneTimeOtpMethodEnabled',
  ];
  expect(after(numbers, 'MSISDN', ...once).context.isOneTimeOtp).toBe(true);
  // The second VerifyMsisdn clears the flag on entering VerifyMsisdnReceived; the plain single
  // method does not name it and would leave it true.
  expect(after(numbers, 'MSISDN', ...once, 'BACK', ...code).context.isOneTimeOtp).toBe(false);
});

test('a blocked authorisation starts again with the personal id', () => {
  // SwitchToZK5 has set PUK by now. Exit re-enters the whole process, and the entry action of its
  // first state puts PESEL back.
  const state = after(numbers, 'MSISDN', 'SwitchToZK5', 'VerifyMsisdn', 'Error', 'Exit');
  expect(state.matches('SSOAuthorizationProcess.SelectSSOServicesView')).toBe(true);
  expect(state.context.ssoAuthorizationType).toBe('PESEL');
});
