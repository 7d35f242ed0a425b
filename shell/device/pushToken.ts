import { useSyncExternalStore } from 'react';

import { getFirebaseDeviceIdFromStore, saveFirebaseDeviceIdtore } from '@/core/store';

interface PushToken {
  /** What this device answers to; empty until it is known. */
  known: string;
  /** What the operator sends to; undefined while the operator has not heard of this device. */
  registered: string | undefined;
}

let current: PushToken = { known: '', registered: '' };
let loading: Promise<void> | undefined;
const listeners = new Set<() => void>();

function change(next: Partial<PushToken>) {
  current = { ...current, ...next };
  listeners.forEach((listener) => listener());
}

async function readSaved() {
  console.info('Retrieving the Firebase device ID from storage');
  const saved = await getFirebaseDeviceIdFromStore().catch(() => null);
  if (!saved) return;
  const { known, registered } = current;
  change({ known: known || saved, registered: registered === '' ? saved : registered });
}

/** The one push token of this device, for the whole app. */
export const pushToken = {
  get: () => current,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Reads what the last registration left behind; once in the life of the app. */
  load: () => (loading ??= readSaved()),
  learn: (known: string) => {
    if (known.trim() && known !== current.known) change({ known });
  },
  setRegistered: (registered: string | undefined) => change({ registered }),
  save: (token: string) =>
    saveFirebaseDeviceIdtore(token).catch(() => console.warn('The push token could not be saved')),
};

export const usePushToken = () => useSyncExternalStore(pushToken.subscribe, pushToken.get, pushToken.get);
