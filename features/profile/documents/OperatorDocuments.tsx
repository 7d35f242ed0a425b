/*
 * Fetches the regulations in every acceptance state and shows them under a heading of their own,
 * with a skeleton while loading and a retry if nothing came.
 */
import { listedDocuments, RegulationsAcceptanceState, useRegulationsQuery } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useOpenUrl } from '@/shell/screens';
import { DocumentRow, LoadProblem, SkeletonDoubleRow, Typography } from '@/ui-kit';

/** What the operator publishes: each document opens outside the app. */
export function OperatorDocuments() {
  const { t } = useTranslation('DocumentsView');
  const { onOpenDocumentPress } = useOpenUrl();
  const { data, isLoading, refetch } = useRegulationsQuery(RegulationsAcceptanceState.ALL);
  // Runs before the answer is there too, and its result is mapped without a check, so it has to be
  // an array even for undefined. Of three documents, those at index 0 and 1 get a separator.
  const documents = listedDocuments(data?.documents);

  return (
    <>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={16}>
        {t('AnotherDocuments')}
      </Typography>
      {isLoading && <SkeletonDoubleRow marginTop={16} />}
      {!isLoading && !data && <LoadProblem onRetry={refetch} />}
      {documents.map((document, index) => (
        <DocumentRow
          key={document.name + document.url}
          document={document}
          showSeparator={index < documents.length - 1}
          onPress={(url) => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
        />
      ))}
    </>
  );
}
