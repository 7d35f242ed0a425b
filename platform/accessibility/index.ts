import { useSyncExternalStore, type RefObject } from 'react';
import { AccessibilityInfo, PixelRatio, type HostInstance } from 'react-native';

import type { AnnounceOptions, ScreenReader } from './types';

export type { AnnounceOptions, ScreenReader } from './types';

export const announce = (text: string, { queue = false }: AnnounceOptions = {}): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue });

export const isScreenReaderOn = (): Promise<boolean> => AccessibilityInfo.isScreenReaderEnabled();

export function onScreenReaderChange(listener: (isOn: boolean) => void): () => void {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
}

/** Moves the screen reader to an element; nothing happens when it has gone. */
export function focusElement(element: RefObject<HostInstance | null>): void {
  if (element.current) AccessibilityInfo.sendAccessibilityEvent(element.current, 'focus');
}

/** Moves the focus to what has just opened; the returned function is for when it closes. The back key closes it. */
export function lendFocus(element: RefObject<HostInstance | null>, _onEscape: () => void): () => void {
  focusElement(element);
  return () => undefined;
}

/** A phone's pager does so by itself. */
export function setInert(_element: RefObject<HostInstance | null>, _isInert: boolean): void {}

export const getFontScale = (): number => PixelRatio.getFontScale();

/** The system scales each text by itself, as far as its `maxFontSizeMultiplier` allows. */
export const scaleText = <Style>(style: Style, _cap: number): Style => style;

/** A value that the system is asked for once and then reports by itself. */
function watched(event: 'screenReaderChanged' | 'reduceMotionChanged', ask: () => Promise<boolean>) {
  let latest = false;
  const subscribe = (redraw: () => void) => {
    const take = (value: boolean) => {
      latest = value;
      redraw();
    };
    ask().then(take, () => undefined);
    const subscription = AccessibilityInfo.addEventListener(event, take);
    return () => subscription.remove();
  };
  return () => useSyncExternalStore(subscribe, () => latest);
}

const useScreenReaderOn = watched('screenReaderChanged', isScreenReaderOn);

export const useScreenReader = (): ScreenReader => ({ isScreenReaderEnabled: useScreenReaderOn() });

export const useReducedMotion: () => boolean = watched('reduceMotionChanged', () =>
  AccessibilityInfo.isReduceMotionEnabled(),
);
