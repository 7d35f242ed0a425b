/*
 * Explains e-mail invoices and adds a tile for each regulation, opened through useOpenUrl. Until
 * GreenInvoiceView has the settings, the empty default leaves the text alone.
 */
import { useTranslation } from '@/core/i18n';
import { useOpenUrl } from '@/shell/screens';
import { DocumentTile, Typography, type DocumentLink } from '@/ui-kit';

/** What invoices by e-mail mean, with the terms. */
export function InvoiceExplanation({ regulations = [] }: { regulations?: DocumentLink[] }) {
  const { t } = useTranslation('GreenInvoiceView');
  const { onOpenDocumentPress } = useOpenUrl();
  // The url serves as key, so no two regulations in the list may share one.
  return (
    <>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={16} marginBottom={8}>
        {t('Explanation.Title')}
      </Typography>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Explanation.Description')}
      </Typography>
      {regulations.map(({ name, url }) => (
        <DocumentTile
          key={url}
          name={name}
          url={url}
          onPress={() => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
        />
      ))}
    </>
  );
}
