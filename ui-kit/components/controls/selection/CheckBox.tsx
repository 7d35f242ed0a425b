/*
 * Draws a check box with optional words, frame and error message. The tick is controlled: a press
 * on the box or its words reports the opposite of `checked`, and nothing changes until the owner
 * passes the new value. For screen readers the box carries the label, state and error. When
 * disabled it is withdrawn from them and the words beside it are read instead.
 */
import { memo, useId, type ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';

import { CheckboxTickIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Box, Center, Column, Pressable, Row } from '../../foundation';
import { CheckBoxWords } from './CheckBoxWords';
import { InvalidMessageCheckbox } from './InvalidMessageCheckbox';

export interface CheckBoxProps {
  checked?: boolean;
  /** The label as it is drawn. */
  children?: ReactNode;
  /**
   * Receives the value wanted, not the present one: a ticked box reports false.
   */
  onPress?: (checked: boolean) => void;
  disabled?: boolean;
  framed?: boolean;
  error?: boolean;
  /**
   * Has no effect unless `error` is set, too.
   */
  errorMessage?: string;
  /** The label as it is read. */
  accessibilityLabel: string;
  /** Says that the box must be checked. */
  require?: boolean;
  focusable?: boolean;
  /** Has the error message spoken. */
  accessible?: boolean;
}

const SIZE = 24;

export const CheckBox = memo(function CheckBox({
  checked = false,
  children,
  onPress,
  disabled = false,
  framed,
  error = false,
  errorMessage,
  accessibilityLabel,
  require,
  focusable,
  accessible,
}: CheckBoxProps) {
  const { t } = useTranslation('accessible');
  const tokens = useReTheme().components.AppCheckbox;
  // One value governs the drawn message, the hint and the description id, so the box does not
  // point to a message that is absent.
  const message = error ? errorMessage : undefined;
  const messageId = useId();
  // Being undefined does more than stop presses: `CheckBoxWords` takes it as the sign to open its
  // words to screen readers.
  const toggle = disabled ? undefined : () => onPress?.(!checked);
  // An error outranks the rest, even on a ticked or disabled box. A disabled box keeps the quiet
  // border although it is ticked.
  const frameColor = () => {
    if (error) return tokens.invalid.border;
    return checked && !disabled ? tokens.active.border : tokens.disabled.border;
  };

  return (
    <Column flexShrink={1}>
      <Row {...(framed && { borderWidth: 2, borderRadius: 4, padding: 10, borderColor: frameColor() })}>
        <Box importantForAccessibility={disabled ? 'no-hide-descendants' : 'auto'}>
          <Pressable
            onPress={toggle}
            disabled={disabled}
            focusable={focusable}
            accessibilityRole={disabled ? 'none' : 'checkbox'}
            accessibilityState={disabled ? { disabled } : { checked }}
            accessibilityLabel={
              disabled ? undefined : accessibilityLabel + (require ? ` ${t('Require')}` : '')
            }
            accessibilityHint={message}
            aria-describedby={message ? messageId : undefined}
          >
            <Center
              width={SIZE}
              height={SIZE}
              borderWidth={2}
              borderRadius={4}
              borderColor={disabled ? tokens.disabled.border : tokens.border}
            >
              {checked ? (
                <CheckboxTickIcon size={16} fill={disabled ? tokens.disabled.icon : tokens.icon} />
              ) : null}
            </Center>
          </Pressable>
        </Box>
        {children ? <CheckBoxWords onPress={toggle}>{children}</CheckBoxWords> : null}
      </Row>
      {message ? (
        <InvalidMessageCheckbox
          nativeID={messageId}
          isInvalid={error}
          errorMessage={message}
          consent={accessibilityLabel}
          accessible={accessible}
        />
      ) : null}
    </Column>
  );
});
