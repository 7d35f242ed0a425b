/*
 * Gives the shared ContactFab a translated label and the chat opening that first asks which number
 * it concerns, and passes the expanded state through untouched.
 */
import { useTranslation } from '@/core/i18n';

import { ContactFab } from './ContactFab';
import { useChat } from './useChat';

interface ContactFabAuthorizedProps {
  expanded: boolean;
  onExpandChanged?: (expanded: boolean) => void;
}

/** Opens the chat about one of the customer's numbers. */
export function ContactFabAuthorized(props: ContactFabAuthorizedProps) {
  const { t } = useTranslation('MainView');
  const { openChat } = useChat();
  return <ContactFab {...props} label={t('ContactFab.Chat')} onPress={openChat} />;
}
