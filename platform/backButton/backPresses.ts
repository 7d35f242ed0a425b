import { onDeviceEvent } from '../simulatedDevice';
import { onStepBack } from './browserHistory';

type Handler = () => boolean;

const handlers: Handler[] = [];
const held = new Set<object>();
let fallback: Handler = () => false;

/** Whether anything took the press. A dialog lets none through. */
const press = () => held.size > 0 || [...handlers].some((handler) => handler()) || fallback();

onDeviceEvent('back', press);
onStepBack(press);

export function addHandler(handler: Handler) {
  handlers.unshift(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}

export const setFallback = (handler: Handler) => void (fallback = handler);

/** No press reaches a handler until the returned function is called. */
export function holdPresses() {
  const hold = {};
  held.add(hold);
  return () => void held.delete(hold);
}
