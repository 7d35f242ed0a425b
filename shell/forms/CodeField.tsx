import { useEffect, useEffectEvent, useRef } from 'react';

import { useScreenReader } from '@/platform/accessibility';
import { MultiInput, type BoxProps } from '@/ui-kit';

import { appOtpReader } from './appOtpReader';

interface CodeFieldProps extends Omit<BoxProps, 'children'> {
  label: string;
  length: number;
  onCode: (code: string) => void;
  /** What was wrong with the last code. */
  problem?: string;
  disabled?: boolean;
}

/**
 * The boxes of a one-time code. While they show, the code is also taken from a text message. One that is quicker than
 * the operator's answer waits for it.
 */
export function CodeField({ length, onCode, problem, disabled = false, ...props }: CodeFieldProps) {
  const { isScreenReaderEnabled } = useScreenReader();
  const received = useRef('');
  const handOver = useEffectEvent(() => {
    const code = received.current;
    if (disabled || !code) return;
    received.current = '';
    onCode(code);
  });
  useEffect(() => handOver(), [disabled]);
  useEffect(
    () =>
      appOtpReader(length, (code) => {
        received.current = code;
        handOver();
      })(),
    [length],
  );
  return (
    <MultiInput
      marginTop={48}
      marginBottom={24}
      inputs={length}
      onSubmit={onCode}
      invalid={Boolean(problem)}
      invalidMessage={problem}
      disabled={disabled}
      isScreenReaderEnabled={isScreenReaderEnabled}
      {...props}
    />
  );
}
