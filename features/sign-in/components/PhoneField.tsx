/*
 * Draws the phone number entry of the business form: a label, the country prefix and the input in
 * one row. It keeps no state: each change and the submit go straight to the callbacks of the
 * parent.
 */
import { useTranslation } from '@/core/i18n';
import { PHONE_LENGTH, SSO_KEYBOARD_TYPE } from '@/core/format';
import { Box, CountryPrefixSelector, Input, Row, Typography } from '@/ui-kit';

interface PhoneFieldProps {
  label: string;
  /**
   * Only the starting text: the input is not controlled, so typed text lives in it and reaches the
   * parent through onChangeText.
   */
  defaultValue: string;
  /**
   * One value does two jobs: it marks the input as invalid and is the message shown.
   */
  error?: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
}

/** A business signs in with its phone number: the country code stands before the field. */
export function PhoneField({ label, defaultValue, error, onChangeText, onSubmit }: PhoneFieldProps) {
  const { t } = useTranslation('accessible');
  return (
    <Box>
      <Typography variant="bodyMedium1" marginBottom={2} importantForAccessibility="no">
        {label}
      </Typography>
      <Row gap={10} alignItems="flex-start">
        <CountryPrefixSelector variant="pl" />
        <Input
          accessibilityLabel={`${label}, ${t('Required')}`}
          defaultValue={defaultValue}
          keyboardType={SSO_KEYBOARD_TYPE}
          autoComplete="username"
          maxLength={PHONE_LENGTH}
          invalid={Boolean(error)}
          invalidMessage={error}
          onChangeText={onChangeText}
          onSubmit={onSubmit}
        />
      </Row>
    </Box>
  );
}
