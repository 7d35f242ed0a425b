/*
 * Keeps how this device is to be authorized: whether that is needed, which process is under way,
 * and the contact it goes through, next to a description of the device itself. The actions each
 * set one part and check nothing, so whoever starts a process has to save its type and its contact
 * separately. The yes-or-no selectors compare those saved values with the constants. Nothing here
 * is stored on the phone, and a logout starts it afresh.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { brand, deviceKind, model, type DeviceKind } from '@/platform/deviceInfo';

import type { StoreState } from './storeState';

export const TrustedDeviceAuthType = {
  NEW_DEVICE: 'NEW_DEVICE',
  FIRST_AUTHORIZATION: 'FIRST_AUTHORIZATION',
  TWO_STEP_VERIFICATION: 'TWO_STEP_VERIFICATION',
} as const;
export type TrustedDeviceAuthType = (typeof TrustedDeviceAuthType)[keyof typeof TrustedDeviceAuthType];

export const TrustedDeviceContactType = { MSISDN: 'MSISDN', MAIL: 'MAIL' } as const;
export type TrustedDeviceContactType =
  (typeof TrustedDeviceContactType)[keyof typeof TrustedDeviceContactType];

/**
 * `contactType` tells which kind of contact is meant, but the type does not tie it to
 * `contactData`: the matching field may still be absent.
 */
export interface TrustedDeviceInfo {
  contactData: { email?: string; msisdn?: string; twoStepNumber?: string };
  contactType: TrustedDeviceContactType;
  emailAllowed?: boolean;
}

/** This device, as the API's device records describe it. */
export interface DeviceInfo {
  type: 'Mobile' | 'Web' | 'unknown';
  name: string;
}

interface TrustedDevicesState {
  trustedDeviceInfo: TrustedDeviceInfo;
  deviceInfo: DeviceInfo;
  isDeviceAuthorizationNeeded: boolean;
  trustedDeviceAuthType: TrustedDeviceAuthType;
}

declare module './storeState' {
  interface StoreState {
    trustedDevices: TrustedDevicesState;
  }
}

/**
 * Stands for no contact yet, though its type is already MSISDN. One object serves both the start
 * and the reset; reducers change drafts, so it stays as it is.
 */
const noContact: TrustedDeviceInfo = { contactData: {}, contactType: TrustedDeviceContactType.MSISDN };

/**
 * The record must name every `DeviceKind`, so a new kind does not compile until it is given a type
 * here.
 */
const deviceTypes: Record<DeviceKind, DeviceInfo['type']> = {
  phone: 'Mobile',
  tablet: 'Mobile',
  desktop: 'Web',
};

/**
 * A function, so the device is described when the slice starts or is cleared, not when the module
 * loads. Without a `deviceKind` the type is 'unknown'. Missing parts of the name are left out
 * before joining: 'A' and 'B' give 'A B', 'B' alone gives 'B' with no space before it, and neither
 * gives ''.
 */
const initialState = (): TrustedDevicesState => ({
  trustedDeviceInfo: noContact,
  deviceInfo: {
    type: deviceKind ? deviceTypes[deviceKind] : 'unknown',
    name: [brand, model].filter(Boolean).join(' '),
  },
  isDeviceAuthorizationNeeded: false,
  trustedDeviceAuthType: TrustedDeviceAuthType.NEW_DEVICE,
});

const trustedDevicesSlice = createSlice({
  name: 'trusted-devices',
  initialState,
  reducers: {
    saveAuthorizationRequire: (state, { payload }: PayloadAction<boolean>) => {
      state.isDeviceAuthorizationNeeded = payload;
    },
    saveTrustedDeviceAuthType: (state, { payload }: PayloadAction<TrustedDeviceAuthType>) => {
      state.trustedDeviceAuthType = payload;
    },
    saveTrustedDeviceInfo: (state, { payload }: PayloadAction<TrustedDeviceInfo>) => {
      state.trustedDeviceInfo = payload;
    },
    // Clears the contact alone. The authorization type and `isDeviceAuthorizationNeeded` keep
    // their values and have their own actions.
    resetTrustedDeviceInfo: (state) => {
      state.trustedDeviceInfo = noContact;
    },
  },
});

export const trustedDevicesReducer = trustedDevicesSlice.reducer;
export const {
  saveAuthorizationRequire,
  saveTrustedDeviceAuthType,
  saveTrustedDeviceInfo,
  resetTrustedDeviceInfo,
} = trustedDevicesSlice.actions;

export const selectIsDeviceAuthorizationNeeded = (state: StoreState) =>
  state.trustedDevices.isDeviceAuthorizationNeeded;
export const selectDeviceInfo = (state: StoreState) => state.trustedDevices.deviceInfo;
export const selectTrustedDeviceInfo = (state: StoreState) => state.trustedDevices.trustedDeviceInfo;
export const selectTrustedDeviceContactType = (state: StoreState) =>
  state.trustedDevices.trustedDeviceInfo.contactType;
/**
 * True before any contact is saved and after a reset as well, so it does not prove that a number
 * is there; look in `selectAuthorizationContactData` for that.
 */
export const selectIsMsisdnContactType = (state: StoreState) =>
  selectTrustedDeviceContactType(state) === TrustedDeviceContactType.MSISDN;
export const selectIsMailContactType = (state: StoreState) =>
  selectTrustedDeviceContactType(state) === TrustedDeviceContactType.MAIL;
export const selectAuthorizationContactData = (state: StoreState) =>
  state.trustedDevices.trustedDeviceInfo.contactData;
export const selectTrustedDeviceAuthType = (state: StoreState) => state.trustedDevices.trustedDeviceAuthType;
export const selectIsFirstDeviceAuthorization = (state: StoreState) =>
  selectTrustedDeviceAuthType(state) === TrustedDeviceAuthType.FIRST_AUTHORIZATION;
/**
 * True from the start, since NEW_DEVICE is the initial type. Whether an authorization is wanted at
 * all is told by `selectIsDeviceAuthorizationNeeded`.
 */
export const isNewDeviceProcess = (state: StoreState) =>
  selectTrustedDeviceAuthType(state) === TrustedDeviceAuthType.NEW_DEVICE;
export const isTwoStepVerificationProcess = (state: StoreState) =>
  selectTrustedDeviceAuthType(state) === TrustedDeviceAuthType.TWO_STEP_VERIFICATION;
