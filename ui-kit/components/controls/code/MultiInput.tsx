/*
 * Draws a code entry with one box for each character, an optional label and the message of a
 * refusal. The characters, the moves of the focus and the hand-over live in useCodeEntry; this
 * component passes the events of the boxes to it and keeps only the looks: the measured width, the
 * focused box and whether the refusal still shows. Typing or focusing hides a refusal even while
 * the prop stays true.
 */
import { useId, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { getFontScale } from '@/platform/accessibility';

import { useReTheme } from '../../../theme';
import { Box, Row, Typography, type BoxProps } from '../../foundation';
import { InvalidMessage } from '../input/InvalidMessage';
import { CodeBox } from './CodeBox';
import { multiInputStyles } from './multiInputStyles';
import { useCodeEntry } from './useCodeEntry';

/**
 * The gap is part of the sum for the box size; a row drawn with another one could wrap.
 */
const GAP = 12;
const LARGEST = 48;

export interface MultiInputProps extends Omit<BoxProps, 'children'> {
  /** Number of boxes: the length of the code. */
  inputs: number;
  /** Receives the whole code once every box holds a character. */
  onSubmit: (code: string) => void;
  /**
   * A refusal shows when this turns true. For a second one it must have been false in between.
   */
  invalid?: boolean;
  invalidMessage?: string;
  label?: string;
  disabled?: boolean;
  /**
   * Keeps the first box from taking the focus by itself.
   */
  isScreenReaderEnabled?: boolean;
  keyboardType?: TextInputProps['keyboardType'];
}

export function MultiInput({
  inputs,
  onSubmit,
  invalid = false,
  invalidMessage,
  label,
  disabled = false,
  isScreenReaderEnabled = false,
  keyboardType = 'numeric',
  ...box
}: MultiInputProps) {
  const { t } = useTranslation('accessible');
  const styles = multiInputStyles(useReTheme().components.MultiInput);
  const messageId = useId();
  const entry = useCodeEntry({ inputs, disabled, invalid, onSubmit });
  const [width, setWidth] = useState<number>();
  // A blur clears this only if it still names the box that lost the focus, so a focus event that
  // came first is not undone.
  const [focused, setFocused] = useState<number>();
  // Remembers which value of the prop was last seen, beside whether the message shows.
  const [refusal, setRefusal] = useState({ asked: invalid, isShown: invalid });
  // Setting state while rendering makes React render again at once, so no stale message is drawn.
  // The condition is false the second time, which ends the repetition.
  if (refusal.asked !== invalid) setRefusal({ asked: invalid, isShown: invalid });
  // Notes the present prop as seen, so the check above does not bring the message back.
  const hideRefusal = () => setRefusal({ asked: invalid, isShown: false });

  const boxes = entry.slots.length;
  // Rounded down: the last box would go to a line of its own for a fraction of a point.
  const room = width === undefined ? LARGEST : Math.floor((width - (boxes - 1) * GAP) / boxes);
  // Boxes grow with the system's letters up to 1.5 times, from 48 to 72, but never beyond their
  // share of the line. Until the first layout the share counts as 48.
  const size = Math.min(room, LARGEST * Math.min(getFontScale(), 1.5));
  const message = refusal.isShown ? invalidMessage : undefined;

  return (
    <Box
      accessibilityLabel={label}
      {...box}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {label ? (
        <Typography variant="bodyMedium1" marginBottom={2}>
          {label}
        </Typography>
      ) : null}
      <Row flexWrap="wrap" alignItems="center" gap={GAP}>
        {entry.slots.map((slot, index) => (
          <CodeBox
            key={index}
            ref={entry.register(index)}
            value={slot}
            boxes={boxes}
            isFirst={index === 0}
            keyboardType={keyboardType}
            editable={!disabled}
            autoFocus={index === 0 && !isScreenReaderEnabled && !disabled}
            accessibilityLabel={`${t('MultiInput.Label', { value: index + 1, maxDigits: boxes })} `}
            accessibilityHint={index === 0 ? message : undefined}
            aria-describedby={message ? messageId : undefined}
            aria-invalid={refusal.isShown}
            style={[
              styles.box,
              { width: size, height: size },
              refusal.isShown && styles.invalid,
              disabled && styles.disabled,
              focused === index && styles.focus,
            ]}
            onChangeText={(text) => {
              // The change goes to the entry and the refusal disappears, as the message was about
              // the code before it.
              entry.change(index, text);
              hideRefusal();
            }}
            onKey={(key) => entry.pressKey(index, key)}
            onFocus={() => {
              setFocused(index);
              hideRefusal();
            }}
            onBlur={() => setFocused((current) => (current === index ? undefined : current))}
            onSubmitEditing={entry.submit}
          />
        ))}
      </Row>
      {message ? (
        <InvalidMessage isInvalid nativeID={messageId}>
          {message}
        </InvalidMessage>
      ) : null}
    </Box>
  );
}
