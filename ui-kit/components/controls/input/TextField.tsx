/*
 * Connects the platform's text input to the text state, the focus ring and the owner's callbacks.
 * Typed text is cleaned and fitted to its length if `clean` is given, then stored and reported.
 * Submitting and leaving both end the editing, which reports the trimmed text unless the owner
 * handles that end. The value is controlled from here, so what the platform shows follows
 * `useFieldText`.
 */
import { useState } from 'react';
import {
  Keyboard,
  TextInput,
  type BlurEvent,
  type TextInputEndEditingEvent,
  type TextInputProps,
} from 'react-native';

import { scaleText } from '@/platform/accessibility';

import { colorValues, useReTheme } from '../../../theme';
import { afterPress, useStableFunction } from '../../foundation';
import { getAutoComplete } from './autofill';
import { fieldStyle } from './fieldStyle';
import { InputFocusHoverRing } from './InputFocusHoverRing';
import type { FieldProps } from './InputProps';
import { useFieldText } from './useFieldText';
import { useFocusRing } from './useFocusRing';

/** How far the system may scale what is typed. */
const LARGEST = 1.5;

/** A browser knows no end of editing; there, leaving the field is one, and tells the text. */
const isEndOfEditing = (event?: BlurEvent): event is BlurEvent & TextInputEndEditingEvent =>
  event !== undefined && 'text' in event.nativeEvent;

/**
 * Without a handler of its own, submitting closes the keyboard.
 */
export const handleSubmitEditing =
  (onSubmit: FieldProps['onSubmit']): NonNullable<TextInputProps['onSubmitEditing']> =>
  (event) =>
    onSubmit ? onSubmit(event) : Keyboard.dismiss();

interface TextFieldProps extends FieldProps {
  disabled: boolean;
  isHidden: boolean;
  /** What a screen reader needs to know. */
  semantics: TextInputProps;
}

/** The field itself, with the ring around its row. */
export function TextField({
  defaultValue,
  onChangeText,
  onEndEditing,
  onSubmit,
  clean,
  maxLength,
  onFocus,
  onBlur,
  selection,
  textAlign,
  inputStyleProps,
  fieldProps,
  disabled,
  isHidden,
  semantics,
  ...field
}: TextFieldProps) {
  const { AppInput } = useReTheme().components;
  const ring = useFocusRing();
  const { text, changeText, reportTrimmed } = useFieldText({ defaultValue, onChangeText });
  // A given `selection` places the caret only until the first focus. Kept longer, it would hold
  // the caret in place while the customer types.
  const [isCaretFree, setCaretFree] = useState(false);
  const color = colorValues[disabled ? AppInput.disabled.color : AppInput.color];
  const endEditing = () => {
    if (!onEndEditing) reportTrimmed();
  };
  const leave = useStableFunction(() => onBlur?.());
  /** A full field takes nothing more: with its end cut off, a number would be another one. */
  const fit = (cleaned: string) =>
    text.length === maxLength && cleaned.length > maxLength ? text : cleaned.slice(0, maxLength);

  // The order of the spreads matters: `field` may replace the default keyboard, while `fieldProps`
  // comes last and would replace even the handlers set here. With `clean` the platform gets no
  // `maxLength`, as it would cut first: of '85 0505 12348' a limit of 11 would leave only nine
  // digits.
  return (
    <>
      {ring.isShown ? <InputFocusHoverRing /> : null}
      <TextInput
        keyboardType="default"
        {...field}
        {...semantics}
        blurOnSubmit={field.submitBehavior === 'submit' ? false : undefined} // the browser's word for it
        value={text}
        placeholderTextColor={colorValues[AppInput.color]}
        editable={!disabled}
        secureTextEntry={isHidden}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete={getAutoComplete(field)}
        selection={isCaretFree ? undefined : selection}
        maxFontSizeMultiplier={LARGEST}
        style={scaleText([fieldStyle, { color, textAlign }, inputStyleProps], LARGEST)}
        maxLength={clean ? undefined : maxLength}
        onChangeText={clean ? (typed) => changeText(fit(clean(typed))) : changeText}
        onSubmitEditing={(event) => {
          // Ends the editing first, so that the owner has heard the trimmed text before `onSubmit`
          // runs.
          endEditing();
          handleSubmitEditing(onSubmit)(event);
        }}
        onEndEditing={onEndEditing ?? endEditing}
        onFocus={() => {
          ring.focus();
          onFocus?.();
          setCaretFree(true);
        }}
        onBlur={(event) => {
          ring.blur();
          endEditing();
          // In a browser the blur event carries the text and stands in for the end of editing. On
          // a phone it does not, and the separate event calls `onEndEditing`, so the owner hears
          // it once.
          if (isEndOfEditing(event)) onEndEditing?.(event);
          afterPress(leave);
        }}
        {...ring.touch}
        {...fieldProps}
      />
    </>
  );
}
