import { ContactForm } from './ContactForm';
import { useTrustedDeviceTwoStepVerification } from './useTrustedDeviceTwoStepVerification';

/** Asks for the number that is to receive codes in place of the present one. */
export function TrustedDeviceTwoStepVerificationView() {
  return <ContactForm {...useTrustedDeviceTwoStepVerification()} />;
}
