import { LoadProblem, PrimaryButton } from '@/ui-kit';

import type { ProductActivation } from './useProductActivation';

interface OrderButtonProps {
  order: ProductActivation;
  isLoading?: boolean;
  onPress: () => void;
  children: string;
}

/** Sends an order. Nobody can order what comes under rules that have not arrived. */
export const OrderButton = ({ order, isLoading, onPress, children }: OrderButtonProps) =>
  order.infoQuery.isError ? (
    <LoadProblem onRetry={order.infoQuery.refetch} />
  ) : (
    <PrimaryButton isLoading={order.isLoading || isLoading} onPress={onPress}>
      {children}
    </PrimaryButton>
  );
