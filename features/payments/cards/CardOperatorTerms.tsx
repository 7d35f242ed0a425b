import type { ReactNode } from 'react';

import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonServiceActivationEmail } from '@/ui-kit';

import { PAYMENT_OPERATOR_ID, usePaymentOperatorConsentsQuery, type PaymentOperatorConsent } from './api';

const none: PaymentOperatorConsent[] = [];

/** Shows a form that adds a card once the payment operator's terms are there: without them nothing can be accepted. */
export function CardOperatorTerms({
  children,
}: {
  children: (operatorConsents: PaymentOperatorConsent[]) => ReactNode;
}) {
  const { data, isLoading, refetch } = usePaymentOperatorConsentsQuery(PAYMENT_OPERATOR_ID);
  if (isLoading) {
    return (
      <ScrollContainer>
        <SkeletonServiceActivationEmail />
      </ScrollContainer>
    );
  }
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return children(data.consents ?? none);
}
