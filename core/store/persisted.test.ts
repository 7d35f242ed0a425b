/*
 * Checks what survives a restart of the app by starting several stores over one storage. `start`
 * builds a store and waits until everything is restored; a test then dispatches actions, waits for
 * `written`, and starts again to see what comes back. Without that wait the second start could
 * read the storage before the changes reached it. Some tests put broken text into the storage or
 * replace its methods with failing ones, to show that damage stays within one entry and that a
 * refusal does not cost what is held.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { persistStore } from 'redux-persist';

import { saveDeviceId } from './appInfoSlice';
import { logIn, logout, setLastLogin, setTempCredentials, storeToken, updateLoggedID } from './authSlice';
import { setAvatar } from './avatarSlice';
import { addNotification, setAppOpeningNotification } from './notificationsSlice';
import { incrementEntryCount } from './ratingAppSlice';
import { saveSsoSecret, updatePhoneNumber } from './ssoAuthorizationSlice';
import { createStore } from './store';

/** Starts the app: a store with everything restored. */
async function start() {
  const store = createStore();
  // The callback runs once the entries are restored. It refers to `started`, so it relies on being
  // called after `persistStore` has returned.
  const persistor = await new Promise<ReturnType<typeof persistStore>>((resolve) => {
    const started = persistStore(store, null, () => resolve(started));
  });
  // Writes caused by the start itself are finished here, so they cannot mix with those of the
  // test.
  await persistor.flush();
  return { ...store, written: () => persistor.flush() };
}

/**
 * Has a string id, a payload and string data, and so serves as the one inbox item that must come
 * back.
 */
const message = {
  messageId: '2',
  isNew: true,
  payload: { title: 'Cześć' },
  data: { deeplink: 'app://home' },
};
const section = { title: 'Sections.Offers', required: false };

/**
 * Taken before a test replaces them; putting them back after each test keeps a failing storage
 * from spreading to the next.
 */
const { getItem, setItem } = AsyncStorage;
const working = { getItem, setItem };
beforeEach(() => AsyncStorage.clear());
afterEach(() => Object.assign(AsyncStorage, working));

test('a restart brings back what belongs to the device, and nothing that a customer was about to do', async () => {
  const first = await start();
  // The secrets and passing values in this list contain 'hidden', so a single search over the
  // stored text finds any that got through.
  [
    saveDeviceId('device-1'),
    setAvatar({ msisdn: '500100200', iconIndex: 3 }),
    addNotification({ messageId: '1', isNew: true, payload: { title: 'Cześć' } }),
    setLastLogin('anna'),
    setTempCredentials({ username: 'anna', password: 'hidden-word' }),
    storeToken({ access_token: 'hidden-token', expires_in: 300 }),
    updateLoggedID('hidden-id'),
    saveSsoSecret('hidden-personal-id'),
    updatePhoneNumber('hidden-number'),
    setAppOpeningNotification({ messageId: '2', isNew: true, payload: { title: 'hidden-message' } }),
    logIn(),
  ].forEach((action) => first.dispatch(action));
  await first.written();

  const { appInfo, avatar, notifications, auth } = (await start()).getState();

  expect(appInfo.deviceId).toBe('device-1');
  expect(avatar.selectedAvatars).toEqual({ '500100200': 3 });
  expect(notifications.inbox).toHaveLength(1);
  // `logIn` was dispatched, yet the restart is signed out and has no login id; the last login does
  // come back.
  expect(auth).toMatchObject({ loggedIn: false, loggedID: '', loginCredentials: { lastLogin: 'anna' } });
  expect(JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toContain(
    'hidden',
  );
});

test('what is stored outlives a sign-out, and so do its later changes', async () => {
  const store = await start();
  store.dispatch(setAvatar({ msisdn: '500100200', iconIndex: 3 }));
  store.dispatch(logout());
  // Comes after the sign-out: a logout that emptied the entry or stopped its writing would lose
  // one of the two avatars.
  store.dispatch(setAvatar({ msisdn: '600100200', iconIndex: 1 }));
  await store.written();
  expect((await start()).getState().avatar.selectedAvatars).toEqual({ '500100200': 3, '600100200': 1 });
});

// Three kinds of damage: text that does not parse, a parsed value without fields, and a list where
// the slice holds an object. The avatar entry alone is hit, so `deviceId` must still come back.
test.each([
  ['is cut off', '{"selectedAvatars":"{\\"5001'],
  ['is no record', 'null'],
  ['holds another kind of value', '{"selectedAvatars":"[]"}'],
])('an entry that %s costs no other entry', async (_what, broken) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await AsyncStorage.multiSet([
    ['persist:avatar', broken],
    ['persist:appInfo', '{"deviceId":"\\"device-1\\"","version":"\\"0.0.1\\""}'],
  ]);

  const store = await start();
  store.dispatch(setAvatar({ msisdn: '500100200', iconIndex: 3 }));
  await store.written();

  const { appInfo, avatar } = (await start()).getState();
  expect(avatar.selectedAvatars).toEqual({ '500100200': 3 });
  expect(appInfo.deviceId).toBe('device-1');
  // The version in the storage must not replace the one that the app brings along.
  expect(appInfo.version).not.toBe('0.0.1');
});

// Of the three inbox items only `message` comes back: one is null and one lacks a payload.
test.each([
  ['auth', { loginCredentials: null }, { loginCredentials: { lastLogin: '' } }],
  ['auth', { loginCredentials: { companyContext: 'MRN' } }, { loginCredentials: { lastLogin: '' } }],
  ['notifications', { inbox: [null, { messageId: '1' }, message] }, { inbox: [message] }],
  [
    'dashboardSections',
    { inVisibleSections: ['Sections.Offers', section] },
    { inVisibleSections: [section] },
  ],
] as const)('%s: of %j, what has the right shape comes back', async (slice, broken, expected) => {
  // The library keeps each field as JSON text inside the JSON of the entry, so a value is encoded
  // twice, here and again in the next step.
  const fields = Object.entries(broken).map(([name, value]) => [name, JSON.stringify(value)]);
  await AsyncStorage.setItem(`persist:${slice}`, JSON.stringify(Object.fromEntries(fields)));
  expect((await start()).getState()[slice]).toMatchObject(expected);
});

test('a full storage keeps what it held, and takes the next change that fits', async () => {
  const warnings = jest.spyOn(console, 'warn').mockImplementation();
  const store = await start();
  store.dispatch(incrementEntryCount());
  await store.written();

  // From here memory and storage part: the count becomes 2 in the store, while the storage keeps
  // 1.
  Object.assign(AsyncStorage, { setItem: () => Promise.reject(new Error('full')) });
  store.dispatch(incrementEntryCount());
  await store.written();
  expect(warnings).toHaveBeenCalledWith('"persist:rating-app" could not be stored');
  expect((await start()).getState().ratingApp.entryCount).toBe(1);

  Object.assign(AsyncStorage, working);
  store.dispatch(incrementEntryCount());
  await store.written();
  // The store went on from 2, so the next write that succeeds stores 3 and makes up for the lost
  // one.
  expect((await start()).getState().ratingApp.entryCount).toBe(3);
});

test('a storage that refuses to be read costs nothing that it holds', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const first = await start();
  first.dispatch(saveDeviceId('device-1'));
  await first.written();

  // An entry that could not be read is not written in this run either, so 'device-2' lives in
  // memory only and 'device-1' is still there for the last start.
  Object.assign(AsyncStorage, { getItem: () => Promise.reject(new Error('refused')) });
  const second = await start();
  second.dispatch(saveDeviceId('device-2'));
  await second.written();
  expect(second.getState().appInfo.deviceId).toBe('device-2');

  Object.assign(AsyncStorage, working);
  expect((await start()).getState().appInfo.deviceId).toBe('device-1');
});
