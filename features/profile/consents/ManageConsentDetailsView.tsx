/*
 * Shows the consent held by the consents flow, with its text and one button that gives or
 * withdraws it. The outer component reads the flow, and the inner one gets the decision and its
 * progress from a hook.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { stateOf, type ClientConsent, type ConsentHolder } from './api';
import { ConsentStateIcon } from './ConsentStateIcon';
import { useManageConsents } from './useManageConsents';
import { useConsentsActor } from './useConsentsActor';

/** One consent in full, and the way to change one's mind. */
export function ManageConsentDetailsView() {
  const [{ context }] = useConsentsActor();
  const { consent, holder } = context;
  // The flow may hold no consent or holder, and then nothing is drawn. The check stands apart from
  // the details because their hook needs both values, and hooks may not be called conditionally.
  return consent && holder ? <ConsentDetails consent={consent} holder={holder} /> : null;
}

interface ConsentDetailsProps {
  consent: ClientConsent;
  holder: ConsentHolder;
}

function ConsentDetails({ consent, holder }: ConsentDetailsProps) {
  const { t } = useTranslation('ManageConsentDetailsView');
  // One handler serves both directions: isGiven picks the button's wording, and isChanging shows
  // that the change is still running.
  const { isGiven, isChanging, onPress } = useManageConsents(consent, holder);
  return (
    <ScrollContainer>
      <ConsentStateIcon state={stateOf(consent)} size={48} />
      <AccessibilityTitle marginTop={16} marginBottom={32}>
        {consent.title}
      </AccessibilityTitle>
      {consent.summary ? (
        <Typography variant="bodyMedium1" marginBottom={16}>
          {consent.summary}
        </Typography>
      ) : null}
      <Typography variant="bodyMedium1">{consent.content}</Typography>
      <Box flex={1} minHeight={32} />
      <PrimaryButton isLoading={isChanging} onPress={onPress}>
        {t(isGiven ? 'WithdrawConsent' : 'GiveConsent')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
