/*
 * Lists the stored push messages under headings for their days. One flat array holds both kinds of
 * item, and the type of an item tells them apart. Opening a message passes only its id to the next
 * screen, while deleting goes through useMessageRemoval, which also moves the focus afterwards.
 */
import { useMemo, type ReactElement } from 'react';
import { FlatList } from 'react-native';

import { formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { InboxNotification } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';
import { useInbox } from '@/shell/push';
import { Box, IconInformationTile, MegaphoneIcon, scrollContainerStyles, Typography } from '@/ui-kit';

import { MessageRow } from './MessageRow';
import { useMessageRemoval } from './useMessageRemoval';

/**
 * A string is a day and starts a group; an object is a message of that group.
 */
type Item = string | InboxNotification;

/**
 * The prefix keeps the key of a day from ever equalling a message id that reads the same.
 */
const keyOf = (item: Item) => (typeof item === 'string' ? `day ${item}` : item.messageId);

/** Where a message says nothing, there is nothing to show. */
const isShown = (item: Item) => typeof item === 'string' || Boolean(item.payload.title || item.payload.body);

/** The push messages on this device, day by day. */
export function NotificationInbox({ header }: { header: ReactElement }) {
  const { t } = useTranslation('CustomerServiceInboxView');
  const navigation = useAppNavigation();
  const { notificationsByDate } = useInbox();
  const items = useMemo(() => notificationsByDate.filter(isShown), [notificationsByDate]);
  // Days are dropped here so that the neighbour of a deleted message is a message too. From day,
  // a, day, b this leaves a, b, and deleting a moves the focus to b, past the heading between
  // them.
  const messages = items.filter((item) => typeof item !== 'string');
  const { emptyNote, keepRow, remove } = useMessageRemoval(messages);

  return (
    <FlatList
      data={messages.length > 0 ? items : []}
      keyExtractor={keyOf}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Box ref={emptyNote} accessible>
          <IconInformationTile icon={<MegaphoneIcon />} iconPosition="left" content={t('NoResult')} />
        </Box>
      }
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <Typography variant="bodyMedium2" accessibilityRole="header" marginBottom={8}>
            {item ? formatDayFullMonth(item) : ' '}
          </Typography>
        ) : (
          <MessageRow
            ref={keepRow(item.messageId)}
            message={item}
            onOpen={() => navigation.navigate('NotificationMessageView', { messageId: item.messageId })}
            onDelete={() => remove(item.messageId)}
          />
        )
      }
      contentContainerStyle={scrollContainerStyles.scrollView}
    />
  );
}
