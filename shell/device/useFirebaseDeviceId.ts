import { useEffect } from 'react';

import { getPushToken, onTokenRefresh, registerForMessages } from '@/platform/push';

import { pushToken, usePushToken } from './pushToken';

export async function getFirebaseDeviceId() {
  try {
    await registerForMessages();
    return await getPushToken();
  } catch (error) {
    console.warn("Couldn't generate FirebaseDeviceId", error);
    return undefined;
  }
}

/** Asks the device for its token. A new one is registered by `useDeviceId`. */
export async function checkFirebaseId() {
  await pushToken.load();
  pushToken.learn((await getFirebaseDeviceId()) ?? '');
}

/** The token that push messages to this device are sent to. */
export function useFirebaseDeviceId() {
  const { known } = usePushToken();

  useEffect(() => onTokenRefresh(pushToken.learn), []);
  useEffect(() => {
    void pushToken.load().then(() => (pushToken.get().known ? undefined : checkFirebaseId()));
  }, []);

  return { firebaseId: known, checkFirebaseId, getFirebaseDeviceId };
}
