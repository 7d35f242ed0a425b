/*
 * Puts a two-part headline together for the account in use. The announcement gets the same words
 * plus the label for individual sign-in, which the headline itself does not show.
 */
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { LogoHeadline } from '@/shell/screens';

/** Names the account that the fields below belong to. */
export function AccountHeadline({ isMrnContext }: { isMrnContext: boolean }) {
  const { t } = useTranslation('SSOLoginView');
  const action = t('Headline.1.Individual');
  const account = t(isMrnContext ? 'Headline.2.Zorvo' : 'Headline.2.SevraBox');
  useTitleAnnouncement(`${action} ${account}, ${t('SsoLoginSubtype.Individual')}`);
  return (
    <LogoHeadline first={action} second={account} variant={isMrnContext ? undefined : 'no-copy-sevraBox'} />
  );
}
