import { Fragment } from 'react';

import { useTranslation } from '@/core/i18n';
import { useInstallmentPlansQuery } from '@/features/payments';
import { useAgreementName } from '@/shell/context';
import { Separator, ServiceTile, SkeletonDoubleRow } from '@/ui-kit';

import { InstallmentPlanProducts } from './InstallmentPlanProducts';

interface AgreementTileProps {
  agreementId: string;
  billAccountCode: string;
  onOpen: () => void;
}

/** One instalment agreement, plan by plan. When the operator tells of none, the agreement itself still leads on. */
export function AgreementTile({ agreementId, billAccountCode, onOpen }: AgreementTileProps) {
  const { t } = useTranslation('AuthorizedInstallmentTile');
  const { getAgreementName } = useAgreementName();
  const { data, isLoading } = useInstallmentPlansQuery({ billAccountCode, agreementId });
  const plans = data?.installmentPlans?.length ? data.installmentPlans : [undefined];

  return plans.map((plan, position) => (
    <Fragment key={position}>
      {position > 0 && <Separator />}
      <ServiceTile
        id={agreementId}
        name={getAgreementName(agreementId, t('Name'))}
        value={agreementId}
        onOpen={onOpen}
      >
        {isLoading && <SkeletonDoubleRow />}
        {plan?.products?.length ? <InstallmentPlanProducts {...plan} /> : null}
      </ServiceTile>
    </Fragment>
  ));
}
