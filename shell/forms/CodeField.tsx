import { useEffect, useEffectEvent, useRef } from 'react';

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
  /** While a code is being checked. */
  disabled?: boolean;
}

/**
 * The boxes of a one-time code. While they show, codes are also taken from text messages, one by one: a late message often
 * comes together with the next, and only the last code counts.
 */
export function CodeField({
  length,
  onCode,
  onReceived = onCode,
  problem,
  disabled = false,
  ...props
}: CodeFieldProps) {
  const { isScreenReaderEnabled } = useScreenReader();
  const received = useRef<string[]>([]);
  const takeNext = useEffectEvent(() => {
    const code = disabled ? undefined : received.current.shift();
    if (code) onReceived(code);
  });
  useEffect(() => {
    const keep = (code: string) => {
      received.current.push(code);
      takeNext();
    };
    return appOtpReader(length, keep)();
  }, [length]);
  useEffect(() => takeNext(), [disabled]);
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
