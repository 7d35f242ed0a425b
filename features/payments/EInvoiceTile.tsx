/*
 * Draws a tile with its own translated texts and leaves the press to the caller; the icon is
 * filled with the colour that the theme gives to information tiles.
 */
import { useTranslation } from '@/core/i18n';
import { EInvoiceIcon, IconInformationTile, useReTheme } from '@/ui-kit';

/** Leads from paper to e-invoices. */
export function EInvoiceTile({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { icon } = useReTheme().components.InformationTile;
  return (
    <IconInformationTile
      marginBottom={16}
      icon={<EInvoiceIcon fill={icon} />}
      title={t('EInvoiceTitle')}
      content={t('EInvoiceContent')}
      onPress={onPress}
    />
  );
}
