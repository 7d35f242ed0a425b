import { runInNewContext } from 'node:vm';

import { forgetFollowed } from '../../tools/androidWindow';

export interface PushMessage {
  messageId: string;
  notification: { title: string };
  data: Record<string, string>;
}

/** What opens a window: a link, or the notification of a message. */
export interface Intent {
  data?: string;
  message?: PushMessage;
  flags?: number;
}

export const FROM_RECENT_APPS = 0x100000;
const Intent = Object.assign((): Intent => ({}), { FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY: FROM_RECENT_APPS });

/** Does what the project's own window does first. Its line of Kotlin is as good as JavaScript. */
export function openWindow(intent: Intent = {}, savedInstanceState: object | null = null): Intent {
  const window = { intent, savedInstanceState, Intent };
  runInNewContext(forgetFollowed.replace(' and ', ' & '), window);
  return window.intent;
}
