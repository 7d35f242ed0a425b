import type { ComponentType } from 'react';

import { usePaymentOperatorConsentsQuery, type PaymentOperatorConsent } from '@/core/api';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonServiceActivationEmail } from '@/ui-kit';

import { PAYMENT_OPERATOR_ID } from './useCardAdding';

export interface CardFormProps {
  operatorConsents: PaymentOperatorConsent[];
}

const none: PaymentOperatorConsent[] = [];

/** Shows a form that adds a card once the payment operator's terms are there: without them nothing can be accepted. */
export function CardOperatorTerms({ Form }: { Form: ComponentType<CardFormProps> }) {
  const { data, isLoading, refetch } = usePaymentOperatorConsentsQuery(PAYMENT_OPERATOR_ID);
  if (isLoading) {
    return (
      <ScrollContainer>
        <SkeletonServiceActivationEmail />
      </ScrollContainer>
    );
  }
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return <Form operatorConsents={data.consents ?? none} />;
}
