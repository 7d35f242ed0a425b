/*
 * Shows a note, a retry or the button itself, depending on how the order and its rules have
 * loaded.
 */
import { useTranslation } from '@/core/i18n';
import { InvalidNote } from '@/shell/forms';
import { LoadProblem, PrimaryButton } from '@/ui-kit';

import type { ProductActivation } from './useProductActivation';

interface OrderButtonProps {
  order: ProductActivation;
  isLoading?: boolean;
  onPress: () => void;
  children: string;
}

/** Sends an order, once the rules that the customer accepts with it have been loaded. */
export function OrderButton({ order, isLoading, onPress, children }: OrderButtonProps) {
  const { t } = useTranslation('common');
  // While the order is loading, `isGone` may rest on an outdated list, so it falls through to the
  // busy button instead of calling the product gone.
  if (order.isGone && !order.isLoading) return <InvalidNote>{t('NoLongerAvailable')}</InvalidNote>;
  if (order.infoQuery.isLoadingError) return <LoadProblem onRetry={order.infoQuery.refetch} />;
  return (
    <PrimaryButton isLoading={order.isLoading || isLoading} onPress={onPress}>
      {children}
    </PrimaryButton>
  );
}
