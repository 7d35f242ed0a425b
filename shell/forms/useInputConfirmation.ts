import { useState } from 'react';

export type InputConfirmationError = 'regexp_incorrect' | 'confirmation_different';

/** Answers true or nothing for a good value, false for a wrong one, or a text that says what is wrong. */
type ValueCheck = (value: string) => boolean | string | null | undefined;

interface Values {
  baseInputValue: string;
  confirmationInputValue: string;
  baseInputError?: 'regexp_incorrect';
  baseInputErrorMessage?: string;
  confirmationInputError?: InputConfirmationError;
  confirmationRequired: boolean;
  disableEdit: boolean;
}

export interface InputConfirmationState extends Values {
  /** Fills the field for the customer, who can then not edit it. Without a value it is empty again, and theirs. */
  fillIn: (value?: string) => void;
  setConfirmationInputValue: (value: string) => void;
  onBaseInputChange: (value: string) => void;
  onBaseInputFocus: () => void;
  onBaseInputBlur: () => void;
  onConfirmationInputBlur: () => void;
  clearConfirmationError: () => void;
  /** The last check before a form is sent. It does not look at the pattern. */
  validateConfirmationInput: () => boolean;
}

const start = (initialValue = ''): Values => ({
  baseInputValue: initialValue,
  confirmationInputValue: '',
  confirmationRequired: false,
  disableEdit: false,
});

const differs = ({ baseInputValue, confirmationInputValue }: Values) =>
  baseInputValue.trim() !== confirmationInputValue.trim();

/** A value that is typed twice, unless it is the one that the operator knows already. */
export function useInputConfirmation(
  pattern?: RegExp,
  initialValue?: string,
  validator?: ValueCheck,
): InputConfirmationState {
  const [values, setValues] = useState(() => start(initialValue));
  const [known, setKnown] = useState(initialValue);
  if (known !== initialValue) {
    setKnown(initialValue);
    setValues({ ...values, baseInputValue: initialValue ?? '' });
  }

  const checkBase = (before: Values): Values => {
    const value = before.baseInputValue.trim();
    const answer = validator ? validator(value) : !pattern || pattern.test(value);
    const isWrong = answer === false || typeof answer === 'string';
    return {
      ...before,
      confirmationInputError: undefined,
      confirmationRequired: value !== initialValue && value !== before.confirmationInputValue,
      baseInputError: isWrong ? 'regexp_incorrect' : undefined,
      baseInputErrorMessage: typeof answer === 'string' ? answer : undefined,
    };
  };

  const set = (change: Partial<Values>) => setValues((before) => ({ ...before, ...change }));

  return {
    ...values,
    fillIn: (value) =>
      setValues(
        value ? checkBase({ ...start(value), confirmationInputValue: value, disableEdit: true }) : start(),
      ),
    setConfirmationInputValue: (confirmationInputValue) => set({ confirmationInputValue }),
    onBaseInputChange: (baseInputValue) =>
      set({ baseInputValue, ...(baseInputValue !== initialValue && { confirmationRequired: true }) }),
    onBaseInputFocus: () =>
      set({
        baseInputError: undefined,
        baseInputErrorMessage: undefined,
        ...(!initialValue && { confirmationRequired: true }),
      }),
    onBaseInputBlur: () => setValues(checkBase),
    onConfirmationInputBlur: () =>
      setValues((before) => {
        if (!before.confirmationRequired) return before;
        if (!before.confirmationInputValue) return { ...before, confirmationInputError: 'regexp_incorrect' };
        return differs(before) ? { ...before, confirmationInputError: 'confirmation_different' } : before;
      }),
    clearConfirmationError: () => set({ confirmationInputError: undefined }),
    validateConfirmationInput: () => {
      if (!values.baseInputValue) return false;
      return !values.confirmationRequired || (values.confirmationInputValue !== '' && !differs(values));
    },
  };
}
