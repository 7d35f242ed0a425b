/*
 * Collects on one form what a subscription order and a new card need together. The outer component
 * hands the selected number to `CardOperatorTerms`, along with the form that takes the number and
 * the operator's consents as props. A press on the button validates all parts and then starts
 * adding the card. The order itself is sent from the callback that receives the process id, so one
 * press covers both.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import {
  CardOperatorConsents,
  CardOperatorEmail,
  CardOperatorTerms,
  type CardFormProps,
  useCardAdding,
  useSubscriptionEmail,
} from '@/features/payments';
import { EmailConfirmationSection } from '@/shell/forms';
import { Box, ScrollContainer, Typography } from '@/ui-kit';

import { OrderButton } from './OrderButton';
import { ProductActivationDetailsSection } from './ProductActivationDetailsSection';
import { AdditionalConsents, ProductConsents } from './ProductConsents';
import { useProductActivation } from './useProductActivation';

/** The order of a subscription by a customer whose number has no card yet. */
export function ActivateCardAndSubscriptionProductView() {
  const { selectedMsisdnRequired } = useChangeContext();
  return <CardOperatorTerms msisdn={selectedMsisdnRequired()} Form={OrderWithCard} />;
}

function OrderWithCard({ msisdn, operatorConsents }: CardFormProps) {
  const { t } = useTranslation('ActivateProductView');
  const order = useProductActivation();
  const { emailInputHook: email, emailLoading, validateEmail } = useSubscriptionEmail();
  // The order is placed in this callback because it needs `processId`, which ties it to the card.
  // The email is trimmed at that moment, so spaces around it do not reach the order.
  const cardForm = useCardAdding(msisdn, operatorConsents, (processId) =>
    order.activate({
      process_type: 'combined_activation',
      process_id: processId,
      account_email: email.baseInputValue.trim(),
    }),
  );

  const send = () => {
    // The array runs all three checks before `every` looks at their results. Joined with `&&`, a
    // first check that fails would keep the other two from running.
    const isComplete = [order.validate(), cardForm.validate(), validateEmail()].every(Boolean);
    return isComplete ? cardForm.activateNewCard() : undefined;
  };

  return (
    <ScrollContainer>
      <ProductActivationDetailsSection />
      <EmailConfirmationSection
        marginBottom={24}
        title={t('MobileCarrier.Email')}
        confirmationTitle={t('MobileCarrier.EmailConfirmation')}
        description={t('MobileCarrier.DescriptionWithCard')}
        accessibilityDescriptionHint={t('MobileCarrier.DescriptionWithCard.Hint')}
        emailConfiguration={email}
        isLoading={emailLoading}
      />
      <CardOperatorEmail
        form={cardForm}
        description={t('PaymentCarrier.Description')}
        hint={t('PaymentCarrier.Description.Hint')}
      />
      <ProductConsents order={order} />
      <CardOperatorConsents form={cardForm} />
      <AdditionalConsents order={order} />
      <Box flexGrow={1} minHeight={16} />
      <Typography variant="hintText1" textAlign="center" marginBottom={16}>
        {t('PaymentCarrier.Payment.Bluemedia')}
      </Typography>
      <OrderButton order={order} isLoading={cardForm.isSending} onPress={send}>
        {t('Activate')}
      </OrderButton>
    </ScrollContainer>
  );
}
