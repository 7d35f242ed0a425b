/*
 * Asks for the instalment plans of one agreement and draws a tile for each, with a separator
 * between neighbours. A tile opens its plan, or the agreement where no plan id is known.
 */
import { Fragment } from 'react';

import { useTranslation } from '@/core/i18n';
import { useInstallmentPlansQuery, type InstallmentPlan } from '@/features/payments';
import { useAgreementName } from '@/shell/context';
import { Separator, ServiceTile, SkeletonDoubleRow } from '@/ui-kit';

import { InstallmentPlanProducts } from './InstallmentPlanProducts';

interface AgreementTileProps {
  agreementId: string;
  billAccountCode: string;
  onOpen: (id: string) => void;
}

/** One instalment agreement, plan by plan. When the operator tells of none, the agreement itself still leads on. */
export function AgreementTile({ agreementId, billAccountCode, onOpen }: AgreementTileProps) {
  const { t } = useTranslation('AuthorizedInstallmentTile');
  const { getAgreementName } = useAgreementName();
  const { data, isLoading } = useInstallmentPlansQuery({ billAccountCode, agreementId });
  // One empty plan takes the place of missing data, so a tile with the agreement's id is there
  // during loading and when the list is empty.
  const plans: Partial<InstallmentPlan>[] = data?.installmentPlans?.length ? data.installmentPlans : [{}];

  // Plans without an id would all fall back to the same one, so the position is the key.
  return plans.map(({ id = agreementId, ...plan }, position) => (
    <Fragment key={position}>
      {position > 0 && <Separator />}
      <ServiceTile id={id} name={getAgreementName(id, t('Name'))} value={id} onOpen={() => onOpen(id)}>
        {isLoading && <SkeletonDoubleRow />}
        {plan.products?.length ? <InstallmentPlanProducts {...plan} /> : null}
      </ServiceTile>
    </Fragment>
  ));
}
