import { useFeatureFlag } from '@/core/flags';
import type { Routes, ScreenProps } from '@/shell/navigation';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonButton, SkeletonDoubleRow, SkeletonTileWithIcon } from '@/ui-kit';

import { BillsBanner } from '../bills/BillsBanner';
import { EarlierPayment } from './EarlierPayment';
import { NewPaymentGateway } from './NewPaymentGateway';
import { OldPaymentGateway } from './OldPaymentGateway';
import { sortByName } from './paymentMethods';
import { usePaymentMethodsQuery, type PaymentMethod } from './api';
import { useEarlierPayments } from './useEarlierPayments';
import { useStillOwed } from './useStillOwed';

const Waiting = () => (
  <ScrollContainer>
    <SkeletonDoubleRow flexGrow={1} />
    <SkeletonTileWithIcon marginBottom={24} />
    <SkeletonButton />
  </ScrollContainer>
);

/** How a payment is made and what it costs, before the payment operator's page opens. */
export function PaymentMethodInfoView({ route: { params } }: ScreenProps<'PaymentMethodInfoView'>) {
  const { showNewPaymentGateway } = useFeatureFlag();
  const { data, isLoading, refetch } = usePaymentMethodsQuery(
    showNewPaymentGateway ? '/api/v3/payment/methods' : '/api/v2/payment/methods',
  );
  const { stillOwed, isLoading: isAskingForBills } = useStillOwed(params);
  if (isLoading || isAskingForBills) return <Waiting />;
  const [first, ...others] = sortByName(data?.paymentMethods ?? []);
  if (!first) return <LoadFailed onRetry={() => void refetch()} />;
  if (stillOwed.length === 0) {
    return (
      <ScrollContainer>
        <BillsBanner state="chosenPaid" />
      </ScrollContainer>
    );
  }
  return <PaymentMethods payment={{ ...params, paymentDetails: stillOwed }} methods={[first, ...others]} />;
}

interface PaymentMethodsProps {
  payment: Routes['PaymentMethodInfoView'];
  methods: [PaymentMethod, ...PaymentMethod[]];
}

function PaymentMethods({ payment: wish, methods }: PaymentMethodsProps) {
  const { showNewPaymentGateway } = useFeatureFlag();
  const { paidAmount, openAmount, paymentDetails, isLoading } = useEarlierPayments(wish.paymentDetails);
  if (isLoading) return <Waiting />;
  const payment = { ...wish, paymentDetails };
  return (
    <ScrollContainer>
      {paidAmount > 0 && <EarlierPayment amount={paidAmount} />}
      {openAmount > 0 && <EarlierPayment isOpen amount={openAmount} />}
      {showNewPaymentGateway ? (
        <NewPaymentGateway payment={payment} method={methods[0]} />
      ) : (
        <OldPaymentGateway payment={payment} methods={methods} />
      )}
    </ScrollContainer>
  );
}
