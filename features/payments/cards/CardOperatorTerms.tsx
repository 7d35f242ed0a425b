import type { ComponentType } from 'react';

import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonServiceActivationEmail } from '@/ui-kit';

import { PAYMENT_OPERATOR_ID, usePaymentOperatorConsentsQuery, type PaymentOperatorConsent } from './api';

export interface CardFormProps {
  msisdn: string;
  operatorConsents: PaymentOperatorConsent[];
}

const none: PaymentOperatorConsent[] = [];

/** Shows a form that adds a card once the payment operator's terms are there: without them nothing can be accepted. */
export function CardOperatorTerms({ msisdn, Form }: { msisdn: string; Form: ComponentType<CardFormProps> }) {
  const { data, isLoading, refetch } = usePaymentOperatorConsentsQuery(PAYMENT_OPERATOR_ID);
  if (isLoading) {
    return (
      <ScrollContainer>
        <SkeletonServiceActivationEmail />
      </ScrollContainer>
    );
  }
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return <Form msisdn={msisdn} operatorConsents={data.consents ?? none} />;
}
