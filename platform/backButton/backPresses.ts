import '../links/initialLink'; // must have left the address before the history below copies it
import { onDeviceEvent } from '../simulatedDevice';

type Handler = () => boolean;

const handlers: Handler[] = [];
const held = new Set<object>();
let fallback: Handler = () => false;
let started = false;

/** Whether anything took the press. A dialog lets none through. */
const press = () => held.size > 0 || [...handlers].some((handler) => handler()) || fallback();

/** So many steps back in a row are the app's. */
const MOST_SPARE = 10;

const entriesBelow = () => (globalThis.history?.state as { below?: number } | null)?.below ?? 0;
/** How many entries of the app lay below the present one in the browser's history when we last looked. */
let wereBelow = 0;
let hasSteppedBack = false;

/** The browser's own back leads from one spare entry of the history to the one below, and the press is the app's. */
function addSpareEntry() {
  hasSteppedBack = false;
  wereBelow += 1;
  globalThis.history?.pushState?.({ below: wereBelow }, '');
}

/**
 * Each press of the customer, on the screen or a key, brings an entry, and so each screen has one to go back. Browsers pass
 * over what a page adds by itself, and would leave the app.
 */
const onPress = () => {
  if (hasSteppedBack || wereBelow < MOST_SPARE) addSpareEntry();
};

/** Above the entries of web pages that were visited in the app, where going back would do nothing. */
export const coverVisitedPages = () => {
  if (!hasSteppedBack) addSpareEntry();
};

function onHistoryStep() {
  const isBack = entriesBelow() < wereBelow;
  wereBelow = entriesBelow();
  if (!isBack) return;
  hasSteppedBack = true;
  // Nothing took the press: on to the page before the app, if there is one.
  if (!press()) history.go(-wereBelow - 1);
  else if (wereBelow === 0) addSpareEntry();
}

function start() {
  if (started) return;
  started = true;
  onDeviceEvent('back', press);
  wereBelow = entriesBelow();
  if (wereBelow === 0) addSpareEntry();
  globalThis.addEventListener?.('popstate', onHistoryStep);
  for (const event of ['click', 'keydown']) globalThis.addEventListener?.(event, onPress, true);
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
