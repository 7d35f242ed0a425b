import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { useSubscriptionEmail } from '@/features/payments';
import { Box, ScrollContainer } from '@/ui-kit';

import { useSelectedProduct, type SelectedProduct } from '../useSelectedProduct';
import { ActivateCardAndSubscriptionProductView } from './ActivateCardAndSubscriptionProductView';
import { OrderButton } from './OrderButton';
import { ProductActivationDetailsSection } from './ProductActivationDetailsSection';
import { AdditionalConsents, ProductConsents } from './ProductConsents';
import { SubscriptionEmail } from './SubscriptionEmail';
import { useProductActivation } from './useProductActivation';

/** The order of a subscription that the stored card pays for. When it is removed meanwhile, another one is asked for. */
export function ActivateSubscriptionProductView() {
  const selected = useSelectedProduct();
  const { card } = selected;
  // For good: once the new card shows, the form that asked for it still has the order to send.
  const [isAskedFor, setAskedFor] = useState(false);
  if (!card && !isAskedFor) setAskedFor(true);
  return card && !isAskedFor ? (
    <OrderByCard selected={selected} card={card} />
  ) : (
    <ActivateCardAndSubscriptionProductView />
  );
}

interface OrderByCardProps {
  selected: SelectedProduct;
  card: NonNullable<SelectedProduct['card']>;
}

function OrderByCard({ selected, card }: OrderByCardProps) {
  const { t } = useTranslation('ActivateProductView');
  const order = useProductActivation(selected);
  const email = useSubscriptionEmail(selected.msisdn);

  const send = () => {
    // Both, so that everything that is missing shows at once.
    const isComplete = [email.validateEmail(), order.validate()].every(Boolean);
    if (!isComplete) return;
    order.activate({
      process_type: 'activation',
      payment_reference: card.paymentHash,
      account_email: email.emailInputHook.baseInputValue.trim(),
    });
  };

  return (
    <ScrollContainer>
      <ProductActivationDetailsSection selected={selected} />
      <SubscriptionEmail form={email} />
      <ProductConsents order={order} isByCard />
      <AdditionalConsents order={order} />
      <Box flexGrow={1} minHeight={16} />
      <OrderButton order={order} onPress={send}>
        {t('Activate')}
      </OrderButton>
    </ScrollContainer>
  );
}
