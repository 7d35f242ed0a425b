import { useRef } from 'react';
import type { View } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { type InboxNotification, removeNotification, useAppDispatch } from '@/core/store';
import { announce, focusElement, useScreenReader } from '@/platform/accessibility';

/** Lets a screen reader finish its sentence before the row below it goes. */
const SPEAKING_TIME = 800;

/** The message that stands in the place of a deleted one: the next, or at the end the one before. */
export function getNeighbour(messages: InboxNotification[], messageId: string) {
  const place = messages.findIndex((message) => message.messageId === messageId);
  return (messages[place + 1] ?? messages[place - 1])?.messageId;
}

/** Deletes messages from a list without losing the place in it. */
export function useMessageRemoval(messages: InboxNotification[]) {
  const { t } = useTranslation('CustomerServiceInboxView');
  const dispatch = useAppDispatch();
  const { isScreenReaderEnabled } = useScreenReader();
  const rows = useRef(new Map<string, View>());
  const emptyNote = useRef<View>(null);

  const remove = (messageId: string) => {
    const neighbour = getNeighbour(messages, messageId);
    dispatch(removeNotification(messageId));
    requestAnimationFrame(() =>
      focusElement(neighbour ? { current: rows.current.get(neighbour) ?? null } : emptyNote),
    );
  };

  return {
    emptyNote,
    /** Remembers where the row of a message is, for as long as it is drawn. */
    keepRow: (messageId: string) => (row: View | null) => {
      if (row) rows.current.set(messageId, row);
      else rows.current.delete(messageId);
    },
    remove: (messageId: string) => {
      announce(t('MessageDeleted'));
      if (isScreenReaderEnabled) setTimeout(() => remove(messageId), SPEAKING_TIME);
      else remove(messageId);
    },
  };
}
