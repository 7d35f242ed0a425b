/*
 * Draws a titled radio group for values of a single type and reports a choice together with that
 * type. Names come from the phone book or the agreements, depending on the type.
 */
import { RadioGroup, Typography, type TypographyProps } from '@/ui-kit';

import { useContacts } from '../contacts/useContacts';
import { ContextOption } from './ContextOption';
import { useAgreementName } from './useAgreementName';
import type { ContextType } from './useSelectContext';

interface RadioSectionProps {
  title: string;
  values?: string[];
  selectedValue?: string;
  onSelect: (value: string, type: ContextType) => void;
  type: ContextType;
  /**
   * Changes the label only: the radio value, the name lookup and `onSelect` all use the raw value,
   * so `selectedValue` must be raw too.
   */
  format?: (value: string) => string;
  titleStyle?: TypographyProps;
}

/** A short list of numbers or agreements to choose one from. */
export function RadioSection({
  title,
  values = [],
  selectedValue,
  onSelect,
  type,
  format = (value) => value,
  titleStyle,
}: RadioSectionProps) {
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();
  const getName = type === 'msisdn' ? getContactName : getAgreementName;
  // Must stay below the hooks, which React needs in the same order at each render, even when the
  // list turns empty.
  if (values.length === 0) return null;
  return (
    <>
      <Typography variant="bodyMedium1" {...titleStyle}>
        {title}
      </Typography>
      <RadioGroup
        framed
        accessibilityLabel={title}
        value={selectedValue}
        onPress={(value) => onSelect(value, type)}
      >
        {values.map((value) => (
          <ContextOption key={`${type}-${value}`} value={value} label={format(value)} name={getName(value)} />
        ))}
      </RadioGroup>
    </>
  );
}
