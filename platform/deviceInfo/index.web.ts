/*
 * Describes the browser as if it were a device, from its user agent, the app's settings, the page
 * and the simulated device. The constants are worked out once, on loading; `getDeviceKind` and
 * `hasHuaweiServices` read the simulated device at each call.
 */
import app from '../../app.json';
import { device } from '../simulatedDevice';
import type { DeviceKind } from './types';

export type { DeviceKind } from './types';

const userAgent = globalThis.navigator?.userAgent ?? '';
/**
 * The first pattern that fits wins, so order matters: Edge and Opera also name Chrome in their
 * user agents, and Chrome names Safari.
 */
const find = (names: Record<string, RegExp>) =>
  Object.entries(names).find(([, pattern]) => pattern.test(userAgent))?.[0] ?? '';

/** A browser stands for the device's make, its system for the model: "Chrome Android". */
export const brand: string = find({
  Edge: /Edg/,
  Opera: /OPR\//,
  Firefox: /Firefox|FxiOS/,
  Chrome: /Chrome|CriOS/,
  Safari: /Safari/,
});
/**
 * Android stands before Linux and iOS before macOS, because the user agents of the former mention
 * the latter too.
 */
export const osName: string = find({
  Android: /Android/,
  iOS: /iPhone|iPad/,
  Windows: /Windows/,
  macOS: /Mac OS/,
  Linux: /Linux/,
});
export const model: string = osName;
/**
 * `iPhone OS 17_5` gives "17.5"; a user agent without a version gives an empty string.
 */
export const osVersion: string =
  /(?:Android|Windows NT|Mac OS X|iPhone OS|CPU OS) ([\d._]+)/.exec(userAgent)?.[1]?.replaceAll('_', '.') ??
  '';
export const osBuildId: string = '';
export const apiLevel: number = 36;
export const isPhysicalDevice: boolean = true;
export const deviceKind: DeviceKind | null = device.kind;
export const appVersion: string = app.expo.version;
export const buildNumber: string = String((app.expo.android as { versionCode?: number }).versionCode ?? 1);
/** A page names its code by what is in it. */
export const bundleHash: string | undefined = globalThis.document
  ?.querySelector<HTMLScriptElement>('script[src*="/index-"]')
  ?.src.match(/index-(\w+)/)?.[1];

export const getDeviceKind = (): Promise<DeviceKind | null> => Promise.resolve(device.kind);

export const hasHuaweiServices = (): boolean => device.huaweiServices;

export const isAndroid = (): boolean => true;
export const isIOS = (): boolean => false;
