/*
 * Turns the inbox's flat array of days and messages into a long list with the caller's header on
 * top. The removal hook gets the messages alone and hands back what the rows need: a ref for the
 * focus, the dimming and the delete action. A deleted message stays in the store, and so in the
 * list, until its leaving time is over.
 */
import { useMemo, type ReactElement } from 'react';

import { formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { type InboxNotification } from '@/core/store';
import { useInbox } from '@/shell/inbox';
import { useAppNavigation } from '@/shell/navigation';
import { Box, IconInformationTile, MegaphoneIcon, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { MessageRow } from './MessageRow';
import { useMessageRemoval } from './useMessageRemoval';

/**
 * Days and messages share one array in display order, so position alone ties a message to its
 * heading.
 */
type Item = string | InboxNotification;

/**
 * List keys must be unique across both kinds, hence the prefix for days.
 */
const keyOf = (item: Item) => (typeof item === 'string' ? `day ${item}` : item.messageId);

/** A message without title and text would be an empty row. */
const isShown = (item: Item) => typeof item === 'string' || Boolean(item.payload.title || item.payload.body);

/** The push messages on this device, day by day. */
export function NotificationInboxComponent({ header }: { header: ReactElement }) {
  const { t } = useTranslation('CustomerServiceInboxView');
  const navigation = useAppNavigation();
  const { notificationsByDate } = useInbox();
  const items = useMemo(() => notificationsByDate.filter(isShown), [notificationsByDate]);
  // Days pass the filter above, so items can hold headings and no message. Counting messages alone
  // lets the list get an empty array then, which brings up the empty note instead of bare
  // headings.
  const messages = items.filter((item) => typeof item !== 'string');
  const { emptyNote, keepRow, isLeaving, remove } = useMessageRemoval(messages);

  return (
    <LongList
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
            isLeaving={isLeaving(item.messageId)}
            onOpen={() => navigation.navigate('NotificationMessageView', { messageId: item.messageId })}
            onDelete={() => remove(item.messageId)}
          />
        )
      }
    />
  );
}
