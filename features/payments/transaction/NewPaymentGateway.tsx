/*
 * Shows the operator's description, the amount with its commission, and the button that starts the
 * payment. The commission is worked out from the method itself, without a further request. Which
 * operator is used depends on the operation type of the payment.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { Routes } from '@/shell/navigation';
import { Box, PrimaryButton, Typography } from '@/ui-kit';

import { sumPayable } from '../wholeGrosz';
import { AmountToPay } from './AmountToPay';
import { getCommission, getOperator } from './paymentMethods';
import { usePaymentTransaction } from './usePaymentTransaction';
import type { PaymentMethod } from './api';

interface NewPaymentGatewayProps {
  payment: Routes['PaymentMethodInfoView'];
  method: PaymentMethod;
}

/** One method for everybody: the payment operator's page offers the choice. */
export function NewPaymentGateway({ payment, method }: NewPaymentGatewayProps) {
  const { t } = useTranslation('PaymentMethodInfoView');
  const { paymentDetails, paymentMethodOperationType } = payment;
  const amount = sumPayable(paymentDetails);
  // The method may lack an operator for this type. The button is then disabled and its handler
  // starts nothing, while the amount is still shown.
  const { operatorId, description } = getOperator(method, paymentMethodOperationType);
  const { start, isStarting } = usePaymentTransaction(payment);
  return (
    <>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{description}</Typography>
      <Box flexGrow={1} minHeight={24} />
      <AmountToPay amount={amount} commission={getCommission(method, amount)} />
      <PrimaryButton
        disabled={!operatorId}
        isLoading={isStarting}
        onPress={() => operatorId && start(operatorId)}
      >
        {t('ButtonPay')}
      </PrimaryButton>
    </>
  );
}
