import { formatMaskedMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { TrustedDeviceContactType } from '@/core/store';
import { PhoneField } from '@/shell/forms';
import { colorValues, Input, useReTheme } from '@/ui-kit';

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
    <PhoneField
      label={label}
      accessibilityLabel={label}
      placeholder={formatMaskedMsisdn(contact.initialPhoneNumber)}
      defaultValue={isReadOnly ? contact.initialPhoneNumber : contact.phoneNumber}
      error={contact.phoneError}
      // A number that is partly hidden cannot be mended, only replaced.
      fieldProps={{ selectTextOnFocus: contact.phoneNumber.includes('*') }}
      onFocus={contact.resetAccountBlocked}
      onChangeText={contact.onPhoneNumberChange}
      onSubmit={onSubmit}
      {...(isReadOnly && readOnly)}
    />
  );
}
