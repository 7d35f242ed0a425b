import type { PushMessage, World } from '../records/world';

/** Sends a message to the app of a world, or keeps it until the app listens. */
export function push({ pushListeners, undelivered }: World, message: PushMessage) {
  const complete = { messageId: crypto.randomUUID(), sentTime: Date.now(), ...message };
  if (pushListeners.size === 0) undelivered.push(complete);
  pushListeners.forEach((listener) => listener(complete));
}

export function listen({ pushListeners, undelivered }: World, listener: (message: PushMessage) => void) {
  pushListeners.add(listener);
  undelivered.splice(0).forEach(listener);
  return () => void pushListeners.delete(listener);
}
