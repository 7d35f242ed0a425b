import { useTranslation } from '@/core/i18n';
import { SectionHelp } from '@/features/care';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import {
  CallIcon,
  ChatIcon,
  CircledMessageIcon,
  Column,
  MailIcon,
  ScrollContainer,
  SkeletonTileWithIcon,
} from '@/ui-kit';

import { useLeadSelectOffer } from './useLeadSelectOffer';

const SIZE = 36;

/** What the customer would like an offer for. */
export function LeadSelectOfferView({ route }: ScreenProps<'LeadSelectOfferView'>) {
  const { leadId, skipSelectContact } = route.params;
  const { t } = useTranslation('LeadSelectOfferView');
  const offer = useLeadSelectOffer(leadId, skipSelectContact);
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      {offer.isLoading ? (
        <Column gap={16}>
          <SkeletonTileWithIcon />
          <SkeletonTileWithIcon />
        </Column>
      ) : (
        <Column gap={16}>
          {offer.isReadingContracts && <SkeletonTileWithIcon />}
          {offer.showRenewAgreement && (
            <SectionHelp
              icon={<CallIcon size={SIZE} />}
              title={t('RenewAgreement')}
              onPress={offer.onRenewAgreement}
            />
          )}
          {offer.showChangeToPostpaid && (
            <SectionHelp
              icon={<ChatIcon size={SIZE} />}
              title={t('ChangeToPostpaid')}
              onPress={offer.onChangeToPostpaid}
            />
          )}
          <SectionHelp
            icon={<MailIcon size={SIZE} />}
            title={t('NewAgreement')}
            onPress={offer.onNewAgreement}
          />
          <SectionHelp
            icon={<CircledMessageIcon size={SIZE} />}
            title={t('Instalments')}
            onPress={offer.onInstalments}
          />
        </Column>
      )}
    </ScrollContainer>
  );
}
