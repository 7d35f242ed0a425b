import { utils } from '@react-native-firebase/app';
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';

import type { DeviceKind } from './types';

export type { DeviceKind } from './types';

const kinds: Partial<Record<Device.DeviceType, DeviceKind>> = {
  [Device.DeviceType.PHONE]: 'phone',
  [Device.DeviceType.TABLET]: 'tablet',
  [Device.DeviceType.DESKTOP]: 'desktop',
  [Device.DeviceType.TV]: 'desktop',
};
const kindOf = (type: Device.DeviceType | null) => kinds[type ?? Device.DeviceType.UNKNOWN] ?? null;

export const brand: string = Device.brand ?? '';
export const model: string = Device.modelName ?? '';
export const osName: string = Device.osName ?? '';
export const osVersion: string = Device.osVersion ?? '';
export const osBuildId: string = Device.osBuildId ?? '';
/** The level of the Android interfaces, such as 34. */
export const apiLevel: number = Device.platformApiLevel ?? 0;
/** False on an emulator. */
export const isPhysicalDevice: boolean = Device.isDevice;
/** Null when the device does not tell. */
export const deviceKind: DeviceKind | null = kindOf(Device.deviceType);
export const appVersion: string = nativeApplicationVersion ?? '';
export const buildNumber: string = nativeBuildVersion ?? '';
/** Tells apart what the build number does not: a phone's builds each have a number of their own. */
export const bundleHash: string | undefined = undefined;

export const getDeviceKind = async (): Promise<DeviceKind | null> =>
  kindOf(await Device.getDeviceTypeAsync());

/** A device of these makers has Huawei's services in place of Google's. */
export function hasHuaweiServices(): boolean {
  return /^(huawei|honor)$/i.test(brand) && !utils().playServicesAvailability.isAvailable;
}

/** The app is made for Android; the browser counts as one, too. */
export const isAndroid = (): boolean => true;
export const isIOS = (): boolean => false;
