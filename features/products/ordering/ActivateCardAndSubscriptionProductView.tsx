/*
 * Orders a subscription product together with the first payment card of a number, in one form. The
 * card comes first: send validates everything and starts the card activation, and the product
 * order goes out from onAdded with the id of that process. If the customer leaves the card step,
 * no product order is sent from here and an alert about the pending card appears instead.
 */
import { useTranslation } from '@/core/i18n';
import {
  CardOperatorConsents,
  CardOperatorEmail,
  CardOperatorTerms,
  usePaymentOperatorCardActivation,
  useSubscriptionEmail,
} from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';
import { Box, ScrollContainer, Typography } from '@/ui-kit';

import { useSelectedProduct, type SelectedProduct } from '../useSelectedProduct';
import { OrderButton } from './OrderButton';
import { ProductActivationDetailsSection } from './ProductActivationDetailsSection';
import { AdditionalConsents, ProductConsents } from './ProductConsents';
import { showCardPendingAlert } from './showCardPendingAlert';
import { SubscriptionEmail } from './SubscriptionEmail';
import { useProductActivation } from './useProductActivation';

/** The order of a subscription by a customer whose number has no card yet. */
export function ActivateCardAndSubscriptionProductView() {
  const selected = useSelectedProduct();
  return (
    <CardOperatorTerms>
      {(operatorConsents) => <OrderWithCard selected={selected} operatorConsents={operatorConsents} />}
    </CardOperatorTerms>
  );
}

interface OrderWithCardProps {
  selected: SelectedProduct;
  /**
   * Taken from the hook's own signature, so the type follows if its second parameter changes.
   */
  operatorConsents: Parameters<typeof usePaymentOperatorCardActivation>[1];
}

/** The wait for the card and this form. */
const SCREENS_OF_THE_ORDER = 2;

/**
 * A component of its own because its card hook needs the operator consents, which
 * CardOperatorTerms hands to its child function; a hook cannot be called inside that callback.
 */
function OrderWithCard({ selected, operatorConsents }: OrderWithCardProps) {
  const { t } = useTranslation('ActivateProductView');
  const navigation = useAppNavigation();
  const order = useProductActivation(selected);
  const email = useSubscriptionEmail(selected.msisdn);
  const cardForm = usePaymentOperatorCardActivation(selected.msisdn, operatorConsents, {
    // Runs once the card is added. Going back first removes the waiting screen, so this form is on
    // top when the order is activated. The process id ties the order to the card activation, and
    // the email is trimmed before it is sent.
    onAdded: (processId) => {
      // The wait is over: the order goes out from here.
      navigation.goBack();
      order.activate({
        process_type: 'combined_activation',
        process_id: processId,
        account_email: email.emailInputHook.baseInputValue.trim(),
      });
    },
    // Pops the wait and this form together, then shows the alert over whatever screen lies
    // beneath.
    onLeft: () => {
      navigation.pop(SCREENS_OF_THE_ORDER);
      showCardPendingAlert();
    },
  });

  const send = () => {
    // The array calls all three validations before every looks at the results, so each part of the
    // form is checked on one press. Joined with &&, the first failure would keep the rest from
    // running.
    const isComplete = [order.validate(), cardForm.validate(), email.validateEmail()].every(Boolean);
    // Starts the card alone; order.activate is left to onAdded, as there is no process id before
    // that.
    if (isComplete) cardForm.activateNewCard();
  };

  return (
    <ScrollContainer>
      <ProductActivationDetailsSection selected={selected} />
      <SubscriptionEmail form={email} isWithCard />
      <CardOperatorEmail
        form={cardForm}
        description={t('PaymentCarrier.Description')}
        hint={t('PaymentCarrier.Description.Hint')}
      />
      <ProductConsents order={order} isByCard />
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
