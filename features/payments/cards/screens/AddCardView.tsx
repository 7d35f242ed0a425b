/*
 * Draws the form for adding a card outside an order. The exported view hands the form to
 * `CardOperatorTerms` as a component, and the form gets the operator's consents as a prop. One
 * `form` object from `useCardAdding` is shared by the address section, the consents section and
 * the button, so what is entered in the sections is what the button checks and sends.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { CardOperatorConsents, CardOperatorEmail } from '../CardOperatorSections';
import { CardOperatorTerms, type CardFormProps } from '../CardOperatorTerms';
import { MsisdnCardTile } from '../MsisdnCardTile';
import { useCardAdding } from '../useCardAdding';

/** Adds a card to the selected number. */
export const AddCardView = () => <CardOperatorTerms Form={AddCardForm} />;

function AddCardForm({ operatorConsents }: CardFormProps) {
  const { t } = useTranslation('AddCardView');
  // Called without `onAdded`, so the request goes out as 'self_added' and nothing is run after a
  // success.
  const form = useCardAdding(operatorConsents);
  return (
    <ScrollContainer scrollBehavior="input">
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <MsisdnCardTile msisdn={form.msisdn} />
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
