/*
 * Lays out label, row and message around a text field and links them for screen readers. The props
 * are split in two: one part goes to `TextField`, which holds the text, the other shapes the
 * surroundings. The state kept here is whether a secret is hidden; it goes down to `TextField` and
 * `SecretToggle`, and a press on the toggle changes it. `invalid` chooses colours and also decides
 * whether the message appears.
 */
import { memo, useId, useState } from 'react';

import { useReTheme } from '../../../theme';
import { Box, Center, Row, Typography } from '../../foundation';
import { Glyph } from '../Glyph';
import { FieldHint } from './FieldHint';
import { splitProps, type InputProps } from './InputProps';
import { getInputTheme } from './inputTheme';
import { InvalidMessage } from './InvalidMessage';
import { SecretToggle } from './SecretToggle';
import { TextField } from './TextField';

/** The app's one text field, with its label, signs and message. It shows what is typed; `defaultValue` sets it. */
export const Input = memo(function Input(props: InputProps) {
  const { field, around } = splitProps(props);
  const {
    label,
    accessibilityLabel,
    accessibilityHint,
    accessible = true,
    invalid = false,
    invalidMessage,
    disabled = false,
    secret = false,
    search,
    inputLeftElement,
    inputRightElement,
    inputContainerProps,
    ...box
  } = around;
  const { AppInput } = useReTheme().components;
  const { color, outline } = getInputTheme(AppInput, invalid, disabled);
  const messageId = useId();
  const hintId = useId();
  const [secrecy, setSecrecy] = useState({ asked: secret, isHidden: secret });
  // Setting state during render makes React render again before the children do, so a field
  // turning secret does not show its text for a moment. The comparison is needed to end the loop.
  if (secrecy.asked !== secret) setSecrecy({ asked: secret, isHidden: secret });

  // A message without `invalid` is not drawn. `InvalidMessage` is therefore mounted when the field
  // turns invalid, which is when it speaks.
  const hasMessage = invalid && Boolean(invalidMessage);
  // A message given as a string takes the place of the hint; an element can only be reached
  // through its id. With both message and hint there are two ids with a blank between them, with
  // neither the attribute is left out.
  const semantics = {
    accessibilityLabel: accessibilityLabel ?? label,
    accessibilityHint: hasMessage && typeof invalidMessage === 'string' ? invalidMessage : accessibilityHint,
    'aria-disabled': disabled,
    'aria-invalid': invalid,
    'aria-describedby':
      [hasMessage && messageId, accessibilityHint && hintId].filter(Boolean).join(' ') || undefined,
  };

  return (
    // Without a least height, a browser shares out a column's height and squeezes a field with a long message.
    <Box flex={1} minHeight="auto" {...box}>
      {label ? (
        <Typography variant="bodyMedium1" marginBottom={2} accessible={false} importantForAccessibility="no">
          {label}
        </Typography>
      ) : null}
      <Row borderWidth={2} borderRadius={4} borderColor={outline} {...inputContainerProps}>
        {search || inputLeftElement ? (
          <Center paddingLeft={search ? 10 : 0}>
            {search ? <Glyph name="search" size={20} color={color} /> : null}
            {inputLeftElement}
          </Center>
        ) : null}
        <TextField {...field} disabled={disabled} isHidden={secrecy.isHidden} semantics={semantics} />
        {secret || inputRightElement ? (
          <Center paddingRight={secret ? 13 : 15}>
            {secret ? (
              <SecretToggle
                isHidden={secrecy.isHidden}
                color={disabled ? AppInput.disabled.color : AppInput.color}
                onPress={() => setSecrecy({ asked: secret, isHidden: !secrecy.isHidden })}
              />
            ) : null}
            {inputRightElement}
          </Center>
        ) : null}
      </Row>
      {accessibilityHint ? <FieldHint nativeID={hintId}>{accessibilityHint}</FieldHint> : null}
      {hasMessage ? (
        <InvalidMessage isInvalid accessible={accessible} nativeID={messageId}>
          {invalidMessage}
        </InvalidMessage>
      ) : null}
    </Box>
  );
});
