import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { digitsOf } from '@/core/format';

import { enterAnew, enterCode } from './enterCode';

const FOCUS_DELAY = 300;

interface CodeEntryOptions {
  inputs: number;
  disabled?: boolean;
  invalid: boolean;
  onSubmit: (code: string) => void;
}

const fit = (slots: string[], inputs: number) => Array.from({ length: inputs }, (_, i) => slots[i] ?? '');

/** The digits of a code, one for each box, and the way of the focus through the boxes. */
export function useCodeEntry({ inputs, disabled, invalid, onSubmit }: CodeEntryOptions) {
  const fields = useRef<(TextInput | null)[]>([]);
  const start = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [entry, setEntry] = useState(() => ({ inputs, slots: fit([], inputs) }));
  if (!Object.is(entry.inputs, inputs)) setEntry({ inputs, slots: fit(entry.slots, inputs) });
  const { slots } = entry;
  /** Until the next change. */
  const wasSent = useRef(false);

  const focus = (index: number) => fields.current[index]?.focus();
  const submit = (code = slots) => {
    if (code.length === 0 || !code.every(Boolean)) return;
    wasSent.current = true;
    onSubmit(code.join(''));
  };

  useEffect(() => {
    // A code from a text message is refused without ever having stood in the boxes.
    if (invalid) wasSent.current = true;
  }, [invalid]);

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
    /** For the submit key: out of habit it is pressed after a refusal, too, and each try counts. */
    submit: () => {
      if (!(invalid && wasSent.current)) submit();
    },
    register: (index: number) => (field: TextInput | null) => {
      fields.current[index] = field;
    },
    change: (index: number, text: string) => {
      // A code that came at once may be refused by now, and the focus would take the message away.
      clearTimeout(start.current);
      const digits = digitsOf(text);
      // The number pad of a phone has other keys, too.
      if (text && (!digits || digits === slots[index])) return;
      const next = (wasSent.current ? enterAnew : enterCode)(slots, index, digits);
      wasSent.current = false;
      setEntry({ inputs, slots: next.slots });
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
