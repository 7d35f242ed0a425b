import { useSyncExternalStore, type RefObject } from 'react';
import { StyleSheet, type HostInstance, type TextStyle } from 'react-native';

import { device, isSimulated, onDeviceChange } from '../simulatedDevice';
import { say } from './liveRegion';
import type { AnnounceOptions, ScreenReader } from './types';

export type { AnnounceOptions, ScreenReader } from './types';

/** A browser does not tell whether a screen reader listens; the simulated device does. */
export function announce(text: string, { queue = false }: AnnounceOptions = {}): void {
  if (!isSimulated || device.screenReader) say(text, queue);
}

export const isScreenReaderOn = (): Promise<boolean> => Promise.resolve(device.screenReader);

export function onScreenReaderChange(listener: (isOn: boolean) => void): () => void {
  let told = device.screenReader;
  return onDeviceChange(() => {
    if (device.screenReader === told) return;
    told = device.screenReader;
    listener(told);
  });
}

export function focusElement(element: RefObject<HostInstance | null>): void {
  const target = element.current as unknown as HTMLElement | null;
  if (!target?.focus) return;
  if (target.tabIndex < 0) target.tabIndex = -1;
  target.focus();
}

/** Moves the focus to what has just opened, which Escape closes; the returned function gives the focus back. */
export function lendFocus(element: RefObject<HostInstance | null>, onEscape: () => void): () => void {
  const owner = globalThis.document?.activeElement as HTMLElement | undefined;
  const listen = ({ key }: KeyboardEvent) => key === 'Escape' && onEscape();
  focusElement(element);
  globalThis.addEventListener?.('keydown', listen);
  return () => {
    globalThis.removeEventListener?.('keydown', listen);
    owner?.focus();
  };
}

/** Keeps the keyboard out of what is drawn but out of sight. */
export function setInert(element: RefObject<HostInstance | null>, isInert: boolean): void {
  const target = element.current as unknown as HTMLElement | null;
  if (target) target.inert = isInert;
}

export const getFontScale = (): number => device.fontScale;

/** Does what a phone's system does with a text: it scales its letters and lines, and keeps it in its place. */
export function scaleText<Style>(style: Style, cap: number): Style {
  const scale = Math.min(device.fontScale, cap);
  if (scale === 1) return style;
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style as TextStyle);
  const scaled = { fontSize: fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
  return [{ maxWidth: '100%' }, style, scaled] as Style;
}

export const useScreenReader = (): ScreenReader => ({
  isScreenReaderEnabled: useSyncExternalStore(onDeviceChange, () => device.screenReader),
});

const lessMotion = () => globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

function onMotionChange(listener: () => void) {
  const query = lessMotion();
  query?.addEventListener('change', listener);
  return () => query?.removeEventListener('change', listener);
}

export const useReducedMotion = (): boolean =>
  useSyncExternalStore(onMotionChange, () => lessMotion()?.matches ?? false);
