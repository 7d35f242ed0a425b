/*
 * Turns the link of a tapped push message into a redirect type and path, and reports the tap
 * through the publisher it is given.
 */
import { hasWebHost } from '@/platform/webPage/pageUrl';

import type { EventPublisher } from './createEventPublisher';
import type { ClickSource, UsageEvent } from './eventTypes';

type Redirect = Pick<UsageEvent, 'redirectPath'> & { redirectType: 'app' | 'web' };

const APP_LINK = 'app://';

/** Where the link of a push message leads: to a screen of the app or to a web page. */
export function getRedirectInfo(link: string): Redirect {
  if (link.startsWith(APP_LINK)) {
    return { redirectType: 'app', redirectPath: link.slice(APP_LINK.length).split('?')[0] };
  }
  // Other schemes, such as tel:, count as the app and have no path.
  if (!hasWebHost(link)) return { redirectType: 'app' };
  try {
    const { pathname } = new URL(link);
    // The path alone leaves out host and query. For a bare host it would be just "/", so the whole
    // link is told.
    return { redirectType: 'web', redirectPath: pathname === '/' ? link : pathname };
  } catch (error) {
    console.error('URL parsing error:', error);
    return { redirectType: 'web', redirectPath: link };
  }
}

export function publishNotificationClickEvent(
  publisher: EventPublisher,
  clickSource: ClickSource,
  notificationTitle: string,
  link: string | undefined,
  msisdn: string,
) {
  // An empty link is treated like a missing one.
  const { redirectType, redirectPath }: Redirect = link ? getRedirectInfo(link) : { redirectType: 'app' };
  publisher.publishPushNotificationClickEvent({
    eventType: 'push_notification_click',
    clickSource,
    notificationTitle,
    redirectType,
    msisdn,
    redirectPath: redirectPath || undefined,
  });
}
