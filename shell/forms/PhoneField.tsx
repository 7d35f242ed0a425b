import { cleanTypedMsisdn, PHONE_LENGTH, SSO_KEYBOARD_TYPE } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, CountryPrefixSelector, Input, Row, Typography, type InputProps } from '@/ui-kit';

interface PhoneFieldProps extends Pick<
  InputProps,
  | 'autoComplete'
  | 'defaultValue'
  | 'onBlur'
  | 'onChangeText'
  | 'onSubmit'
  | 'returnKeyType'
  | 'submitBehavior'
> {
  label: string;
  error?: string;
}

/** The nine digits of a phone number: the country code stands before the field. */
export function PhoneField({ label, error, ...field }: PhoneFieldProps) {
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
          keyboardType={SSO_KEYBOARD_TYPE}
          maxLength={PHONE_LENGTH}
          clean={cleanTypedMsisdn}
          invalid={Boolean(error)}
          invalidMessage={error}
          {...field}
        />
      </Row>
    </Box>
  );
}
