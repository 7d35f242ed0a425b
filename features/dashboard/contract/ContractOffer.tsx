/*
 * Draws a notification tile whose press opens the lead form. The title is passed on as formType,
 * so the form receives the very text that the customer pressed, already translated. The fuller
 * link text is for accessibility, where the short one would say too little.
 */
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { IconInformationTile, NotificationIcon, useReTheme } from '@/ui-kit';

/** An invitation to a new contract, which a consultant then talks over with the customer. */
export function ContractOffer({ title, content }: { title: string; content: string }) {
  const { t } = useTranslation('ContractDetailsView');
  const navigation = useAppNavigation();
  const { icon } = useReTheme().components.InformationTile;
  return (
    <IconInformationTile
      marginBottom={24}
      icon={<NotificationIcon size={36} fill={icon} />}
      title={title}
      content={content}
      onPressTitle={t('LearnMore')}
      onPressAccessibilityTitle={t('LearnMoreFull')}
      onPress={() => navigation.navigate('LeadFormView', { leadId: 'umowa', formType: title })}
    />
  );
}
