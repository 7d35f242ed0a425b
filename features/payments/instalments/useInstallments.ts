import { useChangeContext } from '@/core/accounts';
import { t } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';

import { useInstallmentPlansQuery, type InstallmentPlan, type PlanInstallment } from './api';

/** One thing that was bought on a plan. Those of one plan share its instalments. */
export interface InstallmentPlanItem extends Omit<InstallmentPlan, 'products'> {
  name?: string;
  imageUrl?: string;
}

/** In the order in which they are to be paid. */
export const inSequence = (installments: readonly PlanInstallment[] = []) =>
  [...installments].sort((one, other) => (one.sequenceNumber ?? 0) - (other.sequenceNumber ?? 0));

/** A plan is owed also where the operator does not tell what was bought on it. */
const toItems = ({ products = [], ...plan }: InstallmentPlan): InstallmentPlanItem[] =>
  (products.length > 0 ? products : [{}]).map((product) => ({
    name: t('AuthorizedInstallmentTile:Name'),
    ...plan,
    ...product,
  }));

/** What the customer pays off in instalments: on the selected agreement, or on all. */
export function useInstallments(getAllInstallments = false) {
  const navigation = useAppNavigation();
  const { selectedAgreementId: agreementId, selectedBillAccountCode: billAccountCode } = useChangeContext();
  const { data, isLoading, isLoadingError, refetch } = useInstallmentPlansQuery(
    !getAllInstallments && agreementId && billAccountCode ? { billAccountCode, agreementId } : undefined,
  );
  return {
    instalmentPlans: (data?.installmentPlans ?? []).flatMap(toItems),
    isLoading,
    isError: isLoadingError,
    refetch,
    moveToInstallmentsDetails: (installmentProduct: InstallmentPlanItem) =>
      navigation.navigate('InstallmentDetailsView', { installmentProduct }),
  };
}
