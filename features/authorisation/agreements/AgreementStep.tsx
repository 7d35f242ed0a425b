/*
 * Frames both steps of adding an agreement with a title, the step's own content and two buttons.
 * The step decides what going on means through onNext, while the search for the numbers is the
 * same for both and goes to the onboarding machine as 'InfoView'.
 */
import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useOnboardingActor } from '@/shell/machines';
import { Box, PrimaryButton, ScrollContainer, SecondaryButton } from '@/ui-kit';

interface AgreementStepProps {
  title: string;
  children: ReactNode;
  /**
   * Left out by the step that sends no request. While true, it also disables the second button, so
   * nobody leaves for the help in the middle of a request.
   */
  isLoading?: boolean;
  onNext: () => void;
}

/** What both steps of adding an agreement share: the way on, and where the numbers are to be found. */
export function AgreementStep({ title, children, isLoading, onNext }: AgreementStepProps) {
  const { t } = useTranslation('AddSSOInstallmentsView');
  const [, send] = useOnboardingActor();
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={32}>{title}</AccessibilityTitle>
      {children}
      <Box flex={1} minHeight={24} />
      <Box gap={16}>
        <PrimaryButton isLoading={isLoading} onPress={onNext}>
          {t('Next')}
        </PrimaryButton>
        <SecondaryButton disabled={isLoading} onPress={() => send('InfoView')}>
          {t('FindNo')}
        </SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}
