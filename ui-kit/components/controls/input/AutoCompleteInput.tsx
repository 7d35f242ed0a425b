import { memo, useState } from 'react';
import { Dimensions, ScrollView } from 'react-native';

import { getFontScale } from '@/platform/accessibility';

import { useReTheme } from '../../../theme';
import { Box, Column, Pressable, Separator, Typography, type BoxProps } from '../../foundation';
import { Input } from './Input';
import type { InputProps } from './InputProps';

export interface Suggestion {
  id: string;
  title: string;
}

type FieldProps =
  'defaultValue' | 'invalid' | 'invalidMessage' | 'onBlur' | 'onFocus' | 'disabled' | 'maxLength';

export interface AutoCompleteInputProps
  extends Omit<BoxProps, FieldProps | 'children'>, Pick<InputProps, FieldProps> {
  label: string;
  onChangeText?: (text: string) => void;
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
  const { background, border } = useReTheme().components.AutoCompleteInput;
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState(defaultValue);
  const suggestions = (isOpen && suggestionsList) || [];

  const change = (next: string, opens: boolean) => {
    setText(next);
    setOpen(opens);
    onChangeText?.(next);
  };

  return (
    <Column backgroundColor={background} {...box}>
      <Input
        flex={undefined}
        minHeight={(invalidMessage ? 106 : 96) * Math.min(getFontScale(), 1.4)}
        defaultValue={text}
        invalid={invalid}
        invalidMessage={invalidMessage}
        label={label}
        disabled={disabled}
        maxLength={maxLength}
        onChangeText={(next) => change(next, true)}
        onEndEditing={() => undefined}
        onSubmit={() => setOpen(false)}
        onFocus={onFocus}
        onBlur={onBlur}
      />
      {suggestions.length > 0 ? (
        <Box backgroundColor={background} borderColor={border} borderWidth={2}>
          <ScrollView
            style={{ maxHeight: 0.3 * Dimensions.get('window').height }}
            keyboardShouldPersistTaps="handled"
            nestedScrollEnabled
          >
            {suggestions.map(({ id, title }, index) => (
              <Column key={id}>
                {index > 0 ? <Separator /> : null}
                <Pressable onPress={() => change(title, false)}>
                  <Typography variant="bodyMedium1" margin={16}>
                    {title}
                  </Typography>
                </Pressable>
              </Column>
            ))}
          </ScrollView>
        </Box>
      ) : null}
    </Column>
  );
});
