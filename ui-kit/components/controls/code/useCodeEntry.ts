import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { digitsOf } from '@/core/format';

import { enterCode } from './enterCode';

const FOCUS_DELAY = 300;

interface CodeEntryOptions {
  inputs: number;
  disabled: boolean;
  invalid: boolean;
  onSubmit: (code: string) => void;
}

const fit = (slots: string[], inputs: number) => Array.from({ length: inputs }, (_, i) => slots[i] ?? '');

/** The digits of a code, one for each box, and the way of the focus through the boxes. */
export function useCodeEntry({ inputs, disabled, invalid, onSubmit }: CodeEntryOptions) {
  const fields = useRef<(TextInput | null)[]>([]);
  const start = useRef<ReturnType<typeof setTimeout>>(undefined);
  const given = { inputs, disabled, invalid };
  const [entry, setEntry] = useState(() => ({ ...given, slots: fit([], inputs), startsOver: false }));
  const { slots, startsOver } = entry;
  if (!Object.is(entry.inputs, inputs) || entry.disabled !== disabled || entry.invalid !== invalid) {
    // A code that was checked leaves its boxes: the next one would meet its digits.
    const wasChecked = (entry.disabled && !disabled) || (invalid && !entry.invalid);
    setEntry({ ...given, slots: fit(wasChecked ? [] : slots, inputs), startsOver: wasChecked || startsOver });
  }

  const focus = (index: number) => fields.current[index]?.focus();
  const submit = (code = slots) => {
    if (code.length > 0 && code.every(Boolean)) onSubmit(code.join(''));
  };

  useEffect(() => {
    if (disabled) return;
    start.current = setTimeout(() => {
      if (!fields.current.some((field) => field?.isFocused())) focus(0);
    }, FOCUS_DELAY);
    return () => clearTimeout(start.current);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the start takes the focus
  }, []);

  return {
    slots,
    submit: () => submit(),
    register: (index: number) => (field: TextInput | null) => {
      fields.current[index] = field;
    },
    change: (index: number, text: string) => {
      // A code that came at once may be refused by now, and the focus would take the message away.
      clearTimeout(start.current);
      const digits = digitsOf(text);
      // The number pad of a phone has other keys, too.
      if (text && (!digits || digits === slots[index])) return;
      // After a check the focus is still where the last code ended.
      const next = enterCode(slots, startsOver ? 0 : index, digits);
      setEntry({ ...entry, slots: next.slots, startsOver: false });
      if (next.focus !== undefined) focus(next.focus);
      if (next.submits) submit(next.slots);
    },
    /** True when the key has moved the focus. */
    pressKey: (index: number, key: string) => {
      const goesBack = key === 'Backspace' && index > 0 && !slots[index];
      if (goesBack) focus(index - 1);
      return goesBack;
    },
  };
}
