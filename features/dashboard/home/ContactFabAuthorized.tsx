/*
 * Wraps the shared contact button with a translated chat label and the help feature's chat opener,
 * while the caller keeps control of whether it is expanded.
 */
import { useTranslation } from '@/core/i18n';
import { useHelp } from '@/features/care';
import { ContactFab } from '@/shell/contact-fab';

interface ContactFabAuthorizedProps {
  expanded: boolean;
  onExpandChanged?: (expanded: boolean) => void;
}

/** Opens the chat about one of the customer's numbers. */
export function ContactFabAuthorized(props: ContactFabAuthorizedProps) {
  const { t } = useTranslation('MainView');
  const { openChat } = useHelp();
  return <ContactFab {...props} label={t('ContactFab.Chat')} onPress={openChat} />;
}
