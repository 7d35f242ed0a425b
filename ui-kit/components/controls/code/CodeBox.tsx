import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { scaleText } from '@/platform/accessibility';

import { noOutline } from '../noOutline';

/** How far the system may scale a digit. */
const LARGEST = 1.5;

interface CodeBoxProps extends TextInputProps {
  ref: Ref<TextInput>;
  boxes: number;
  isFirst: boolean;
  /** True when the key has moved the focus. */
  onKey: (key: string) => boolean;
}

/** One digit. The box takes a whole code, also one with blanks in it, since it may be pasted or filled in anywhere. */
export const CodeBox = ({ boxes, isFirst, onKey, style, ...props }: CodeBoxProps) => (
  <TextInput
    maxLength={boxes * 2}
    autoCorrect={false}
    autoCapitalize="none"
    autoComplete={isFirst ? 'one-time-code' : 'off'}
    textContentType={isFirst ? 'oneTimeCode' : 'none'}
    maxFontSizeMultiplier={LARGEST}
    blurOnSubmit={false}
    // Not `aria-disabled`: a browser would take the focus away while a code is being checked.
    accessibilityState={{ disabled: props.editable === false }}
    onKeyPress={(event) => {
      // The focus is in another box by now: the key must not delete there, too.
      if (onKey(event.nativeEvent.key)) event.preventDefault();
    }}
    style={scaleText([{ padding: 0, textAlign: 'center' }, noOutline, style], LARGEST)}
    {...props}
  />
);
