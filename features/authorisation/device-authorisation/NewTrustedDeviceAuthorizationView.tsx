import { ContactForm } from './ContactForm';
import { useNewDeviceAuthorization } from './useNewDeviceAuthorization';

/** Shows where the code for this device will go. */
export function NewTrustedDeviceAuthorizationView() {
  return <ContactForm {...useNewDeviceAuthorization()} isReadOnly />;
}
