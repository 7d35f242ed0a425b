/*
 * Shows one instalment of a bill with its amount and paid state, and joins it to a plan from
 * useInstallments by planId. A press hands the plan that was found to moveToInstallmentsDetails.
 */
import type { FinancialBill } from '@/core/api';
import { useTranslation } from '@/core/i18n';

import { useInstallments } from '../instalments/useInstallments';
import { AmountTile } from './AmountTile';
import { PaidState } from './PaidState';

interface InstallmentTileProps {
  /**
   * A bill may come without instalments, so undefined is taken off before the element type is
   * read.
   */
  installment: NonNullable<FinancialBill['installments']>[number];
}

/** An instalment on a bill; it leads to the schedule of its plan, where that is known. */
export function InstallmentTile({ installment }: InstallmentTileProps) {
  const { t } = useTranslation('FinancialDocumentsView');
  const { instalmentPlans, moveToInstallmentsDetails } = useInstallments();
  const plan = instalmentPlans.find(({ id }) => id === installment.planId);
  // Without a matching plan onPress is undefined, so the tile gets no handler.
  return (
    <AmountTile
      title={t('Installments')}
      amount={installment.amount}
      onPress={plan && (() => moveToInstallmentsDetails(plan))}
    >
      <PaidState isPaid={installment.paid} />
    </AmountTile>
  );
}
