import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';

import type { BoxProps } from '../../foundation';

const platformProps = [
  'autoComplete',
  'defaultValue',
  'keyboardType',
  'maxLength',
  'onChangeText',
  'onEndEditing',
  'placeholder',
  'returnKeyType',
  'selection',
  'submitBehavior',
  'textAlign',
  'textContentType',
] as const;

/** What the text field itself takes; the rest belongs to what is drawn around it. */
interface OwnFieldProps {
  ref?: Ref<TextInput>;
  onSubmit?: TextInputProps['onSubmitEditing'];
  /** Takes out of what is typed or pasted what does not count, before its length does. */
  clean?: (text: string) => string;
  onFocus?: () => void;
  onBlur?: () => void;
  inputStyleProps?: StyleProp<TextStyle>;
  /** For kit components that make more of the field than a field. */
  fieldProps?: TextInputProps;
}
const ownProps = ['ref', 'onSubmit', 'clean', 'onFocus', 'onBlur', 'inputStyleProps', 'fieldProps'] as const;

export type FieldProps = Pick<TextInputProps, (typeof platformProps)[number]> & OwnFieldProps;

interface OwnInputProps {
  invalid?: boolean;
  invalidMessage?: ReactNode;
  disabled?: boolean;
  /** Hides the text and offers to show it. */
  secret?: boolean;
  search?: boolean;
  inputLeftElement?: ReactNode;
  inputRightElement?: ReactNode;
  inputContainerProps?: BoxProps;
  accessibilityHint?: string;
  /** False keeps the invalid message from being spoken. */
  accessible?: boolean;
}

/** A field without a name does not compile. */
type InputName =
  { label: string; accessibilityLabel?: string } | { label?: undefined; accessibilityLabel: string };

type SurroundingProps = Omit<
  BoxProps,
  keyof FieldProps | keyof OwnInputProps | 'accessibilityLabel' | 'children'
>;
export type InputProps = SurroundingProps & OwnInputProps & InputName & FieldProps;

const fieldProps = new Set<string>([...platformProps, ...ownProps]);

export function splitProps(props: InputProps) {
  const entries = Object.entries(props);
  return {
    field: Object.fromEntries(entries.filter(([name]) => fieldProps.has(name))) as FieldProps,
    around: Object.fromEntries(entries.filter(([name]) => !fieldProps.has(name))) as SurroundingProps &
      OwnInputProps &
      InputName,
  };
}
