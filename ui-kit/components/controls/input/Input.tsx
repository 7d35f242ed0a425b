import { memo, useId, useState } from 'react';
import {
  Keyboard,
  TextInput,
  type BlurEvent,
  type TextInputEndEditingEvent,
  type TextInputProps,
} from 'react-native';

import { colorValues, useReTheme } from '../../../theme';
import { Box, Center, Row, Typography } from '../../foundation';
import { Glyph } from '../Glyph';
import { getAutoComplete } from './autofill';
import { fieldStyle } from './fieldStyle';
import { InputFocusHoverRing } from './InputFocusHoverRing';
import type { InputProps } from './InputProps';
import { getInputTheme } from './inputTheme';
import { InvalidMessage } from './InvalidMessage';
import { SecretToggle } from './SecretToggle';
import { useFieldText } from './useFieldText';
import { useFocusRing } from './useFocusRing';

/** A browser knows no end of editing; there, leaving the field is one, and tells the text. */
const isEndOfEditing = (event: BlurEvent): event is BlurEvent & TextInputEndEditingEvent =>
  'text' in event.nativeEvent;

export const handleSubmitEditing =
  (onSubmit: InputProps['onSubmit']): NonNullable<TextInputProps['onSubmitEditing']> =>
  (event) =>
    onSubmit ? onSubmit(event) : Keyboard.dismiss();

function InputField({
  ref,
  label,
  defaultValue,
  placeholder,
  onChangeText,
  onEndEditing,
  onSubmit,
  onFocus,
  onBlur,
  invalid,
  invalidMessage,
  disabled,
  secret = false,
  search,
  keyboardType = 'default',
  maxLength,
  returnKeyType,
  submitBehavior,
  textContentType,
  autoComplete,
  selection,
  textAlign,
  inputLeftElement,
  inputRightElement,
  inputStyleProps,
  inputContainerProps,
  accessibilityLabel,
  accessibilityHint,
  accessible = true,
  fieldProps,
  ...box
}: InputProps) {
  const { AppInput } = useReTheme().components;
  const { color, outline } = getInputTheme(AppInput, invalid, disabled);
  const textColor = disabled ? AppInput.disabled.color : AppInput.color;
  const messageId = useId();
  const ring = useFocusRing();
  const { text, changeText, reportTrimmed } = useFieldText({ defaultValue, onChangeText });
  const [secrecy, setSecrecy] = useState({ asked: secret, isHidden: secret });
  const [isCaretFree, setCaretFree] = useState(false);

  if (secrecy.asked !== secret) setSecrecy({ asked: secret, isHidden: secret });
  const hasMessage = Boolean(invalid && invalidMessage);

  return (
    // Without a least height, a browser shares out a column's height and squeezes a field with a long message.
    <Box flex={1} minHeight="auto" {...box}>
      {label ? (
        <Typography variant="bodyMedium1" marginBottom={2} accessible={false} importantForAccessibility="no">
          {label}
        </Typography>
      ) : null}
      <Row borderWidth={2} borderRadius={4} borderColor={outline} {...inputContainerProps}>
        {ring.isShown ? <InputFocusHoverRing /> : null}
        {search ? (
          <Center marginLeft={10}>
            <Glyph name="search" size={20} color={color} />
          </Center>
        ) : null}
        {inputLeftElement ? <Center>{inputLeftElement}</Center> : null}
        <TextInput
          ref={ref}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={colorValues[AppInput.color]}
          editable={!disabled}
          secureTextEntry={secrecy.isHidden}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType={keyboardType}
          maxLength={maxLength}
          returnKeyType={returnKeyType}
          submitBehavior={submitBehavior}
          textContentType={textContentType}
          autoComplete={getAutoComplete({ autoComplete, textContentType })}
          selection={isCaretFree ? undefined : selection}
          style={[fieldStyle, { color: colorValues[textColor], textAlign }, inputStyleProps]}
          accessibilityLabel={accessibilityLabel ?? label}
          accessibilityHint={
            hasMessage && typeof invalidMessage === 'string' ? invalidMessage : accessibilityHint
          }
          aria-disabled={Boolean(disabled)}
          aria-invalid={Boolean(invalid)}
          aria-describedby={hasMessage ? messageId : undefined}
          onChangeText={changeText}
          onSubmitEditing={(event) => {
            if (!onEndEditing) reportTrimmed();
            handleSubmitEditing(onSubmit)(event);
          }}
          onEndEditing={onEndEditing ?? (() => reportTrimmed())}
          onFocus={() => {
            ring.focus();
            onFocus?.();
            setCaretFree(true);
          }}
          onBlur={(event: BlurEvent) => {
            ring.blur();
            if (!onEndEditing) reportTrimmed();
            else if (isEndOfEditing(event)) onEndEditing(event);
            onBlur?.();
          }}
          {...ring.touch}
          {...fieldProps}
        />
        {secret || inputRightElement ? (
          <Center paddingRight={15}>
            {secret ? (
              <SecretToggle
                isHidden={secrecy.isHidden}
                color={textColor}
                onPress={() => setSecrecy({ asked: secret, isHidden: !secrecy.isHidden })}
              />
            ) : null}
            {inputRightElement}
          </Center>
        ) : null}
      </Row>
      {hasMessage ? (
        <InvalidMessage isInvalid={invalid} accessible={accessible} nativeID={messageId}>
          {invalidMessage}
        </InvalidMessage>
      ) : null}
    </Box>
  );
}

export const Input = memo(InputField);
