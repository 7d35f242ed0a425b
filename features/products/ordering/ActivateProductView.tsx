/*
 * The selected product feeds a single activation hook, and the one order that it returns goes to
 * both consent sections and to the button. What is ticked above and what is sent below thus rest
 * on the same state.
 */
import { useTranslation } from '@/core/i18n';
import { Box, ScrollContainer } from '@/ui-kit';

import { useSelectedProduct } from '../useSelectedProduct';
import { OrderButton } from './OrderButton';
import { ProductActivationDetailsSection } from './ProductActivationDetailsSection';
import { AdditionalConsents, ProductConsents } from './ProductConsents';
import { useProductActivation } from './useProductActivation';

/** The order of a product that goes on the bill or on what is left of the top-ups. */
export function ActivateProductView() {
  const { t } = useTranslation('ActivateProductView');
  const selected = useSelectedProduct();
  // Call the hook once and pass its result down. `activate()` goes without arguments here, while
  // an order by card hands it payment parameters.
  const order = useProductActivation(selected);
  return (
    <ScrollContainer>
      <ProductActivationDetailsSection selected={selected} />
      <ProductConsents order={order} />
      <AdditionalConsents order={order} />
      <Box flexGrow={1} minHeight={16} />
      <OrderButton order={order} onPress={() => order.activate()}>
        {t(selected.product.freeOfCharge ? 'ActivateFreeOfCharge' : 'Activate')}
      </OrderButton>
    </ScrollContainer>
  );
}
