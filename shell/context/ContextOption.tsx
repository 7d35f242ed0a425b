import { memo } from 'react';

import { RadioButton, Typography } from '@/ui-kit';

interface ContextOptionProps {
  /** What the group of options knows it by. */
  value: string;
  label: string;
  /** The customer's own name for it. */
  name?: string;
}

/** A number or an agreement to choose, under the name that the customer knows it by. */
export const ContextOption = memo(function ContextOption({ value, label, name }: ContextOptionProps) {
  return (
    <RadioButton value={value}>
      <Typography variant="bodyMedium2">{name || label}</Typography>
      {name ? <Typography variant="bodySmall1">{label}</Typography> : null}
    </RadioButton>
  );
});
