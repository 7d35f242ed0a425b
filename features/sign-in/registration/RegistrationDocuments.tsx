/*
 * Draws a row for each document, or a placeholder while they load, and opens a pressed one through
 * `useOpenUrl`.
 */
import { useOpenUrl } from '@/shell/screens';
import { DocumentRow, SkeletonRoundedRect, type DocumentLink } from '@/ui-kit';

interface RegistrationDocumentsProps {
  isLoading: boolean;
  documents: DocumentLink[];
}

/** The statutes that come with the account. */
export function RegistrationDocuments({ isLoading, documents }: RegistrationDocumentsProps) {
  const { onOpenDocumentPress } = useOpenUrl();
  if (isLoading) return <SkeletonRoundedRect marginBottom={24} />;
  // Separators stand between rows: of three, indexes 0 and 1 have one, index 2 none.
  return documents.map((document, index) => (
    <DocumentRow
      key={document.url}
      document={document}
      showSeparator={index < documents.length - 1}
      onPress={(url) => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
    />
  ));
}
