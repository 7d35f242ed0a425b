import { useEffect, useEffectEvent } from 'react';

import type { MessageListener } from '@/platform/push';

import { onMessage } from './pushMessages';

/** Hands each message that arrives while the app is open to the caller, once. */
export function useMessageHandler(handler: MessageListener) {
  const handle = useEffectEvent(handler);

  useEffect(() => {
    const seen = new Set<string>();
    return onMessage((message) => {
      const { messageId } = message;
      if (!messageId || seen.has(messageId)) return;
      seen.add(messageId);
      handle(message);
      console.info('New Message Notification', messageId);
    });
  }, []);
}
