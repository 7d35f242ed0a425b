import { useTranslation } from '@/core/i18n';

/** Names the kinds of documents. One without a name is called as the operator calls it. */
export function useDocumentKind() {
  const { t } = useTranslation('FinancialDocumentsView');
  return (documentType = '') => t(documentType, documentType);
}
