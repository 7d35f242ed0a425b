import { useEffect, useEffectEvent } from 'react';

import { useScreenReader } from '@/platform/accessibility';
import { MultiInput, type BoxProps } from '@/ui-kit';

import { appOtpReader } from './appOtpReader';

interface CodeFieldProps extends Omit<BoxProps, 'children'> {
  label: string;
  length: number;
  onCode: (code: string) => void;
  /** Gets a code that has come in a text message, where that needs more than a typed one. */
  onReceived?: (code: string) => void;
  /** What was wrong with the last code. */
  problem?: string;
  disabled?: boolean;
}

/** The boxes of a one-time code. While they show, the code is also taken from a text message. */
export function CodeField({ length, onCode, onReceived = onCode, problem, ...props }: CodeFieldProps) {
  const { isScreenReaderEnabled } = useScreenReader();
  const receive = useEffectEvent(onReceived);
  useEffect(() => appOtpReader(length, (code) => receive(code))(), [length]);
  return (
    <MultiInput
      marginTop={48}
      marginBottom={24}
      inputs={length}
      onSubmit={onCode}
      invalid={Boolean(problem)}
      invalidMessage={problem}
      isScreenReaderEnabled={isScreenReaderEnabled}
      {...props}
    />
  );
}
