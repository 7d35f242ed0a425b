/*
 * Shows a spinner while the profile is being made or, once the waiting is paused, the choice to
 * wait on or to leave. The state and both actions come from useGenerateESim, which is given the
 * route's params.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { LoadingSpinner, ScrollContainer } from '@/ui-kit';

import { useGenerateESim } from './useGenerateESim';

/** The operator is making the profile. When that takes long, the customer decides whether to go on waiting. */
export function GenerateESimView({ route }: ScreenProps<'GenerateESimView'>) {
  const { t } = useTranslation('GenerateESimView');
  const { isPaused, waitOn, leave } = useGenerateESim(route.params);
  // The texts are borrowed from the error screen by its namespace before the colon, so changing
  // them there changes them here.
  if (isPaused) {
    return (
      <ResultScreen
        icon={<OutcomeIcon isDone={false} />}
        title={t('ESimErrorView:SIM_EXCHANGE_PROBLEM.Title')}
        button={t('ESimErrorView:SIM_EXCHANGE_PROBLEM.Button')}
        onPress={waitOn}
        close={{ button: t('ESimErrorView:Close'), onPress: leave }}
      >
        {t('ESimErrorView:SIM_EXCHANGE_PROBLEM.Subtitle')}
      </ResultScreen>
    );
  }
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <LoadingSpinner />
    </ScrollContainer>
  );
}
