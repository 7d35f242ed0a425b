import { usePaymentOperatorConsentsQuery, type PaymentOperatorConsent } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadFailed } from '@/shell/screens';
import { Box, PrimaryButton, ScrollContainer, SkeletonServiceActivationEmail, Typography } from '@/ui-kit';

import { CardOperatorConsents, CardOperatorEmail } from '../CardOperatorSections';
import { MsisdnCardTile } from '../MsisdnCardTile';
import { PAYMENT_OPERATOR_ID, useCardAdding } from '../useCardAdding';

const none: PaymentOperatorConsent[] = [];

/** Adds a card to the selected number. Without the payment operator's terms nothing can be accepted. */
export function AddCardView() {
  const { data, isLoading, refetch } = usePaymentOperatorConsentsQuery(PAYMENT_OPERATOR_ID);
  if (isLoading) {
    return (
      <ScrollContainer>
        <SkeletonServiceActivationEmail />
      </ScrollContainer>
    );
  }
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return <AddCardForm operatorConsents={data.consents ?? none} />;
}

function AddCardForm({ operatorConsents }: { operatorConsents: PaymentOperatorConsent[] }) {
  const { t } = useTranslation('AddCardView');
  const form = useCardAdding(operatorConsents);
  return (
    <ScrollContainer scrollBehavior="input">
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <MsisdnCardTile msisdn={form.msisdn} />
      <CardOperatorEmail form={form} description={t('PaymentCarrier.Description')} />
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
