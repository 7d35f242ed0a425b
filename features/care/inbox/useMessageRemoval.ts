import { useRef, useState } from 'react';
import type { View } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { type InboxNotification, removeNotification, useAppDispatch } from '@/core/store';
import { announce, focusElement } from '@/platform/accessibility';

/** So long a deleted row keeps its place: a second tap there hits no other, and a screen reader finishes its sentence. */
const LEAVING_TIME = 800;

/** The message that stands in the place of a deleted one: the next, or at the end the one before. */
export function getNeighbour(messages: InboxNotification[], messageId: string) {
  const place = messages.findIndex((message) => message.messageId === messageId);
  return (messages[place + 1] ?? messages[place - 1])?.messageId;
}

/** Deletes messages from a list without losing the place in it. */
export function useMessageRemoval(messages: InboxNotification[]) {
  const { t } = useTranslation('CustomerServiceInboxView');
  const dispatch = useAppDispatch();
  const [leaving, setLeaving] = useState<string[]>([]);
  const rows = useRef(new Map<string, View>());
  const emptyNote = useRef<View>(null);

  const finish = (messageId: string, neighbour: string | undefined) => {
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
    isLeaving: (messageId: string) => leaving.includes(messageId),
    remove: (messageId: string) => {
      if (leaving.includes(messageId)) return;
      setLeaving((others) => [...others, messageId]);
      announce(t('MessageDeleted'));
      const staying = messages.filter((one) => !leaving.includes(one.messageId));
      const neighbour = getNeighbour(staying, messageId);
      setTimeout(() => finish(messageId, neighbour), LEAVING_TIME);
    },
  };
}
