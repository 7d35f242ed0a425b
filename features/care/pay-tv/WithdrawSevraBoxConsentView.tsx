/*
 * Lets the customer take a given consent back by unticking it, and then sends the withdrawal. A
 * success records "disabled" in the machine and leads to the result screen, while a failure leads
 * to the error screen.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useSubmission } from '@/shell/forms';
import { ScreenSkeleton } from '@/shell/screens';
import { Box, CheckBox, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { useFindConsentChange, useSevraBoxRemoveConsentMutation } from './api';
import { ClauseInformation } from './ClauseInformation';
import { useConsentText } from './useConsentText';
import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** The consent that was given, to be taken back. */
export function WithdrawSevraBoxConsentView() {
  const { t } = useTranslation('WithdrawSevraBoxConsentView');
  const [, send] = useSevraboxSetupDataActor();
  const consent = useConsentText();
  // Starts ticked because the consent stands. The button stays disabled until the box is cleared.
  const [checked, setChecked] = useState(true);
  // When the outcome is unknown, find fetches the client data again and gives true if it no longer
  // shows a consent to withdraw. Without data it gives undefined.
  const { submit, isSubmitting } = useSubmission(useSevraBoxRemoveConsentMutation(), {
    ifUnknown: { find: useFindConsentChange('takenBack') },
    // The order matters: after Next the result state no longer handles ConsentType, and its screen
    // would have nothing to show.
    onDone: () => send([{ type: 'ConsentType', consentType: 'disabled' }, 'Next']),
    onFailed: () => send('Error'),
  });

  if (!consent) return <ScreenSkeleton />;
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Subtitle')}
      </Typography>
      <CheckBox framed checked={checked} accessibilityLabel={consent} onPress={setChecked}>
        <Typography variant="bodySmall1">{consent}</Typography>
      </CheckBox>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={24}>
        {t('InformationClause')}
      </Typography>
      <ClauseInformation />
      <Box flex={1} minHeight={32} />
      <PrimaryButton disabled={checked} isLoading={isSubmitting} onPress={() => submit()}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
