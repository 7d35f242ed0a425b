import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScrollContainer, Typography } from '@/ui-kit';

/** While a change of the plan is under way there is nothing to choose. `children` say for which number. */
export function PendingTariffPlan({ children }: { children: ReactNode }) {
  const { t } = useTranslation('TariffPlanView');
  return (
    <ScrollContainer>
      {children}
      <AccessibilityTitle marginBottom={16}>{t('Processing.Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Processing.Description')}</Typography>
    </ScrollContainer>
  );
}
