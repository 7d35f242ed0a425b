/*
 * Runs the slices together through a real store: each test makes its own with `createStore()`,
 * dispatches actions and reads the outcome with selectors or straight from the state. As each
 * store gets new reducers, nothing saved in one test shows up in the next. The order of dispatches
 * matters within a test, since most expectations depend on what earlier actions left behind.
 */
import {
  selectCurrentCompanyContext,
  selectLastLogin,
  setLastLogin,
  storeToken,
  switchCurrentCompanyContext,
  switchSsoLoginSubtype,
} from './authSlice';
import { incrementBiometricsFibonacciValue } from './biometricsSlice';
import {
  addNotification,
  incrementNotificationFibonacciValue,
  setUserForUnknown,
  updateUserAppId,
} from './notificationsSlice';
import { selectDisplayNameMap, updateDisplayNames } from './productsSlice';
import { incrementEntryCount } from './ratingAppSlice';
import { acceptRegulations, selectRegulationsAccepted } from './regulationsSlice';
import { createStore } from './store';
import type { StoreState } from './storeState';
import { selectContext, setUserContext } from './userSlice';

/**
 * The least an inbox message needs here; the tests tell messages apart by `messageId`.
 */
const message = (messageId: string) => ({ messageId, isNew: true, payload: {} });

// The name is saved under the starting company and kind of customer. Changing either one alone is
// enough to hide it: first the kind, then, with the kind put back, the company.
test('a saved login name is offered only to the company and kind of customer it was saved for', () => {
  const store = createStore();
  const offered = () => selectLastLogin(store.getState());
  expect(offered()).toBe('');
  store.dispatch(setLastLogin('anna'));
  expect(offered()).toBe('anna');
  store.dispatch(switchSsoLoginSubtype('Business'));
  expect(offered()).toBe('');
  store.dispatch(switchSsoLoginSubtype('Individual'));
  store.dispatch(switchCurrentCompanyContext('SV'));
  expect(offered()).toBe('');
});

// 'SV' comes back once the customer is an individual again, so the switch to a business must not
// overwrite the company chosen before.
test('a business signs in to the mobile operator, whatever account was chosen in the form before', () => {
  const store = createStore();
  store.dispatch(switchCurrentCompanyContext('SV'));
  store.dispatch(switchSsoLoginSubtype('Business'));
  expect(selectCurrentCompanyContext(store.getState())).toBe('MRN');
  store.dispatch(switchSsoLoginSubtype('Individual'));
  expect(selectCurrentCompanyContext(store.getState())).toBe('SV');
});

// Seconds become milliseconds on top of the clock: 1,000,000 + 300 × 1,000 = 1,300,000. A lifetime
// sent as text counts like a number; one that is absent or not numeric gives no expiry date rather
// than NaN.
test.each([
  [300, 1_300_000],
  ['300', 1_300_000],
  [undefined, undefined],
  ['soon', undefined],
])('a token that lives %p seconds expires at %p', (expires_in, expected) => {
  jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const store = createStore();
  store.dispatch(storeToken({ access_token: 'a', expires_in }));
  expect(store.getState().auth.tokenExpireDate).toBe(expected);
});

// The hundred messages fill the inbox while nobody is signed in, so they are filed under ''.
// Number 101 then pushes out number 1, which leaves '2' as the last.
test('the inbox holds the newest hundred messages, each once, filed under who was signed in', () => {
  const store = createStore();
  for (let id = 1; id <= 100; id += 1) store.dispatch(addNotification(message(String(id))));
  const full = store.getState().notifications.inbox;
  store.dispatch(addNotification({ ...message('50'), isNew: false }));
  // `toBe` compares references: a known message must leave the very same array, even if its
  // `isNew` differs.
  expect(store.getState().notifications.inbox).toBe(full);

  store.dispatch(updateUserAppId('anna'));
  store.dispatch(addNotification(message('101')));
  // Names a user after the fact. Neither the message of 'anna' nor those filed under '' may pass
  // to 'jan'.
  store.dispatch(setUserForUnknown('jan'));

  const { inbox } = store.getState().notifications;
  expect(inbox).toHaveLength(100);
  expect(inbox[0]).toMatchObject({ messageId: '101', user: 'anna' });
  expect(inbox.at(-1)).toMatchObject({ messageId: '2', user: '' });
});

// Each row gives the last value a counter reaches and the one that follows it: 60 to 1, 89 to 1,
// and 89 to 0 for the rating.
test.each([
  [
    'biometrics',
    incrementBiometricsFibonacciValue,
    60,
    1,
    (state: StoreState) => state.biometrics.biometricsFibonacciValue,
  ],
  [
    'notifications',
    incrementNotificationFibonacciValue,
    89,
    1,
    (state: StoreState) => state.notifications.notificationFibonacciValue,
  ],
  ['rating', incrementEntryCount, 89, 0, (state: StoreState) => state.ratingApp.entryCount],
] as const)('the %s counter starts again after its last value', (_name, increment, last, first, read) => {
  const store = createStore();
  // Steps up to the last value without knowing the steps between. A counter that started again too
  // early would never reach `last`, and the loop would not end.
  while (read(store.getState()) < last) store.dispatch(increment());
  store.dispatch(increment());
  expect(read(store.getState())).toBe(first);
});

// Three kinds of update side by side: a consent for one company keeps the other's, an empty
// display name keeps the old one, but a new user context replaces the former altogether, so
// `billAccountCode` and `agreementId` are gone.
test('what a change does not name stays, or goes', () => {
  const store = createStore();
  store.dispatch(acceptRegulations({ MRN: true }));
  store.dispatch(acceptRegulations({ SV: true }));
  expect(selectRegulationsAccepted(store.getState())).toBe(true);

  store.dispatch(updateDisplayNames({ voice: 'Rozmowy', sms: 'SMS-y' }));
  store.dispatch(updateDisplayNames({ voice: '', sms: 'Wiadomości' }));
  expect(selectDisplayNameMap(store.getState())).toEqual({ voice: 'Rozmowy', sms: 'Wiadomości' });

  store.dispatch(setUserContext({ billAccountCode: '1', agreementId: '2' }));
  store.dispatch(setUserContext({ msisdn: '500100200' }));
  expect(selectContext(store.getState())).toEqual({ msisdn: '500100200' });
});
