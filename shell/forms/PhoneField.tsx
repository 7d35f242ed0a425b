import { cleanTypedMsisdn, SSO_KEYBOARD_TYPE } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, CountryPrefixSelector, Input, Row, Typography, withText, type InputProps } from '@/ui-kit';

/** The least that shows all nine digits. */
const DIGITS_WIDTH = 80;

interface PhoneFieldProps extends Pick<
  InputProps,
  | 'accessibilityLabel'
  | 'autoComplete'
  | 'defaultValue'
  | 'disabled'
  | 'fieldProps'
  | 'inputStyleProps'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'onSubmit'
  | 'placeholder'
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
      <Row gap={10} alignItems="flex-start" flexWrap="wrap">
        <CountryPrefixSelector variant="pl" disabled={field.disabled} />
        <Input
          flex={undefined}
          flexGrow={1}
          flexShrink={1}
          // Beside large letters there is no room for the country code: it stands above them.
          flexBasis={withText(DIGITS_WIDTH)}
          accessibilityLabel={`${label}, ${t('Required')}`}
          keyboardType={SSO_KEYBOARD_TYPE}
          clean={cleanTypedMsisdn}
          invalid={Boolean(error)}
          invalidMessage={error}
          {...field}
        />
      </Row>
    </Box>
  );
}
