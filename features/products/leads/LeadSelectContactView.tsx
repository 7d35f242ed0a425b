/*
 * Lists the ways of contact open to a lead and starts the chosen one. A fixed table of channels is
 * filtered by the ids that useLeadContact knows, so the table sets order, icons and texts, and the
 * answer decides which entries appear. The lead channel goes on to LeadFormView; the others are
 * handled by useHelp.
 */
import { useTranslation } from '@/core/i18n';
import { useHelp } from '@/features/care';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';

import { LeadChoices } from './LeadChoices';
import { useLeadContact } from './useLeadContact';
import { useLeadReport } from './useLeadReport';

/** How the customer would like to hear about an offer. */
export function LeadSelectContactView({ route }: ScreenProps<'LeadSelectContactView'>) {
  const { leadId, formType } = route.params;
  const { t } = useTranslation('LeadSelectContactView');
  const navigation = useAppNavigation();
  const { showContactType, isLoading } = useLeadContact(leadId);
  const help = useHelp({ formId: leadId, keepsNumber: true });
  useLeadReport(leadId, formType);

  const channels = [
    { id: 'call', name: 'Call', sign: 'call', onPress: help.dialCall },
    {
      id: 'lead',
      name: 'Lead',
      sign: 'chat',
      onPress: () => navigation.navigate('LeadFormView', { leadId, formType }),
    },
    { id: 'offer', name: 'Offer', sign: 'mail', onPress: help.openContactForm },
    { id: 'chat', name: 'Chat', sign: 'message', onPress: help.openChat },
  ] as const;
  // Neither source alone is enough: until both have loaded, one skeleton stands in for the whole
  // list.
  const isWaiting = isLoading || help.isLoading;

  return (
    <LeadChoices
      title={t('Title')}
      awaited={isWaiting ? 1 : 0}
      choices={channels
        .filter(({ id }) => !isWaiting && showContactType(id))
        .map(({ name, sign, onPress }) => ({
          sign,
          title: t(`${name}.Title`),
          description: t(`${name}.Subtitle`),
          onPress,
        }))}
    />
  );
}
