import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';

import type { BoxProps } from '../../foundation';

type FieldProps = Pick<
  TextInputProps,
  | 'autoComplete'
  | 'defaultValue'
  | 'keyboardType'
  | 'maxLength'
  | 'onChangeText'
  | 'onEndEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'selection'
  | 'submitBehavior'
  | 'textAlign'
  | 'textContentType'
>;

/** A field without a name does not compile. */
type FieldName =
  { label: string; accessibilityLabel?: string } | { label?: undefined; accessibilityLabel: string };

interface OwnProps extends FieldProps {
  ref?: Ref<TextInput>;
  onSubmit?: TextInputProps['onSubmitEditing'];
  onFocus?: () => void;
  onBlur?: () => void;
  invalid?: boolean;
  invalidMessage?: ReactNode;
  disabled?: boolean;
  /** Hides the text and offers to show it. */
  secret?: boolean;
  search?: boolean;
  inputLeftElement?: ReactNode;
  inputRightElement?: ReactNode;
  inputStyleProps?: StyleProp<TextStyle>;
  inputContainerProps?: BoxProps;
  accessibilityHint?: string;
  /** False keeps the invalid message from being spoken. */
  accessible?: boolean;
  /** For kit components that make more of the field than a field. */
  fieldProps?: TextInputProps;
}

export type InputProps = Omit<BoxProps, keyof OwnProps | keyof FieldName | 'children'> & OwnProps & FieldName;
