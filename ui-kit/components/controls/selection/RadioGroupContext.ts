import { createContext, useContext } from 'react';

export type RadioValue = string | number;

interface RadioGroupState {
  value?: RadioValue;
  framed?: boolean;
  onPress?: (value: RadioValue) => void;
}

/** What a group tells its options; none outside a group. */
export const RadioGroupContext = createContext<RadioGroupState | null>(null);
export const useRadioGroup = () => useContext(RadioGroupContext);
