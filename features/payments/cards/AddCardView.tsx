/*
 * Puts together the screen on which a card is added to a number. CardOperatorTerms loads the
 * payment operator's consents first and calls its child function only when there is an answer. The
 * form then mounts with the number from the route and those consents, and one activation object
 * feeds its sections and its button.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import { Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import type { PaymentOperatorConsent } from './api';
import { CardOperatorConsents, CardOperatorEmail } from './CardOperatorSections';
import { CardOperatorTerms } from './CardOperatorTerms';
import { MsisdnCardTile } from './MsisdnCardTile';
import { usePaymentOperatorCardActivation } from './usePaymentOperatorCardActivation';

/** Adds a card to a number. */
export const AddCardView = ({ route }: ScreenProps<'AddCardView'>) => (
  <CardOperatorTerms>
    {(operatorConsents) => <AddCardForm {...route.params} operatorConsents={operatorConsents} />}
  </CardOperatorTerms>
);

interface AddCardFormProps {
  msisdn: string;
  /**
   * Empty when the operator's answer lists no consents.
   */
  operatorConsents: PaymentOperatorConsent[];
}

/**
 * A component of its own, because the activation hook needs the loaded consents and a hook cannot
 * be called conditionally in the screen above.
 */
function AddCardForm({ msisdn, operatorConsents }: AddCardFormProps) {
  const { t } = useTranslation('AddCardView');
  // The email section, the consents section and the button have to share this one object:
  // activateNewCard belongs to the same form state that the sections fill in.
  const form = usePaymentOperatorCardActivation(msisdn, operatorConsents);
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <MsisdnCardTile msisdn={msisdn} />
      <CardOperatorEmail
        form={form}
        description={t('PaymentCarrier.Description')}
        hint={t('PaymentCarrier.Description.Hint')}
      />
      <CardOperatorConsents form={form} />
      <Box flexGrow={1} minHeight={16} />
      <Typography variant="hintText1" textAlign="center" marginBottom={16}>
        {t('PaymentCarrier.Payment.Bluemedia')}
      </Typography>
      <PrimaryButton isLoading={form.isSending} onPress={form.activateNewCard}>
        {t('AddCard')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
