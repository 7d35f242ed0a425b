import { Children, type ReactNode } from 'react';

import { Box, Center, Column, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';
import { useWhileHere } from '../navigation/useWhileHere';

interface ResultScreenProps {
  icon: ReactNode;
  title: ReactNode;
  /** What follows from the result. Plain texts are drawn in the middle. */
  children?: ReactNode;
  button: ReactNode;
  onPress: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  /** Title and text are heard in one piece: only without links in the text. */
  isOneText?: boolean;
  /** The way out, where there is another than the way on. */
  close?: { button: string; onPress: () => void };
}

/** How something ended, and the way on. */
export function ResultScreen({
  icon,
  title,
  children,
  button,
  close,
  isOneText = false,
  onPress,
  ...state
}: ResultScreenProps) {
  const whileHere = useWhileHere();
  return (
    <ScrollContainer>
      <Center marginTop={48} marginBottom={48}>
        {icon}
      </Center>
      <Box accessible={isOneText}>
        <AccessibilityTitle textAlign="center">{title}</AccessibilityTitle>
        <Column gap={16} marginTop={24}>
          {Children.map(children, (child) =>
            typeof child === 'string' ? (
              <Typography variant="bodyMedium1" textAlign="center">
                {child}
              </Typography>
            ) : (
              child
            ),
          )}
        </Column>
      </Box>
      <Box flex={1} />
      <PrimaryButton marginTop={24} {...state} onPress={whileHere(onPress)}>
        {button}
      </PrimaryButton>
      {close && (
        <SecondaryButton marginTop={16} onPress={whileHere(close.onPress)}>
          {close.button}
        </SecondaryButton>
      )}
    </ScrollContainer>
  );
}
