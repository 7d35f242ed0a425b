import { cleanTypedMsisdn, formatMaskedMsisdn, PHONE_LENGTH, SSO_KEYBOARD_TYPE } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { TrustedDeviceContactType } from '@/core/store';
import { colorValues, CountryPrefixSelector, Input, Row, Typography, useReTheme } from '@/ui-kit';

import type { useCommonTrustedDevice } from './useCommonTrustedDevice';

interface ContactFieldProps {
  contact: ReturnType<typeof useCommonTrustedDevice>;
  /** The contact on record cannot be changed here. */
  isReadOnly: boolean;
  onSubmit: () => void;
}

/** Where codes go: a number, which may be typed, or the address that the customer signs in with. */
export function ContactField({ contact, isReadOnly, onSubmit }: ContactFieldProps) {
  const { t } = useTranslation('TrustedDeviceAuthorizationView');
  const { color } = useReTheme().components.Typography;
  const label = t(`InputLabel.${contact.contactType}`);
  // Not to be changed, but to be read.
  const readOnly = { disabled: true, inputStyleProps: { color: colorValues[color] } };
  if (contact.contactType === TrustedDeviceContactType.MAIL)
    return <Input flex={0} label={label} defaultValue={contact.email} {...readOnly} />;

  return (
    <>
      <Typography variant="bodyMedium1" marginBottom={2} importantForAccessibility="no">
        {label}
      </Typography>
      <Row gap={10} alignItems="flex-start">
        <CountryPrefixSelector variant="pl" disabled={isReadOnly} />
        <Input
          accessibilityLabel={label}
          placeholder={formatMaskedMsisdn(contact.initialPhoneNumber)}
          defaultValue={isReadOnly ? contact.initialPhoneNumber : contact.phoneNumber}
          keyboardType={SSO_KEYBOARD_TYPE}
          maxLength={PHONE_LENGTH}
          clean={cleanTypedMsisdn}
          invalid={Boolean(contact.phoneError)}
          invalidMessage={contact.phoneError}
          // A number that is partly hidden cannot be mended, only replaced.
          fieldProps={{ selectTextOnFocus: contact.phoneNumber.includes('*') }}
          onFocus={contact.resetAccountBlocked}
          onChangeText={contact.onPhoneNumberChange}
          onSubmit={onSubmit}
          {...(isReadOnly && readOnly)}
        />
      </Row>
    </>
  );
}
