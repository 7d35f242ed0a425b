/*
 * Holds facts about the installed app and its device, along with the moment the app last went to
 * the background. Version, build number and services come from the platform when the state is
 * first made; the device id and the timestamp arrive later through actions.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { appVersion, buildNumber, hasHuaweiServices } from '@/platform/deviceInfo';

import type { StoreState } from './storeState';

interface AppInfoState {
  version?: string;
  /** Made at the first start, then kept. */
  deviceId: string;
  buildNumber?: string;
  hasHuaweiServices: boolean;
  appBackgroundTimestamp?: number;
}

declare module './storeState' {
  interface StoreState {
    appInfo: AppInfoState;
  }
}

/**
 * Passed as a function, so the platform is asked when the initial state is needed, not when the
 * slice is defined.
 */
const initialState = (): AppInfoState => ({
  version: appVersion,
  deviceId: '',
  buildNumber,
  hasHuaweiServices: hasHuaweiServices(),
});

const appInfoSlice = createSlice({
  name: 'appInfo',
  initialState,
  reducers: {
    appMovedToBackground: (state) => {
      // Milliseconds since the epoch; a later move to the background overwrites it.
      state.appBackgroundTimestamp = Date.now();
    },
    resetAppMovedToBackground: (state) => {
      state.appBackgroundTimestamp = undefined;
    },
    saveDeviceId: (state, { payload }: PayloadAction<string>) => {
      // The slice makes no id itself: it keeps what it is given.
      state.deviceId = payload;
    },
  },
});

export const appInfoReducer = appInfoSlice.reducer;
export const { appMovedToBackground, resetAppMovedToBackground, saveDeviceId } = appInfoSlice.actions;

export const selectAppVersion = (state: StoreState) => state.appInfo.version;
export const selectDeviceId = (state: StoreState) => state.appInfo.deviceId;
export const selectAppBuildNumber = (state: StoreState) => state.appInfo.buildNumber;
export const selectAppMovedToBackgroundTimestamp = (state: StoreState) =>
  state.appInfo.appBackgroundTimestamp;
export const selectHasHuaweiServices = (state: StoreState) => state.appInfo.hasHuaweiServices;
