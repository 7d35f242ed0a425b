import { useTranslation } from '@/core/i18n';
import { IconInformationTile, MegaphoneIcon, useReTheme } from '@/ui-kit';

interface BillsBannerProps {
  state: 'noBills' | 'allPaid' | 'anyAmount' | 'chosenPaid';
}

/** Says that there is nothing to pay, and why. */
export function BillsBanner({ state }: BillsBannerProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { icon } = useReTheme().components.InformationTile;
  const isPaid = state !== 'noBills';
  const contents = {
    noBills: t('NoBillsContentBanner'),
    allPaid: t('EmptyBillsContentBanner'),
    anyAmount: t('BillsPaidContentBanner'),
    chosenPaid: t('PaymentMethodInfoView:ChosenPaid'),
  };
  return (
    <IconInformationTile
      marginBottom={16}
      icon={<MegaphoneIcon fill={icon} viewBox="0 0 36 18" />}
      iconPosition={isPaid ? 'left' : undefined}
      title={isPaid ? t('BillsPaidTitle') : undefined}
      content={contents[state]}
    />
  );
}
