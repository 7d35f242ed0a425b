/*
 * Lets the customer choose between adding a phone number and adding instalments. The choice lives
 * in local state until the button is pressed, and is then sent to the onboarding machine as the
 * event 'MSISDN' or 'Installments'. The screen does no navigation of its own.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { AuthorizationServiceType } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useOnboardingActor } from '@/shell/machines';
import { Box, PrimaryButton, RadioButton, RadioGroup, ScrollContainer, Typography } from '@/ui-kit';

/**
 * Taken out of the enum once, so the initial choice, the radio values and the comparison on the
 * button use the same members.
 */
const { MSISDN, INSTALLMENTS } = AuthorizationServiceType;

/** What the customer wants to add to the account. */
export function SelectSSOServicesView() {
  const { t } = useTranslation('SelectSSOServicesView');
  const [, send] = useOnboardingActor();
  // Starts with the phone number chosen, so the button has a valid answer even if nothing is
  // touched.
  const [type, setType] = useState<AuthorizationServiceType>(MSISDN);
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={16} marginBottom={32}>
        {t('SubTitle')}
      </Typography>
      <Typography variant="bodyMedium1">{t('RadioTitle')}</Typography>
      <RadioGroup framed value={type} onPress={setType} accessibilityLabel={t('RadioTitle')}>
        <RadioButton value={MSISDN}>
          <Typography variant="bodyMedium2">{t('PhoneNumber')}</Typography>
        </RadioButton>
        <RadioButton value={INSTALLMENTS}>
          <Typography variant="bodyMedium2">{t('Installments')}</Typography>
        </RadioButton>
      </RadioGroup>
      <Box flex={1} />
      <PrimaryButton marginTop={24} onPress={() => send(type === MSISDN ? 'MSISDN' : 'Installments')}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
