import { useTranslation } from '@/core/i18n';
import { IconInformationTile, MegaphoneIcon, useReTheme } from '@/ui-kit';

interface BillsBannerProps {
  state: 'noBills' | 'allPaid' | 'anyAmount';
}

/** Says that there is nothing to pay, and why. */
export function BillsBanner({ state }: BillsBannerProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { icon } = useReTheme().components.InformationTile;
  const megaphone = <MegaphoneIcon fill={icon} viewBox="0 0 36 18" />;
  if (state === 'noBills') {
    return <IconInformationTile marginBottom={16} icon={megaphone} content={t('NoBillsContentBanner')} />;
  }
  return (
    <IconInformationTile
      marginBottom={16}
      icon={megaphone}
      iconPosition="left"
      title={t('BillsPaidTitle')}
      content={t(state === 'allPaid' ? 'EmptyBillsContentBanner' : 'BillsPaidContentBanner')}
    />
  );
}
