/*
 * Picks one of four messages about having nothing to pay and shows it in an information tile with
 * a megaphone.
 */
import { useTranslation } from '@/core/i18n';
import { IconInformationTile, MegaphoneIcon, useReTheme, type IconInformationTileProps } from '@/ui-kit';

interface BillsBannerProps extends Pick<IconInformationTileProps, 'iconPosition'> {
  state: 'noBills' | 'allPaid' | 'anyAmount' | 'chosenPaid';
}

/** Says that there is nothing to pay, and why. */
export function BillsBanner({ state, iconPosition = 'left' }: BillsBannerProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { icon } = useReTheme().components.InformationTile;
  // Typed by `state`, so a new state needs a text here too. The last key names its own namespace,
  // as its text belongs to another view.
  const contents = {
    noBills: t('NoBillsContentBanner'),
    allPaid: t('EmptyBillsContentBanner'),
    anyAmount: t('BillsPaidContentBanner'),
    chosenPaid: t('PaymentMethodInfoView:ChosenPaid'),
  };
  // `noBills` goes without the title, which speaks of paid bills; the other three states share it.
  return (
    <IconInformationTile
      marginBottom={16}
      icon={<MegaphoneIcon fill={icon} viewBox="0 0 36 18" />}
      iconPosition={iconPosition}
      title={state === 'noBills' ? undefined : t('BillsPaidTitle')}
      content={contents[state]}
    />
  );
}
