/*
 * Shows one of two tabs under a shared header: the contact centre's web page, or the list of push
 * messages. The route's parameters may ask for a tab and name the source that is reported when the
 * messages come into view. Only the chosen tab is mounted, so going back to the letters mounts
 * their page anew and asks for a fresh address.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { useAskedTab, type ScreenProps } from '@/shell/navigation';
import { useNotificationToast } from '@/shell/inbox';
import { Box, ScrollContainer, scrollContainerStyles, SegmentedControl, Typography } from '@/ui-kit';

import { ContactInbox } from './ContactInbox';
import { NotificationInboxComponent } from './NotificationInboxComponent';

/** All that the operator wrote to the customer: letters of the contact centre, and push messages. */
export function CustomerServiceInboxView({ route }: ScreenProps<'CustomerServiceInboxView'>) {
  const { source = 'app' } = route.params ?? {};
  const { t } = useTranslation('CustomerServiceInboxView');
  const [tab = 'inbox', setTab] = useAskedTab(route.params);
  const { publishNotificationsEvent } = useEventPublisher();
  const showsMessages = tab === 'messages';

  useTitleAnnouncement(t('Title'), 1000, true);
  // Runs on focus, and again when the callback changes while the screen is focused, so switching
  // to the messages also counts as a view. Without useCallback each render would publish the event
  // again.
  useFocusEffect(
    useCallback(() => {
      if (showsMessages) publishNotificationsEvent('inbox_view', undefined, source);
    }, [showsMessages, source, publishNotificationsEvent]),
  );
  // A message that is read, or has led on, covers the list.
  useNotificationToast({ isListShown: useIsFocused() && showsMessages });

  // The list takes this as its own header, so it scrolls away with the messages; above the web
  // page it stands in a box of its own.
  const header = (
    <>
      <Typography variant="headline2" accessibilityRole="header">
        {t('Title')}
      </Typography>
      <SegmentedControl
        marginVertical={24}
        items={[
          { index: 'inbox', translation: t('Inbox') },
          { index: 'messages', translation: t('Messages') },
        ]}
        activeIndex={tab}
        onSetIndex={setTab}
      />
    </>
  );

  return (
    <ScrollContainer noScroll>
      {showsMessages ? (
        <NotificationInboxComponent header={header} />
      ) : (
        <>
          <Box style={[scrollContainerStyles.scrollView, { flexGrow: 0, paddingBottom: 0 }]}>{header}</Box>
          <ContactInbox title={t('Inbox')} />
        </>
      )}
    </ScrollContainer>
  );
}
