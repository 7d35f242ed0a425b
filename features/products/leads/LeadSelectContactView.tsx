import { useTranslation } from '@/core/i18n';
import { SectionHelp, useHelp } from '@/features/care';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import {
  CallIcon,
  ChatIcon,
  CircledMessageIcon,
  Column,
  MailIcon,
  ScrollContainer,
  SkeletonTileWithIcon,
} from '@/ui-kit';

import { useLeadContact } from './useLeadContact';
import { useLeadReport } from './useLeadReport';

const SIZE = 36;

/** How the customer would like to hear about an offer. */
export function LeadSelectContactView({ route }: ScreenProps<'LeadSelectContactView'>) {
  const { leadId, formType } = route.params;
  const { t } = useTranslation('LeadSelectContactView');
  const navigation = useAppNavigation();
  const { showContactType, isLoading } = useLeadContact(leadId);
  const help = useHelp(leadId);
  useLeadReport(leadId, formType);

  const channels = [
    { id: 'call', name: 'Call', icon: <CallIcon size={SIZE} />, onPress: help.dialCall },
    {
      id: 'lead',
      name: 'Lead',
      icon: <ChatIcon size={SIZE} />,
      onPress: () => navigation.navigate('LeadFormView', { leadId, formType }),
    },
    { id: 'offer', name: 'Offer', icon: <MailIcon size={SIZE} />, onPress: help.openContactForm },
    { id: 'chat', name: 'Chat', icon: <CircledMessageIcon size={SIZE} />, onPress: help.openChat },
  ] as const;

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      {isLoading || help.isLoading ? (
        <SkeletonTileWithIcon />
      ) : (
        <Column gap={16}>
          {channels
            .filter(({ id }) => showContactType(id))
            .map(({ id, name, icon, onPress }) => (
              <SectionHelp
                key={id}
                icon={icon}
                title={t(`${name}.Title`)}
                description={t(`${name}.Subtitle`)}
                onPress={onPress}
              />
            ))}
        </Column>
      )}
    </ScrollContainer>
  );
}
