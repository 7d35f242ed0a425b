/*
 * Checks which parts of the state are cleared when a customer signs out or the login id changes,
 * and how a single clearing rule is applied. The first two tests go through a store: they fill it,
 * dispatch the triggering action and look at what is left. The last one calls
 * `clearObjectsFromState` directly, with a rule of its own.
 */
import { saveRegistrationEmail } from './registrationSlice';
import { logIn, logout, storeToken, updateLoggedID } from './authSlice';
import { setAvatar } from './avatarSlice';
import { clearObjectsFromState } from './clearObjectsFromState';
import { selectProduct, updateDisplayNames } from './productsSlice';
import { createStore } from './store';
import { saveSsoSecret } from './ssoAuthorizationSlice';
import { saveAuthorizationRequire } from './trustedDevicesSlice';
import { addNotification } from './notificationsSlice';
import { setSsoLogin, setUserContext } from './userSlice';
import { saveDeviceId } from './appInfoSlice';

test('signing out forgets the customer and keeps what belongs to the device', () => {
  const store = createStore();
  // The state of an untouched store, which the cleared slices must equal after the sign-out.
  const fresh = store.getState();
  [
    setUserContext({ msisdn: '500100200' }),
    setSsoLogin('anna'),
    saveRegistrationEmail({ email: 'anna@example.com' }),
    saveSsoSecret('44051401458'),
    saveAuthorizationRequire(true),
    selectProduct({ productId: '7', type: 'package', name: 'Internet', status: 'active' }),
    addNotification({ messageId: '1', isNew: true, payload: {} }),
    setAvatar({ msisdn: '500100200', iconIndex: 3 }),
    saveDeviceId('device-1'),
    updateLoggedID('anna'),
    storeToken({ access_token: 'a', expires_in: 300 }),
    logIn(),
  ].forEach((action) => store.dispatch(action));
  const before = store.getState();

  store.dispatch(logout());

  const { user, registration, ssoAuthorization, trustedDevices, auth, ...others } = store.getState();
  expect({ user, registration, ssoAuthorization, trustedDevices }).toEqual({
    user: fresh.user,
    registration: fresh.registration,
    ssoAuthorization: fresh.ssoAuthorization,
    trustedDevices: fresh.trustedDevices,
  });
  // Of `auth` only the session goes; the login id stays and can be compared with the next one.
  // `toEqual` treats an absent field and an undefined one alike.
  expect(auth).toEqual({ ...before.auth, loggedIn: false, tokenData: undefined, tokenExpireDate: undefined });
  expect(others).toMatchObject({
    products: before.products,
    notifications: before.notifications,
    avatar: before.avatar,
    appInfo: before.appInfo,
  });
});

// Only a change away from a known id clears the products: the first login and a repeated one do
// not, while going back to '' does.
test.each([
  { held: '', next: 'anna', cleared: false },
  { held: 'anna', next: 'anna', cleared: false },
  { held: 'anna', next: 'jan', cleared: true },
  { held: 'anna', next: '', cleared: true },
])('the login id "$held" becomes "$next": products cleared is $cleared', ({ held, next, cleared }) => {
  const log = jest.spyOn(console, 'info').mockImplementation();
  const store = createStore();
  store.dispatch(updateLoggedID(held));
  store.dispatch(updateDisplayNames({ internet: 'Internet' }));

  store.dispatch(updateLoggedID(next));

  const { auth, products } = store.getState();
  expect(auth.loggedID).toBe(next);
  expect(products.displayNameMap).toEqual(cleared ? {} : { internet: 'Internet' });
  // The log line shows that the rule fired, and an empty list of calls that it did not.
  expect(log.mock.calls).toEqual(cleared ? [['Restart state after login change. ']] : []);
});

test('a rule can name a single field, and leaves the state before it alone', () => {
  const state = createStore({
    user: { isMainFlowNavigator: true, ssoLogin: 'anna', context: { msisdn: '500100200', agreementId: '7' } },
  }).getState();
  // The second path leads nowhere, as `avatar` has no `none`; the rule has to pass over it without
  // failing.
  const rule = { type: '', check: () => true, objects: ['user.context.msisdn', 'avatar.none.deeper'] };

  const without = clearObjectsFromState(state, { ...rule, objectListStrategy: 'include' });
  const only = clearObjectsFromState(state, { ...rule, objectListStrategy: 'exclude' });

  expect(without.user).toEqual({ ...state.user, context: { agreementId: '7' } });
  // `toBe` asks for the same object, so a slice from which nothing was removed must not be copied.
  expect(without.avatar).toBe(state.avatar);
  // 'exclude' turns the rule round and keeps only what is listed; the path that leads nowhere
  // still yields an empty `avatar`.
  expect(only).toEqual({ user: { context: { msisdn: '500100200' } }, avatar: {} });
  // The number was removed from the result only: the nested context of the input must not be
  // changed in place.
  expect(state.user.context.msisdn).toBe('500100200');
});
