import { ContactForm } from './ContactForm';
import { useTrustedDeviceAuthorization } from './useTrustedDeviceAuthorization';

/** Asks where codes are to go from now on. */
export function TrustedDeviceAuthorizationView() {
  const { onChangeContactType, ...form } = useTrustedDeviceAuthorization();
  return (
    <ContactForm
      {...form}
      isFirst
      onChangeContactType={form.contact.emailAllowed ? onChangeContactType : undefined}
    />
  );
}
