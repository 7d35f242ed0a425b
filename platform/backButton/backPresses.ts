import '../links/initialLink'; // must have left the address before the history below copies it
import { onDeviceEvent } from '../simulatedDevice';

type Handler = () => boolean;

const handlers: Handler[] = [];
const held = new Set<object>();
let fallback: Handler = () => false;
let started = false;

/** Whether anything took the press. A dialog lets none through. */
const press = () => held.size > 0 || [...handlers].some((handler) => handler()) || fallback();

/** The browser's own back first leads from a spare entry of the history to one before it: that press is the app's. */
export const addSpareEntry = () => globalThis.history?.pushState?.({ spare: true }, '');

const isSpare = () => (globalThis.history?.state as { spare?: boolean } | null)?.spare === true;

let leaving = false;

function onHistoryBack() {
  if (!leaving && press()) return addSpareEntry();
  // Nothing took the press: on to the page before. Where there is none, the app is still here and needs its entry.
  if (!leaving)
    setTimeout(() => {
      leaving = false;
      addSpareEntry();
    }, 500);
  leaving = true;
  history.back();
}

function start() {
  if (started) return;
  started = true;
  onDeviceEvent('back', press);
  if (!isSpare()) addSpareEntry();
  globalThis.addEventListener?.('popstate', onHistoryBack);
}

export function addHandler(handler: Handler) {
  start();
  handlers.unshift(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

export function setFallback(handler: Handler) {
  start();
  fallback = handler;
}

/** No press reaches a handler until the returned function is called. */
export function holdPresses() {
  start();
  const hold = {};
  held.add(hold);
  return () => void held.delete(hold);
}
