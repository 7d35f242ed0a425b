/*
 * Fetches the terms, then shows the form with the email address, the document and the box that
 * accepts it. The outer component chooses between placeholder, retry and form, so the form is
 * mounted only when there is a document to open. The input, the tick, the reminder and the sending
 * of the order come from useESimConfirmation. The form draws that state and passes the presses on.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { EmailConfirmationSection } from '@/shell/forms';
import { LoadFailed, useOpenUrl } from '@/shell/screens';
import {
  Box,
  CheckBox,
  DocumentRow,
  PrimaryButton,
  ScrollContainer,
  SkeletonServiceActivationEmail,
  Typography,
  type DocumentLink,
} from '@/ui-kit';

import { useGetSimDocuments } from './api';
import { useESimConfirmation } from './useESimConfirmation';

/** The last word before the card stops working. Without the terms there is nothing to accept. */
export function ESimConfirmationView() {
  const { data, isLoading, refetch } = useGetSimDocuments('regulation');
  if (isLoading) {
    return (
      <ScrollContainer>
        <SkeletonServiceActivationEmail />
      </ScrollContainer>
    );
  }
  // An answer without a url is treated like a failed request, since there would be no document to
  // open.
  if (!data?.url) return <LoadFailed onRetry={() => void refetch()} />;
  // Either field may be missing from the answer. The url has been checked above, so it can stand
  // in for a missing name.
  return <ESimConfirmation terms={{ name: data.name ?? data.url, url: data.url }} />;
}

function ESimConfirmation({ terms }: { terms: DocumentLink }) {
  const { t } = useTranslation('ESimConfirmationView');
  const { onOpenDocumentPress } = useOpenUrl();
  const form = useESimConfirmation();
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Subtitle')}
      </Typography>
      <EmailConfirmationSection
        title={t('Email')}
        confirmationTitle={t('ConfirmEmail')}
        emailConfiguration={form.emailInput}
        isLoading={form.emailLoading}
      />
      <Box height={16} />
      <DocumentRow
        document={terms}
        onPress={(url) => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
      />
      <CheckBox
        framed
        checked={form.isAccepted}
        onPress={form.accept}
        error={form.isReminded}
        errorMessage={t('WarningMessage')}
        accessibilityLabel={t('AcceptCheckbox')}
      >
        <Typography variant="bodyMedium1">{t('AcceptCheckbox')}</Typography>
      </CheckBox>
      <Box flexGrow={1} minHeight={24} />
      <Typography variant="bodySmall1" textAlign="center" marginBottom={16}>
        {t('NextStep')}
      </Typography>
      <PrimaryButton isLoading={form.isSubmitting} onPress={form.order}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
