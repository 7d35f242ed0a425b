import { useTranslation } from '@/core/i18n';
import type { InstallmentPlan } from '@/features/payments';
import { accessibleGroup, Column, Typography } from '@/ui-kit';

import { LeftoverRow } from '../LeftoverRow';

/** The texts have their own rule: 22 are "rat" here, like 21. */
const getForm = (left: number) => (left === 1 ? 'One' : left >= 2 && left <= 4 ? 'Few' : 'Many');

/** What was bought on a plan, with the instalments that are left. A screen reader reads it as one text. */
export function InstallmentPlanProducts({
  products = [],
  installments = [],
}: Pick<InstallmentPlan, 'products' | 'installments'>) {
  const { t } = useTranslation('AuthorizedInstallmentTile');
  const left = installments.filter(({ paid }) => !paid).length;
  const share = installments.length > 0 ? (left / installments.length) * 100 : 0;
  return (
    <Column gap={12} {...accessibleGroup}>
      {products.map(({ name }, position) => (
        <LeftoverRow key={position} title={name} share={share}>
          <Typography variant="bodySmall2">{t(`Usage.${getForm(left)}`, { remaining: left })}</Typography>
        </LeftoverRow>
      ))}
    </Column>
  );
}
