/*
 * Loads the payment methods and what is still owed, then shows one of four things: a skeleton, a
 * failure with a retry, a notice that the chosen bills are paid, or a payment gateway. One flag
 * selects both the path of the methods and the component that shows them, so the two must change
 * together.
 */
import { useFeatureFlag } from '@/core/flags';
import type { ScreenProps } from '@/shell/navigation';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonButton, SkeletonDoubleRow, SkeletonTileWithIcon } from '@/ui-kit';

import { BillsBanner } from '../bills/BillsBanner';
import { NewPaymentGateway } from './NewPaymentGateway';
import { OldPaymentGateway } from './OldPaymentGateway';
import { sortByName } from './paymentMethods';
import { usePaymentMethodsQuery } from './api';
import { useStillOwed } from './useStillOwed';

/** How a payment is made and what it costs, before the payment operator's page opens. */
export function PaymentMethodInfoView({ route: { params } }: ScreenProps<'PaymentMethodInfoView'>) {
  const { showNewPaymentGateway } = useFeatureFlag();
  const { data, isLoading, refetch } = usePaymentMethodsQuery(
    showNewPaymentGateway ? '/api/v3/payment/methods' : '/api/v2/payment/methods',
  );
  const { stillOwed, isLoading: isAskingForBills } = useStillOwed(params);
  // Waits for the bills too, so that a sum from before is not offered for payment.
  if (isLoading || isAskingForBills) {
    return (
      <ScrollContainer>
        <SkeletonDoubleRow flexGrow={1} />
        <SkeletonTileWithIcon marginBottom={24} />
        <SkeletonButton />
      </ScrollContainer>
    );
  }
  // The order matters beyond looks: the new gateway gets only the first method by name, so of
  // Karta and Blik it is Blik.
  const [first, ...others] = sortByName(data?.paymentMethods ?? []);
  if (!first) return <LoadFailed onRetry={() => void refetch()} />;
  if (stillOwed.length === 0) {
    return (
      <ScrollContainer>
        <BillsBanner state="chosenPaid" />
      </ScrollContainer>
    );
  }
  // What is still owed replaces the details that the screen was opened with, so the gateways
  // neither show nor send bills paid meanwhile.
  const payment = { ...params, paymentDetails: stillOwed };
  return (
    <ScrollContainer>
      {showNewPaymentGateway ? (
        <NewPaymentGateway payment={payment} method={first} />
      ) : (
        <OldPaymentGateway payment={payment} methods={[first, ...others]} />
      )}
    </ScrollContainer>
  );
}
