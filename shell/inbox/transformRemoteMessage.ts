import type { InboxNotification } from '@/core/store';
import type { RemoteMessage } from '@/platform/push';
import { randomUUID } from '@/platform/random';

/** A push message as the inbox keeps it. */
export const transformRemoteMessage = ({
  messageId,
  messageType,
  sentTime,
  data,
  notification: { title, body, icon, image } = {},
}: RemoteMessage): InboxNotification => ({
  messageId: messageId || randomUUID(),
  messageType,
  sentTime,
  data,
  isNew: true,
  payload: { body, icon, image, title },
});
