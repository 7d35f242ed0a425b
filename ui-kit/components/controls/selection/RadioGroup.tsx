/*
 * Shares the chosen value, the frame setting and the press handler with the options below through
 * context, and draws the box around them. Options inside follow the group and not their own
 * `active`, `framed` or `onPress`.
 */
import { useMemo } from 'react';

import { useTranslation } from '@/core/i18n';
import { arrowKeys } from '@/platform/focus';

import { Box, type BoxProps } from '../../foundation';
import { RadioGroupContext, type RadioValue } from './RadioGroupContext';

export interface RadioGroupProps<Value extends RadioValue> extends BoxProps {
  value?: Value;
  onPress?: (value: Value) => void;
  /** Draws each option in its own frame. */
  framed?: boolean;
}

export function RadioGroup<Value extends RadioValue>({
  value,
  onPress,
  framed,
  accessibilityLabel,
  ...box
}: RadioGroupProps<Value>) {
  const { t } = useTranslation('accessible');
  // The object stays the same until one of its three parts changes. A new one on each render would
  // draw again whatever reads the context.
  const group = useMemo(
    () => ({ value, framed, onPress: onPress as ((value: RadioValue) => void) | undefined }),
    [value, framed, onPress],
  );
  return (
    <RadioGroupContext value={group}>
      <Box
        accessibilityRole="radiogroup"
        accessibilityLabel={accessibilityLabel ?? t('RadioGroup')}
        {...arrowKeys}
        {...box}
      />
    </RadioGroupContext>
  );
}
