import type { InboxNotification } from '@/core/store';

/** A message is for the customer who was signed in when it came, or for whoever may see one of its bill accounts. */
export const isVisibleTo =
  (userId: string, billAccountCodes: readonly string[]) =>
  ({ data, user }: InboxNotification) =>
    data?.billAccountCodes === undefined
      ? user === userId
      : data.billAccountCodes.split(',').some((code) => billAccountCodes.includes(code));

const LARGEST_IN_SECONDS = 9_999_999_999;
const pad = (part: number) => String(part).padStart(2, '0');

/** "YYYY-MM-DD" where the customer is; empty without a time. */
function dayOf({ received, sentTime }: InboxNotification) {
  const time = received ?? sentTime ?? 0;
  const date = new Date(time > LARGEST_IN_SECONDS ? time : time * 1000);
  if (time === 0 || Number.isNaN(date.getTime())) return '';
  return `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

/** One list, as it is drawn: each day followed by its messages. */
export function groupByDay(messages: readonly InboxNotification[]) {
  const days = new Map<string, InboxNotification[]>();
  for (const message of messages) {
    const day = dayOf(message);
    days.set(day, [...(days.get(day) ?? []), message]);
  }
  return [...days].flatMap(([day, ofDay]): (string | InboxNotification)[] => [day, ...ofDay]);
}
