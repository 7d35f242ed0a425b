/*
 * Translates NetInfo's states into the app's own NetworkState, for a single reading, for listeners
 * and for components. The hook reads from latest, which the whole module shares and which holds
 * nulls until a first report.
 */
import {
  addEventListener,
  fetch,
  NetInfoStateType,
  type NetInfoState,
} from '@react-native-community/netinfo';
import { useSyncExternalStore } from 'react';

import type { NetworkState } from './types';

export type { NetworkState } from './types';

const types: Partial<Record<NetInfoStateType, NetworkState['type']>> = {
  [NetInfoStateType.unknown]: null,
  [NetInfoStateType.none]: 'none',
  [NetInfoStateType.wifi]: 'wifi',
  [NetInfoStateType.cellular]: 'cellular',
};

/**
 * The key is looked for, not its value, because unknown is meant to become null; a type without a
 * key, such as ethernet, becomes 'other'.
 */
const read = ({ type, isInternetReachable }: NetInfoState): NetworkState => ({
  type: type in types ? types[type]! : 'other',
  isInternetReachable,
});

export const getNetworkState = async (): Promise<NetworkState> => read(await fetch());

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  addEventListener((state) => listener(read(state)));

let latest: NetworkState = { type: null, isInternetReachable: null };

const subscribe = (redraw: () => void) =>
  onNetworkChange((state) => {
    if (state.type === latest.type && state.isInternetReachable === latest.isInternetReachable) return;
    latest = state;
    redraw();
  });

/**
 * React compares snapshots by identity, so this hands out the kept object and not a new reading.
 */
export const useNetworkState = (): NetworkState => useSyncExternalStore(subscribe, () => latest);
