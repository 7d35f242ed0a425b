/*
 * Gives the browser's controls their press, keyboard and focus behaviour. Each control carries its
 * opacity in a data attribute, and a style rule added to the page on first use dims it, so a press
 * needs no state or redraw.
 */
import type { KeyboardEvent, Ref } from 'react';
import {
  Pressable as WebPressable,
  type PressableProps,
  type TouchableOpacityProps,
  type View,
} from 'react-native';

import { accessibilityProps } from './accessibilityProps';

// The browser itself dims what is pressed, without waiting for the app. Of controls inside each other, the inner one.
const dimmed = new Set<number>();
/**
 * Adds one rule for each distinct opacity, however many controls share it.
 */
function dimsTo(opacity: number) {
  if (!dimmed.has(opacity)) {
    dimmed.add(opacity);
    const pressed = `[data-press="${opacity}"]:active:not(:disabled, :has([data-press]:active))`;
    const style = document.createElement('style');
    style.textContent = `${pressed}{opacity:${opacity}}`;
    // This part holds for all opacities, so it comes with the first rule only.
    if (dimmed.size === 1)
      style.textContent += '[data-press]{outline:none;-webkit-tap-highlight-color:transparent}';
    document.head.append(style);
  }
  return { press: opacity };
}

const spaceRoles = ['checkbox', 'radio', 'switch', 'tab'];

type WebProps = (PressableProps | TouchableOpacityProps) & { activeOpacity?: number; ref?: Ref<View> };

export function PlainPressable({ activeOpacity = 0.6, ...props }: WebProps) {
  const { accessible, accessibilityRole = '', focusable, onPress } = props;
  const onKeyDown = (event: KeyboardEvent) => {
    // For these roles Space acts as a press: the page must not scroll, and a key held down counts
    // once.
    if (event.key !== ' ' || !spaceRoles.includes(accessibilityRole)) return;
    event.preventDefault();
    if (!event.repeat) onPress?.(event as never);
  };
  // The order matters: what comes later replaces what accessibilityProps returned, such as a role
  // on a control that is not accessible.
  const web = {
    ...accessibilityProps({ ...props }),
    ...(accessible === false && { accessibilityRole: undefined, role: undefined }),
    dataSet: dimsTo(activeOpacity),
    tabIndex: focusable === false || props.disabled ? -1 : 0,
    onKeyDown,
  };
  return <WebPressable {...(web as PressableProps)} />;
}

export const PlainTouchable = PlainPressable;

/** A press with the mouse focuses, too, but needs no ring. */
export const isKeyboardFocus = (target: unknown): boolean =>
  target instanceof Element && target.matches(':focus-visible');
