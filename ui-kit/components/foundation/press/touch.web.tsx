import type { KeyboardEvent, Ref } from 'react';
import {
  Pressable as WebPressable,
  type PressableProps,
  type TouchableOpacityProps,
  type View,
} from 'react-native';

import { accessibilityProps } from '@/platform/accessibility/accessibilityProps';

const addStyles = (css: string) => {
  const style = document.createElement('style');
  style.textContent = css;
  document.head.append(style);
};

/** Marks what is pressed in the page itself: the mark is there at once, however busy the app is. */
function markPresses() {
  let pressed: Element | null = null;
  const release = () => {
    pressed?.removeAttribute('data-pressed');
    pressed = null;
  };
  const press = ({ target }: Event) => {
    release();
    pressed = target instanceof Element ? target.closest('[data-press]') : null;
    pressed?.setAttribute('data-pressed', '');
  };
  const early = { capture: true, passive: true };
  document.addEventListener('pointerdown', press, early);
  for (const end of ['pointerup', 'pointercancel', 'dragend']) document.addEventListener(end, release, early);
}

// The area that takes a press is never smaller than a fingertip, whatever the control draws.
const controlStyles = `
[data-press] { outline: none; -webkit-tap-highlight-color: transparent }
[data-press]::before { content: ''; position: absolute; z-index: -1; top: 50%; left: 50%; width: 100%; height: 100%;
  min-width: 48px; min-height: 48px; transform: translate(-50%, -50%) }`;

const dimmed = new Set<number>();
function dimsTo(opacity: number) {
  if (dimmed.size === 0) {
    addStyles(controlStyles);
    markPresses();
  }
  if (!dimmed.has(opacity)) {
    dimmed.add(opacity);
    addStyles(`[data-press="${opacity}"][data-pressed]:not(:disabled) { opacity: ${opacity} }`);
  }
  return { press: opacity };
}

/** What react-native-web leaves out: the space bar on all but buttons, and Enter on links. */
const isMissedPress = ({ key, target, currentTarget }: KeyboardEvent, role?: string) =>
  target === currentTarget && role !== 'button' && (key === ' ' || (key === 'Enter' && role === 'link'));

type WebProps = (PressableProps | TouchableOpacityProps) & { activeOpacity?: number; ref?: Ref<View> };

export function PlainPressable({ activeOpacity = 0.6, ...props }: WebProps) {
  const { accessible, focusable, disabled, onPress, onKeyDown } = props as typeof props & {
    onKeyDown?: (event: KeyboardEvent) => void;
  };
  const role = accessible === false ? undefined : props.accessibilityRole;
  const web = {
    ...accessibilityProps({ ...props, accessibilityRole: role }),
    // Its own state of being disabled is the only one that the browser's pressable would tell.
    accessibilityDisabled: props.accessibilityState?.disabled,
    dataSet: onPress ? dimsTo(activeOpacity) : undefined,
    tabIndex: focusable === false || disabled ? -1 : 0,
    onKeyDown: (event: KeyboardEvent) => {
      onKeyDown?.(event);
      if (!isMissedPress(event, role)) return;
      event.preventDefault();
      if (!event.repeat) onPress?.(event as never);
    },
  };
  return <WebPressable {...(web as PressableProps)} />;
}

export const PlainTouchable = PlainPressable;

/**
 * In a browser a press takes the focus from a field as it begins. What a screen makes of that waits for its end: it could
 * move away what is pressed, and the press would be lost.
 */
export function afterPress(run: () => void): void {
  if (!document.querySelector(':active')) return run();
  const ends = ['mouseup', 'dragend'];
  const end = () => {
    ends.forEach((name) => document.removeEventListener(name, end, true));
    setTimeout(run); // the click comes first
  };
  ends.forEach((name) => document.addEventListener(name, end, true));
}

/** A press with the mouse focuses, too, but needs no ring. */
export const isKeyboardFocus = (target: unknown): boolean =>
  target instanceof Element && target.matches(':focus-visible');
