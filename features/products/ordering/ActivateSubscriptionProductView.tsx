import { useTranslation } from '@/core/i18n';
import { useSubscriptionEmail } from '@/features/payments';
import { Box, ScrollContainer } from '@/ui-kit';

import { useSelectedProduct } from '../useSelectedProduct';
import { OrderButton } from './OrderButton';
import { ProductActivationDetailsSection } from './ProductActivationDetailsSection';
import { AdditionalConsents, ProductConsents } from './ProductConsents';
import { SubscriptionEmail } from './SubscriptionEmail';
import { useProductActivation } from './useProductActivation';

/** The order of a subscription that the stored card pays for. */
export function ActivateSubscriptionProductView() {
  const { t } = useTranslation('ActivateProductView');
  const selected = useSelectedProduct();
  const order = useProductActivation(selected);
  const email = useSubscriptionEmail(selected.msisdn);

  const send = () => {
    // Both, so that everything that is missing shows at once.
    const isComplete = [email.validateEmail(), order.validate()].every(Boolean);
    if (!isComplete) return;
    order.activate({
      process_type: 'activation',
      payment_reference: selected.card?.paymentHash,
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
