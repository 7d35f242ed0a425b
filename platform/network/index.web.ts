/*
 * Works out a browser's network state from navigator.onLine and the simulated device's connection.
 * The promise, the listeners and the hook all go through read, and the latter two rely on getting
 * the same object back while the type is unchanged.
 */
import { useSyncExternalStore } from 'react';

import { device, onDeviceChange } from '../simulatedDevice';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

let latest: NetworkState = { type: null, isInternetReachable: null };

function read() {
  // Only a plain false counts as offline; where there is no navigator, the device decides.
  const type = globalThis.navigator?.onLine === false ? 'none' : device.connection;
  if (type !== latest.type) latest = { type, isInternetReachable: type !== 'none' };
  return latest;
}

function subscribe(listener: () => void) {
  const stop = onDeviceChange(listener);
  globalThis.addEventListener?.('online', listener);
  globalThis.addEventListener?.('offline', listener);
  return () => {
    stop();
    globalThis.removeEventListener?.('online', listener);
    globalThis.removeEventListener?.('offline', listener);
  };
}

export const getNetworkState = (): Promise<NetworkState> => Promise.resolve(read());

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  let told = read();
  listener(told);
  return subscribe(() => {
    // Some events leave the connection as it was; the same object then means there is nothing to
    // tell.
    if (read() === told) return;
    told = read();
    listener(told);
  });
}

export const useNetworkState = (): NetworkState => useSyncExternalStore(subscribe, read);
