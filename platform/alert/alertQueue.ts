import { holdPresses } from '../backButton/backPresses';
import type { AlertButton, SystemAlert } from './types';

const OK: AlertButton = { text: 'OK' };

let queue: SystemAlert[] = [];
let lastId = 0;
let release: (() => void) | undefined;
const listeners = new Set<() => void>();

function change(next: SystemAlert[]) {
  queue = next;
  if (next.length > 0) release ??= holdPresses();
  else {
    release?.();
    release = undefined;
  }
  listeners.forEach((listener) => listener());
}

/**
 * The newest alert is drawn, as on a phone: what it tells is more urgent. Those behind it wait for their answer, except the
 * same one: whoever has pressed twice is asked once.
 */
export function addAlert(title: string, message?: string, buttons?: AlertButton[]) {
  const id = ++lastId;
  const press = (button: AlertButton) => {
    if (!queue.some((alert) => alert.id === id)) return;
    change(queue.filter((alert) => alert.id !== id));
    button.onPress?.();
  };
  const others = queue.filter((alert) => alert.title !== title || alert.message !== message);
  change([{ id, title, message, buttons: buttons?.length ? buttons : [OK], press }, ...others]);
}

/** Takes away, unanswered, all alerts but those with the given titles. */
export const closeAlerts = (spared: readonly string[]): void =>
  change(queue.filter(({ title }) => spared.includes(title)));

export const firstAlert = () => queue[0] ?? null;

export function onQueueChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
