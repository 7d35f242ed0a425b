import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import { useSyncExternalStore } from 'react';

import type { NetworkState } from './types';

export type { NetworkState } from './types';

const read = ({ type, isInternetReachable }: NetInfoState): NetworkState => ({
  type:
    type === 'wifi' || type === 'cellular' || type === 'none' ? type : type === 'unknown' ? null : 'other',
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

export const useNetworkState = (): NetworkState => useSyncExternalStore(subscribe, () => latest);
