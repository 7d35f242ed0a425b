import type { PushMessage } from './intent';
import type { Phone } from './modules';

/** The push library: it tells of a tapped message, and keeps it until it is asked for one. */
export function createMessages(phone: Phone) {
  let kept: PushMessage | undefined;
  const given = new Set<PushMessage>();
  return {
    tap: (message: PushMessage) => void (kept = message),
    module: {
      getToken: () => Promise.resolve('push-token'),
      hasPermission: () => Promise.resolve(1),
      getInitialNotification() {
        const own = phone.intent?.message;
        const message = kept ?? (own && !given.has(own) ? own : null);
        if (!kept && message) given.add(message);
        kept = undefined;
        return Promise.resolve(message);
      },
    },
  };
}
