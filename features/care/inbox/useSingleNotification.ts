import { useRef, useState } from 'react';

import { publishNotificationClickEvent, useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { notificationInbox, removeNotification, store, useAppDispatch } from '@/core/store';
import { announce, useScreenReader } from '@/platform/accessibility';
import { openUrl } from '@/platform/appLinks';
import { useAppNavigation } from '@/shell/navigation';
import { leadsSomewhere, useNotificationNavigation } from '@/shell/links';

/** The screen closes first: its successor's name is read out before this. */
const ANNOUNCEMENT_DELAY = 1000;

/** One stored message, and what can be done with it. */
export function useSingleNotification(messageId: string) {
  const { t } = useTranslation('CustomerServiceInboxView');
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const publisher = useEventPublisher();
  const { isScreenReaderEnabled } = useScreenReader();
  const { handleDeeplink } = useNotificationNavigation();
  // Read once: a deleted message stays in view until its screen has gone.
  const [notification] = useState(() =>
    notificationInbox(store.getState()).find((message) => message.messageId === messageId),
  );
  const isClosing = useRef(false);
  const { url, deeplink } = notification?.data ?? {};

  return {
    notification,
    hasLink: Boolean(url || (deeplink && leadsSomewhere(deeplink))),
    removeAndPop: () => {
      // A second press would close the screen below, too.
      if (isClosing.current) return;
      isClosing.current = true;
      dispatch(removeNotification(messageId));
      if (isScreenReaderEnabled) {
        setTimeout(() => announce(t('MessageDeleted'), { queue: true }), ANNOUNCEMENT_DELAY);
      }
      navigation.goBack();
    },
    redirect: () => {
      const title = notification?.payload.title ?? '';
      publishNotificationClickEvent(publisher, 'inbox', title, deeplink || url, publisher.contextMsisdn);
      if (url) openUrl(url).catch(() => undefined);
      else if (deeplink) handleDeeplink(deeplink);
    },
  };
}
