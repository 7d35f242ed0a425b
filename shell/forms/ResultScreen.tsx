import type { ReactNode } from 'react';

import { Box, Center, Column, PrimaryButton, ScrollContainer } from '@/ui-kit';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';

interface ResultScreenProps {
  icon: ReactNode;
  title: string;
  /** What follows from the result. */
  children?: ReactNode;
  button: string;
  onPress: () => void;
  isLoading?: boolean;
  disabled?: boolean;
}

/** How something ended, and the one way on. */
export const ResultScreen = ({ icon, title, children, button, ...action }: ResultScreenProps) => (
  <ScrollContainer>
    <Center marginTop={48} marginBottom={48}>
      {icon}
    </Center>
    <AccessibilityTitle textAlign="center">{title}</AccessibilityTitle>
    <Column gap={16} marginTop={24}>
      {children}
    </Column>
    <Box flex={1} />
    <PrimaryButton marginTop={24} {...action}>
      {button}
    </PrimaryButton>
  </ScrollContainer>
);
