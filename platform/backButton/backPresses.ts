import '../links/initialLink'; // must have left the address before the history below copies it
import { onDeviceEvent } from '../simulatedDevice';

type Handler = () => boolean;

const handlers: Handler[] = [];
const held = new Set<object>();
let fallback: Handler = () => false;
let started = false;

/** Whether anything took the press. A dialog lets none through. */
const press = () => held.size > 0 || handlers.some((handler) => handler()) || fallback();

/**
 * The browser's own back leads from one spare entry of the history to the page's real one. The press is then the
 * app's, and the spare entry is put back; when nothing takes the press, the browser goes on to the page before.
 */
function start() {
  if (started) return;
  started = true;
  onDeviceEvent('back', press);
  const history = globalThis.history as History | undefined;
  if (!history?.pushState) return;
  const spare = () => history.pushState({ spare: true }, '');
  if (!(history.state as { spare?: boolean } | null)?.spare) spare();
  globalThis.addEventListener('popstate', () => {
    if ((history.state as { spare?: boolean } | null)?.spare) return;
    if (press()) return spare();
    history.back();
    // Still here (there was no page before), or here again.
    setTimeout(spare, 500);
  });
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
