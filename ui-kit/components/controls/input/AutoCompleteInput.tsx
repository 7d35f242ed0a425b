/*
 * A text field with a list of suggestions below it. Typing and choosing both pass through
 * `change`, which stores the text, opens or closes the list and tells the caller. The caller
 * filters and hands back new suggestions, while `useSuggestions` decides which of them show.
 */
import { memo, useState } from 'react';

import { getFontScale } from '@/platform/accessibility';

import { useReTheme } from '../../../theme';
import { Column, type BoxProps } from '../../foundation';
import { Input } from './Input';
import type { InputProps } from './InputProps';
import { SuggestionList, type Suggestion } from './SuggestionList';
import { useSuggestions } from './useSuggestions';

/**
 * Taken from InputProps instead of BoxProps, so the field's types hold where both know a name.
 */
type FieldProps =
  'defaultValue' | 'invalid' | 'invalidMessage' | 'onBlur' | 'onFocus' | 'disabled' | 'maxLength';

export interface AutoCompleteInputProps
  extends Omit<BoxProps, FieldProps | 'children'>, Pick<InputProps, FieldProps> {
  label: string;
  onChangeText?: (text: string) => void;
  /** Shown as they come: whoever gives them has filtered them. */
  suggestionsList?: readonly Suggestion[] | null;
}

export const AutoCompleteInput = memo(function AutoCompleteInput({
  defaultValue,
  invalid,
  invalidMessage,
  label,
  onBlur,
  onFocus,
  onChangeText,
  disabled,
  suggestionsList,
  maxLength,
  ...box
}: AutoCompleteInputProps) {
  const { background } = useReTheme().components.AutoCompleteInput;
  const [field, setField] = useState({ given: defaultValue, text: defaultValue });
  // A new `defaultValue` replaces the typed text during the drawing, without an effect. If it
  // becomes undefined, the text stays. Remembering `given` ends the redraw after one round.
  if (field.given !== defaultValue) setField({ given: defaultValue, text: defaultValue ?? field.text });

  // `list` is declared further down, so this may run only from events, never while
  // `useSuggestions` is still being called.
  const change = (next: string, opens: boolean) => {
    setField({ given: defaultValue, text: next });
    list.toggle(opens);
    onChangeText?.(next);
  };
  const choose = (title: string) => change(title, false);
  const list = useSuggestions(suggestionsList, choose);

  // The height grows with the font scale up to 1.4: with a message and a scale of 2 it is 106 ×
  // 1.4 = 148.4.
  return (
    <Column
      backgroundColor={background}
      minHeight={(invalidMessage ? 106 : 96) * Math.min(getFontScale(), 1.4)}
      {...box}
    >
      <Input
        flex={undefined}
        defaultValue={field.text}
        invalid={invalid}
        invalidMessage={invalidMessage}
        label={label}
        disabled={disabled}
        maxLength={maxLength}
        fieldProps={list.fieldProps}
        onChangeText={(next) => change(next, true)}
        onEndEditing={() => undefined}
        onSubmit={() => list.toggle(false)}
        onFocus={onFocus}
        onBlur={() => {
          list.leave();
          onBlur?.();
        }}
      />
      {list.suggestions.length > 0 ? (
        <SuggestionList
          nativeID={list.listId}
          suggestions={list.suggestions}
          active={list.active}
          onChoose={choose}
          onTouch={list.touch}
        />
      ) : null}
    </Column>
  );
});
