/*
 * Spreads push messages from one shared connection to many listeners. The first listener opens it,
 * and the last to leave closes it.
 */
import { onDeviceEvent, type DeviceEvents } from '../simulatedDevice';
import type { RemoteMessage } from './types';

type Arrival = (event: DeviceEvents['push']) => void;

const listeners = new Set<Arrival>();
const tell: Arrival = (event) => listeners.forEach((listener) => listener(event));
let stop: (() => void) | undefined;

/** The local operator stands in for the push service: it sends its messages over a connection that stays open. */
function connect() {
  const stopDevice = onDeviceEvent('push', tell);
  const stream = 'EventSource' in globalThis ? new EventSource('/operator/push-stream') : undefined;
  // The stream does not say how a message arrived, so the page's visibility decides; 'tapped' can
  // only come from the device's own events.
  stream?.addEventListener('message', ({ data }) =>
    tell({
      message: JSON.parse(String(data)) as RemoteMessage,
      arrival: document.visibilityState === 'visible' ? 'foreground' : 'background',
    }),
  );
  return () => {
    stopDevice();
    stream?.close();
  };
}

export function onPush(listener: Arrival) {
  listeners.add(listener);
  stop ??= connect();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stop?.();
    // Cleared so that the next listener connects again.
    stop = undefined;
  };
}
