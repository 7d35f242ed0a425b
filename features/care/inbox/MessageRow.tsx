/*
 * Draws one push message as two separate buttons, one to open it and one to delete it. The row
 * keeps no state: the list decides what both presses do and whether the row is dimmed.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';

import type { InboxNotification } from '@/core/store';
import { Column, MessageIcon, Row, TouchableOpacity, Typography, useReTheme } from '@/ui-kit';

import { DeleteNotificationIcon } from './DeleteNotificationIcon';

interface MessageRowProps {
  /**
   * Goes to the opening button rather than the whole row, so that focus moved here after a
   * neighbour's deletion lands on something that can be pressed.
   */
  ref: Ref<View>;
  message: InboxNotification;
  /** Deleted, and about to go. */
  isLeaving: boolean;
  onOpen: () => void;
  onDelete: () => void;
}

/** A message to open, and beside it the button that deletes it. */
export function MessageRow({ ref, message, isLeaving, onOpen, onDelete }: MessageRowProps) {
  // Either may be absent; its line is then left out.
  const { title, body } = message.payload;
  const { border } = useReTheme().components.Tile;
  return (
    <Row
      alignItems="center"
      marginBottom={16}
      borderRadius={4}
      borderWidth={2}
      borderColor={border}
      opacity={isLeaving ? 0.3 : 1}
    >
      <TouchableOpacity ref={ref} style={{ flex: 1 }} onPress={onOpen}>
        <Row alignItems="center" gap={16} paddingVertical={12} paddingLeft={16}>
          <MessageIcon size={36} />
          <Column flex={1}>
            {title && <Typography variant="bodyMedium2">{title}</Typography>}
            {body && <Typography variant="bodySmall1">{body}</Typography>}
          </Column>
        </Row>
      </TouchableOpacity>
      <DeleteNotificationIcon size={16} padding={16} notificationTitle={title} onPress={onDelete} />
    </Row>
  );
}
