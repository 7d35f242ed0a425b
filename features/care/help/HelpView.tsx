/*
 * Lists the ways to reach customer care as a column of rows. What a press does comes from useHelp;
 * this view adds the texts, the icons, the unread mark on the inbox and the feature flags that
 * decide on two of the rows. Until useHelp has finished loading, a skeleton takes the place of the
 * whole list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import { useFeatureFlag } from '@/core/flags';
import { useTranslation } from '@/core/i18n';
import {
  CallIcon,
  ChatIcon,
  CircledHelpIcon,
  CircledLocationIcon,
  CircledMessageIcon,
  CircledPersonIcon,
  Column,
  MailIcon,
  ScrollContainer,
  Typography,
} from '@/ui-kit';

import { useContactUnreadEmailCount } from '../unreadMessages';
import { HelpSkeleton } from './HelpSkeleton';
import { SectionHelp } from './SectionHelp';
import { useHelp } from './useHelp';

/**
 * Shared by the icons of all rows, so that their texts line up.
 */
const SIZE = 36;

/** Where to turn with a question. */
export function HelpView() {
  const { t } = useTranslation('HelpView');
  const help = useHelp();
  // The lead row and the chat row each depend on a flag of their own; the other rows are shown
  // regardless.
  const { showLeadContactForm, showChatContactForm } = useFeatureFlag();
  // While the count is loading or could not be fetched it is taken as 0, so the mark appears only
  // for mail that is known to be there. The same value decides on the spoken label, which keeps
  // the two in step.
  const hasNewMail = (useContactUnreadEmailCount().data?.total ?? 0) > 0;
  const { publishEventBasic } = useEventPublisher();
  // Publishes the event each time the screen gains focus, not just on the first render. The
  // useCallback is needed because useFocusEffect runs again whenever it gets a new function;
  // without it, every render in focus would publish another event.
  useFocusEffect(useCallback(() => publishEventBasic('help_view'), [publishEventBasic]));

  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render. It also means that a visit is published even while the skeleton is showing.
  if (help.isLoading) return <HelpSkeleton />;
  return (
    <ScrollContainer safeAreView noBottomInset>
      <Typography variant="headline2" accessibilityRole="header" aria-level={1} marginBottom={8}>
        {t('Title')}
      </Typography>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginBottom={8}>
        {t('Contact.Title')}
      </Typography>
      <Column gap={16}>
        <SectionHelp
          icon={<CallIcon size={SIZE} />}
          title={t('Contact.Voice.Title')}
          description={t('Contact.Voice.Description')}
          onPress={help.dialCall}
        />
        <SectionHelp
          icon={<CircledMessageIcon size={SIZE} />}
          title={t('Contact.ContactForm.Title')}
          description={t('Contact.ContactForm.Description')}
          onPress={help.openContactForm}
        />
        <SectionHelp
          icon={
            <MailIcon
              size={SIZE}
              notification={hasNewMail}
              accessibilityLabel={hasNewMail ? t('bottomTabNavigator:NewMail') : undefined}
            />
          }
          title={t('Contact.CustomerServiceInbox.Title')}
          description={t('Contact.CustomerServiceInbox.Description')}
          onPress={help.navigateToCustomerServiceInbox}
        />
        {showLeadContactForm && (
          <SectionHelp
            icon={<ChatIcon size={SIZE} />}
            title={t('Contact.Lead.Title')}
            description={t('Contact.Lead.Description')}
            onPress={help.navigateToLeadSelectOffer}
          />
        )}
        {showChatContactForm && (
          <SectionHelp
            icon={<CircledMessageIcon size={SIZE} />}
            title={t('Contact.Chat.Title')}
            description={t('Contact.Chat.Description')}
            onPress={help.openChat}
          />
        )}
        <SectionHelp
          icon={<CircledLocationIcon size={SIZE} />}
          title={t('SalesPoints.Title')}
          onPress={help.openSalesPointsMap}
        />
        <SectionHelp
          icon={<CircledHelpIcon size={SIZE} />}
          title={t('ShortcutsFAQ.Title')}
          description={t('ShortcutsFAQ.Description')}
          onPress={help.openFaq}
        />
        <SectionHelp
          icon={<CircledPersonIcon size={SIZE} />}
          title={t('Contact.Amenities.Title')}
          description={t('Contact.Amenities.Description')}
          onPress={help.openAmenities}
        />
      </Column>
    </ScrollContainer>
  );
}
