import { holdPresses } from '../backButton/backPresses';
import type { AlertButton, SystemAlert } from './types';

const OK: AlertButton = { text: 'OK' };

let queue: SystemAlert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: SystemAlert[]) {
  queue = next;
  listeners.forEach((listener) => listener());
}

/** The newest alert is drawn, as on a phone: what it tells is more urgent. Those behind it wait for their answer. */
export function addAlert(title: string, message?: string, buttons?: AlertButton[]) {
  const id = ++lastId;
  const release = holdPresses();
  const press = (button: AlertButton) => {
    if (!queue.some((alert) => alert.id === id)) return;
    release();
    change(queue.filter((alert) => alert.id !== id));
    button.onPress?.();
  };
  change([{ id, title, message, buttons: buttons?.length ? buttons : [OK], press }, ...queue]);
}

export const firstAlert = () => queue[0] ?? null;

export function onQueueChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
