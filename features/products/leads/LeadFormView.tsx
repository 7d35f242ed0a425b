/*
 * Shows the form with which a customer asks to be called: a phone field, consents, documents and a
 * button to send. useLeadForm owns the input, the checks, the query and the sending, while this
 * view picks one of three states: skeletons while the definition loads, a retry screen when
 * loading ended without one, or the form itself.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { PhoneField } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { LoadFailed, useOpenUrl } from '@/shell/screens';
import {
  Box,
  DocumentTile,
  Logo,
  PrimaryButton,
  ScrollContainer,
  SkeletonDoubleRow,
  SkeletonTile,
  Typography,
} from '@/ui-kit';

import { LeadConsents } from './LeadConsents';
import { useLeadForm } from './useLeadForm';
import { useLeadReport } from './useLeadReport';

/** Asks for a call: which number, and with which consents. */
export function LeadFormView({ route }: ScreenProps<'LeadFormView'>) {
  // The route may lack leadId, while both hooks below take a string.
  const { leadId = '', formType } = route.params;
  const { t } = useTranslation('LeadFormView');
  // form is undefined until the definition arrives; the input, its handlers and the consent state
  // exist from the first render.
  const { form, ...lead } = useLeadForm(leadId, formType);
  const { onOpenDocumentPress } = useOpenUrl();
  useLeadReport(leadId, formType);

  // A query still loading falls through to the skeletons. This return has to stay below the hooks,
  // which React needs in the same order at each render.
  if (!form && !lead.isLoading) return <LoadFailed onRetry={lead.refetch} />;
  return (
    <ScrollContainer>
      {lead.selectedMsisdn ? (
        <SelectedContextTile marginBottom={24} />
      ) : (
        <Logo variant="horizontal" width={104} height={32} marginBottom={24} />
      )}
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      {form ? (
        <>
          <Typography variant="bodyMedium1" marginBottom={24}>
            {form.formDescription}
          </Typography>
          <PhoneField
            label={t('ContactMsisdn')}
            defaultValue={lead.msisdnInput}
            error={lead.inputError}
            onChangeText={lead.onMsisdnChange}
          />
          <Box height={24} />
          <LeadConsents checks={lead.checks} />
          {form.documents?.map(({ name, url, displayMode = 'NativeApp' }) => (
            <DocumentTile
              key={url}
              name={name}
              url={url}
              displayMode={displayMode}
              onPress={(address, mode) => onOpenDocumentPress({ url: address, displayMode: mode })}
            />
          ))}
          <Box flexGrow={1} minHeight={24} />
          <PrimaryButton isLoading={lead.isSubmitting} onPress={lead.send}>
            {t('Button')}
          </PrimaryButton>
        </>
      ) : (
        <>
          <SkeletonDoubleRow marginBottom={24} />
          <SkeletonTile marginBottom={16} />
          <SkeletonTile />
        </>
      )}
    </ScrollContainer>
  );
}
