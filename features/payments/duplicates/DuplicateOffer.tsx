import { useTranslation } from '@/core/i18n';
import { useAppNavigation, type Routes } from '@/shell/navigation';
import { SecondaryButton, Typography } from '@/ui-kit';

/** Says how long documents are kept. */
export function RetentionNotice() {
  const { t } = useTranslation('FinancialDocumentsView');
  return (
    <Typography variant="bodySmall1" marginTop={16} marginBottom={16}>
      {t('DocumentRetentionPeriodMessage')}
    </Typography>
  );
}

/** Leads to the order of documents that are no longer kept. */
export function DuplicateOrderButton({ params }: { params?: Routes['DuplicateDocumentView'] }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const navigation = useAppNavigation();
  return (
    <SecondaryButton marginTop={8} onPress={() => navigation.navigate('DuplicateDocumentView', params)}>
      {t('DuplicateOrder')}
    </SecondaryButton>
  );
}
