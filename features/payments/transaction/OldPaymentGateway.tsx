/*
 * Lets the customer choose a method, then shows its description and what it costs, and starts the
 * payment. The choice is kept here and handed down to `SelectPaymentTile`; the operator is derived
 * from it on each render. The fee is asked for by `PaymentMethodSection`, which appears only when
 * there is an operator.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { Routes } from '@/shell/navigation';
import { Box, PrimaryButton, Typography } from '@/ui-kit';

import { sumPayable } from '../wholeGrosz';
import { getOperator } from './paymentMethods';
import { PaymentMethodSection } from './PaymentMethodSection';
import { SelectPaymentTile } from './SelectPaymentTile';
import { usePaymentTransaction } from './usePaymentTransaction';
import type { PaymentMethod } from './api';

interface OldPaymentGatewayProps {
  payment: Routes['PaymentMethodInfoView'];
  methods: readonly PaymentMethod[];
}

/** The customer chooses one of several methods, each with a commission of its own. */
export function OldPaymentGateway({ payment, methods }: OldPaymentGatewayProps) {
  const { t } = useTranslation('PaymentMethodInfoView');
  const { paymentDetails, paymentMethodOperationType } = payment;
  // Nothing is chosen at first, so the customer has to press a method before the button works.
  const [chosen, choose] = useState<PaymentMethod>();
  // The empty object leaves both values undefined until a method is chosen. A chosen method
  // without an operator for this type also shows no amount and keeps the button disabled.
  const { operatorId, description } = chosen ? getOperator(chosen, paymentMethodOperationType) : {};
  const { start, isStarting } = usePaymentTransaction(payment);
  return (
    <>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <SelectPaymentTile methods={methods} chosen={chosen} onPress={choose} />
      {description ? (
        <Typography variant="bodyMedium1" marginTop={24}>
          {description}
        </Typography>
      ) : null}
      <Box flexGrow={1} minHeight={24} />
      {operatorId ? (
        <PaymentMethodSection operatorId={operatorId} amount={sumPayable(paymentDetails)} />
      ) : null}
      <PrimaryButton
        disabled={!operatorId}
        isLoading={isStarting}
        onPress={() => operatorId && start(operatorId, 'legacy_payment_provider')}
      >
        {t('ButtonPay')}
      </PrimaryButton>
    </>
  );
}
