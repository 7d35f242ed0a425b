/*
 * Drives the home screen inside a running app with prepared server answers, keyed by method and
 * path, and checks what is drawn, where a press leads and what ends up in the store. A test opens
 * the screen through openDashboard, presses buttons by their accessible name, then reads the
 * screen, the user context or the recorded navigation. The expected texts are Polish, so a changed
 * translation breaks these tests too.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import {
  logIn,
  LoginType,
  setPendingNotificationClickEvent,
  switchCurrentLoginContext,
  updateUserAppId,
} from '@/core/store';
import { account } from '@/test/account';
import { settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

// Fake timers have to be in place before a screen opens, because it starts delayed work on mount,
// such as the permission check after 1500 ms.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Fails if no button or more than one matches the name, so a press also proves that the target is
 * unique. It awaits settle so that the caller looks at the screen after the press has taken
 * effect.
 */
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

/**
 * Wraps subscriptions in the shape of an account's details answer; called with nothing, it gives
 * an empty list.
 */
const details = (...subscriptions: object[]) => ({ subscriptions });

test('a number shows what is left on it and leads to its details', async () => {
  const usage = { remaining: 7.24, total: 10, unit: 'GB' };
  const { getState } = await openDashboard('MainCommonView', {
    accounts: [account('1')],
    answers: {
      'GET /api/v1/sso/account/1': details({
        msisdn: '48600100101',
        packages: [{ name: 'Internet', usage }],
        balance: { amount: 12 },
      }),
    },
  });
  screen.getByText('Cześć, Anno!');
  // The remaining 7.24 is rounded to one decimal and written with a comma.
  screen.getByText('Pozostało 7,2 GB');
  // The balance of 12 in the answer must stay hidden for this number; the prepaid test further
  // down covers the opposite case.
  expect(screen.queryByText('12,00 zł')).toBeNull();

  await press('600 100 101');
  screen.getByRole('button', { name: 'Pakiety i Usługi', selected: true });
  expect(getState().user.context).toMatchObject({ msisdn: '48600100101', billAccountCode: '1' });
});

// account('1') by itself brings 48600100101, yet the details answer names 48600100109: the tile
// has to go by the details, and the press has to open that very number.
test.each([
  ['the only account', [account('1')]],
  ['one of two accounts', [account('1'), account('2')]],
])('a number that has just joined %s leads to its own details', async (_what, accounts) => {
  await openDashboard('MainCommonView', {
    accounts,
    answers: { 'GET /api/v1/sso/account/1': details({ msisdn: '48600100109' }) },
  });
  await press('600 100 109');
  screen.getByText('600 100 109');
  screen.getByRole('button', { name: 'Pakiety i Usługi', selected: true });
});

test('what is due on an account leads to the payments of its agreement', async () => {
  const { getState } = await openDashboard('MainCommonView', {
    accounts: [account('1', { agreements: [{ id: 'RAT/1' }] })],
    answers: {
      'GET /api/v1/account/billing-account/1/balance': {
        balance: { amount: 155 },
        bills: [
          { billingPeriod: { from: '2026-02-01', to: '2026-02-28' }, totalAmount: 85 },
          { billingPeriod: { from: '2026-01-01', to: '2026-01-31' }, totalAmount: 70 },
          { billingPeriod: { from: '2025-12-01', to: '2025-12-31' }, totalAmount: 50, totalPaidAmount: 50 },
        ],
      },
    },
  });
  // The unpaid bills of 85 and 70 make up the 155 due and span January and February. The December
  // bill is paid in full, 50 of 50, so it must not stretch the period back to 1 December.
  screen.getByText('Za okres: 1 sty - 28 lut');
  screen.getByText('155,00 zł');
  await press(/Do zapłaty/);
  screen.getByRole('button', { name: 'Płatności', selected: true });
  expect(getState().user.context).toMatchObject({ agreementId: 'RAT/1', billAccountCode: '1' });
});

test('each plan of an agreement stands under its own number, and leads to itself', async () => {
  const plan = (id: string, name: string) => ({ id, products: [{ name }], installments: [] });
  const { getState } = await openDashboard('MainCommonView', {
    accounts: [account('1', { agreements: [{ id: 'RAT/1' }] })],
    answers: {
      'GET /api/v1/installment-plans': {
        installmentPlans: [plan('RAT/1', 'Telefon'), plan('RAT/2', 'Tablet')],
      },
    },
  });
  // The account itself lists RAT/1 only. RAT/2 is known from the plans answer alone and must still
  // get a row that selects its own agreement.
  await press(/RAT\/2/);
  expect(getState().user.context).toMatchObject({ agreementId: 'RAT/2', billAccountCode: '1' });
  screen.getByRole('button', { name: 'Raty', selected: true });
});

test('a prepaid number shows its balance, also an empty one, and is topped up from here', async () => {
  jest.spyOn(console, 'warn').mockImplementation(); // the web view is handed a function
  const { opened } = await openDashboard('MainCommonView', {
    accounts: [account('1', { type: 'Prepaid' })],
    answers: {
      'GET /api/v1/sso/account/1': details({
        msisdn: '48600100101',
        balance: { amount: 0 },
        reloadAmount: 12.5,
      }),
    },
  });
  // Zero is a balance and not a gap, so it has to be drawn; a plain truthiness check on the amount
  // would drop it.
  screen.getByText('0,00 zł');
  screen.getByText('12,50 zł');
  await press(/Doładowanie/);
  // The page's address carries the number without its country prefix: 48600100101 becomes
  // 600100101.
  const url = expect.stringContaining('phone=600100101') as string;
  expect(opened).toHaveBeenCalledWith('GenericWebView', expect.objectContaining({ url }));
});

test('odd answers leave out what they cannot say, and the rest is drawn', async () => {
  await openDashboard('MainCommonView', {
    accounts: [
      account('1', { subscriptions: [{ msisdn: '48600100101' }, { msisdn: '48600100101' }] }),
      account('1'),
      account('2'),
      account('3', { subscriptions: [{ msisdn: '48600100103' }, { msisdn: '48600100104' }] }),
      { billAccountCode: '4' },
    ],
    answers: {
      'GET /api/v1/sso/account/1': details(
        { msisdn: '48600100101' },
        { msisdn: '48600100101', packages: [{ name: 'Internet' }, { usage: { unit: 'GB' } }, {}] },
      ),
      'GET /api/v1/sso/account/2': details(),
      'GET /api/v1/sso/account/3': details({ msisdn: '48600100103', balance: { amount: 5 } }),
    },
  });
  // Account 1 is listed twice and its number is repeated in both the list and the answer, so a
  // single match shows that the duplicates end up in one tile.
  expect(screen.getAllByText('Internet')).toHaveLength(1);
  // No package here has a remaining amount, so nothing may be said about what is left, and the
  // balance of 5 on account 3 stays hidden as well.
  expect(screen.queryByText(/Pozostało|zł/)).toBeNull();
  // The details of account 2 are empty and those of account 3 leave out 48600100104, so these
  // numbers can come only from the account list.
  ['600 100 101', '600 100 102', '600 100 103', '600 100 104'].forEach((name) =>
    screen.getByRole('button', { name }),
  );
});

test('an instalment agreement leads to its details', async () => {
  const { getState } = await openDashboard('MainCommonView', {
    accounts: [account('1', { subscriptions: [], agreements: [{ id: 'RAT/1' }] })],
  });
  screen.getByText('Raty');
  await press(/RAT\/1/);
  screen.getByRole('button', { name: 'Raty', selected: true });
  expect(getState().user.context).toMatchObject({ agreementId: 'RAT/1', billAccountCode: '1' });
});

test('an account that is not connected yet starts the proof that it is the customer’s', async () => {
  const { opened, services } = await openDashboard('MainCommonView', {
    accounts: [
      account('1', {
        isAuthorized: false,
        subscriptions: [{ msisdn: '48600100101' }, { msisdn: '48600100102' }],
        agreements: [{ id: 'RAT/1' }],
      }),
    ],
  });
  screen.getByText('600 100 102');
  // The order on screen matters: the button for the numbers stands before the one for the
  // agreement.
  const [forNumber, forAgreement] = screen.getAllByRole('button', { name: 'Połącz z kontem' });
  const { getState } = services.setupService;

  fireEvent.press(forNumber!);
  await settle();
  expect(opened).toHaveBeenCalledWith('OnboardingGroup', { skipAutomaticInitialization: true });
  expect(getState().matches('SSOAuthorizationProcess.AuthorizationSSOView')).toBe(true);
  // Of the account's two numbers, the first is the one the proof starts with.
  const conditions = { exitProcessOnSuccess: true, initialAuthorizationMsisdn: '48600100101' };
  expect(getState().context).toMatchObject(conditions);

  fireEvent.press(forAgreement!);
  // An agreement has no number to start with, so the one left in the context by the first press
  // must be gone.
  expect(getState().context.initialAuthorizationMsisdn).toBeUndefined();
});

test('a customer without numbers is not asked to prove that somebody else’s is theirs', async () => {
  await openDashboard('MainCommonView', { accounts: [] });
  screen.getByText('Cześć, Anno!');
  expect(screen.queryByRole('button', { name: 'Połącz z kontem' })).toBeNull();
});

test('a failure says so, and another try brings the numbers', async () => {
  const { request } = await openDashboard();
  // Without any accounts loaded there is no name either, hence the shorter greeting.
  screen.getByText('Cześć!');
  // Answers just the next request, whichever that is, so it has to be set right before the press
  // that triggers the reload.
  request.mockResolvedValueOnce(Response.json({ accounts: [account('1')] }));
  await press('Spróbuj ponownie');
  screen.getByRole('button', { name: '600 100 101' });
});

// "Tak" ends with isCreateAccountSSO false, "Jeszcze nie" with true. Either answer logs the
// customer out and moves the login context from AUTOMATIC to SSO.
test.each([
  ['Tak', false],
  ['Jeszcze nie', true],
])('whoever the network has recognised may have an account: "%s"', async (answer, isCreated) => {
  const { getState } = await openDashboard('MainCommonView', {
    accounts: [account('1', { isAuthorized: false })],
    actions: [logIn(), switchCurrentLoginContext(LoginType.AUTOMATIC)],
    answers: { 'POST /api/v2/event': {}, 'POST /oauth/v1/revoke': {} },
  });
  screen.getByRole('button', { name: '600 100 101' });
  await press('Dodaj inne numery');
  jest.spyOn(console, 'error').mockImplementation(); // the operator hears nothing of the farewell
  await press(answer);
  expect(getState().auth).toMatchObject({
    loggedIn: false,
    currentLoginContext: LoginType.SSO,
    isCreateAccountSSO: isCreated,
  });
});

test('the visit is reported, the permission for messages, and the message that was tapped before', async () => {
  const click = {
    clickSource: 'app-loggedOut',
    notificationTitle: 'Nowa oferta',
    contextMsisdn: '',
  } as const;
  const { request, getState } = await openDashboard('MainCommonView', {
    accounts: [account('1')],
    actions: [logIn(), setPendingNotificationClickEvent(click)],
  });
  // Events are sent as JSON bodies to a single path, so they are picked out by address and parsed
  // before they are compared.
  const reports = request.mock.calls
    .filter(([url]) => url.endsWith('/api/v2/event'))
    .map(([, options]) => JSON.parse(options?.body as string) as unknown);
  // toEqual fixes both the number and the order of the reports: visit, tapped message, permission,
  // just as useDashboardReports declares its effects.
  expect(reports).toEqual([
    { eventType: 'dashboard_services_view' },
    expect.objectContaining({ eventType: 'push_notification_click', notificationTitle: 'Nowa oferta' }),
    { eventType: 'push_notifications_change', action: 'disabled' },
  ]);
  // The click is cleared once reported, so a later render cannot send it again.
  expect(getState().notifications.pendingNotificationClickEvent).toBeUndefined();
});

// The last column holds the route parameters; undefined means that the screen is opened without
// any.
test.each([
  ['granted', 'CustomerServiceInboxView', { initialTab: 'messages', source: 'app' }],
  ['denied', 'EnableNotificationView', undefined],
] as const)(
  'with the permission for messages %s, the bell leads to %s',
  async (pushPermission, name, params) => {
    const { opened } = await openDashboard('MainCommonView', {
      accounts: [account('1')],
      device: { pushPermission },
    });
    await press('Powiadomienia');
    expect(opened).toHaveBeenCalledWith(name, params);
  },
);

// A single number becomes the owner of the inbox. With two accounts no number can be singled out,
// so the id remains the AUTOMATIC that the actions put there.
test.each([
  ['one number', '48600100101', [account('1')]],
  ['a choice of numbers', 'AUTOMATIC', [account('1'), account('2')]],
])('the inbox of a recognised customer with %s belongs to "%s"', async (_what, owner, accounts) => {
  const { getState } = await openDashboard('MainCommonView', {
    accounts,
    actions: [logIn(), switchCurrentLoginContext(LoginType.AUTOMATIC), updateUserAppId('AUTOMATIC')],
  });
  expect(getState().notifications.userAppId).toBe(owner);
});
