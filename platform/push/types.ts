export interface RemoteMessage {
  messageId?: string;
  messageType?: string;
  /** Milliseconds since the epoch. */
  sentTime?: number;
  data?: Record<string, string>;
  /** What the system shows; absent in a message that carries data alone. */
  notification?: { title?: string; body?: string; icon?: string; image?: string };
}

/** "never_ask_again": the system no longer asks, only its settings help. */
export type PushPermission = 'granted' | 'denied' | 'never_ask_again';

export type MessageListener = (message: RemoteMessage) => void;
