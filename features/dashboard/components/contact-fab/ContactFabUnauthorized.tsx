/*
 * Gives the shared ContactFab the same label as for signed-in customers, but a press goes straight
 * to the chat page, with no number to select first.
 */
import { useTranslation } from '@/core/i18n';

import { ContactFab } from './ContactFab';
import { useChat } from './useChat';

export interface ContactFabUnauthorizedProps {
  expanded: boolean;
  onExpandChanged?: (expanded: boolean) => void;
}

/** Opens the chat for people who are not signed in. */
export function ContactFabUnauthorized(props: ContactFabUnauthorizedProps) {
  const { t } = useTranslation('MainView');
  const { openUnauthorizedChat } = useChat();
  return <ContactFab {...props} label={t('ContactFab.Chat')} onPress={openUnauthorizedChat} />;
}
