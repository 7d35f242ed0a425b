import { useState } from 'react';

interface FieldTextOptions {
  defaultValue?: string;
  onChangeText?: (text: string) => void;
}

/**
 * The text of a field that belongs to the customer until its owner gives another one. `told` is what the owner has
 * heard last, so that leaving a field unchanged is no change, and an echo of it is no new text.
 */
export function useFieldText({ defaultValue, onChangeText }: FieldTextOptions) {
  const [field, setField] = useState({
    given: defaultValue,
    shown: defaultValue ?? '',
    told: defaultValue ?? '',
  });

  if (defaultValue !== field.given) {
    const isNews = defaultValue !== undefined && defaultValue !== field.told;
    const text = isNews ? { shown: defaultValue, told: defaultValue } : {};
    setField({ ...field, ...text, given: defaultValue });
  }

  const changeText = (text: string) => {
    setField((before) => ({ ...before, shown: text, told: text }));
    onChangeText?.(text);
  };

  /** Reports the text without surrounding blanks; what is shown stays as typed. */
  const reportTrimmed = (text = field.shown) => {
    const trimmed = text.trim();
    if (trimmed === field.told) return;
    setField((before) => ({ ...before, told: trimmed }));
    onChangeText?.(trimmed);
  };

  return { text: field.shown, changeText, reportTrimmed };
}
