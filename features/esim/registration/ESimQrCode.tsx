import { useTranslation } from '@/core/i18n';
import { BarCodeIcon, LinkButton, Row } from '@/ui-kit';

/** The place of the scanner, which the app does not have: its link leads nowhere yet. */
export function ESimQrCode() {
  const { t } = useTranslation('ESimCardDataView');
  return (
    <Row marginTop={16} gap={8} alignItems="center" justifyContent="flex-end">
      <BarCodeIcon />
      <LinkButton hideIcon flexShrink={1}>
        {t('QRCode')}
      </LinkButton>
    </Row>
  );
}
