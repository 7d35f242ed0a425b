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

/** Sends an order. Nobody can order what comes under rules that have not arrived. */
export function OrderButton({ order, isLoading, onPress, children }: OrderButtonProps) {
  const { t } = useTranslation('common');
  if (order.isGone && !order.isLoading) return <InvalidNote>{t('NoLongerAvailable')}</InvalidNote>;
  if (order.infoQuery.isLoadingError) return <LoadProblem onRetry={order.infoQuery.refetch} />;
  return (
    <PrimaryButton isLoading={order.isLoading || isLoading} onPress={onPress}>
      {children}
    </PrimaryButton>
  );
}
