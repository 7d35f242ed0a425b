import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadingSpinner, ScrollContainer } from '@/ui-kit';

import { useGenerateESim } from './useGenerateESim';

/** The operator is making the profile. */
export function GenerateESimView() {
  const { t } = useTranslation('GenerateESimView');
  useGenerateESim();
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <LoadingSpinner />
    </ScrollContainer>
  );
}
