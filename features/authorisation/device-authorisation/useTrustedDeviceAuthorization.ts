/*
 * Drives the screen for an account's first contact, in two requests. Next validates the form and
 * asks whether the contact is available; if it is, the addition is submitted without a code. That
 * addition either succeeds outright or is refused with otp_verification_needed, which leads on to
 * the entry of a code. The form state comes from useCommonTrustedDevice, and the onboarding
 * machine is told of each outcome that moves the flow.
 */
import { isOutcomeUnknown, readApiError } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { TrustedDeviceContactType } from '@/core/store';
import { announce } from '@/platform/accessibility';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

import { useAddContactMutation, useContactAvailabilityMutation } from './api';
import { isLockedOut, useCommonTrustedDevice } from './useCommonTrustedDevice';
import { useThisDevice } from './useThisDevice';

/**
 * Looks up the type to switch to: MSISDN gives MAIL, and MAIL gives MSISDN.
 */
const other = {
  [TrustedDeviceContactType.MSISDN]: TrustedDeviceContactType.MAIL,
  [TrustedDeviceContactType.MAIL]: TrustedDeviceContactType.MSISDN,
} as const;

/** The account has no contact yet: proving the first one also trusts this device. */
export function useTrustedDeviceAuthorization() {
  const { t } = useTranslation('ViewTitles');
  const [, send] = useOnboardingActor();
  const { showAlert } = useAlert();
  const device = useThisDevice();
  const contact = useCommonTrustedDevice();
  const { contactType, contactRequest, phoneNumber, email, keepContact } = contact;

  const onAdditionRefused = (error: unknown) => {
    // Comes first because an unknown outcome says nothing about the contact: the customer gets an
    // alert and can try again, and the machine gets no Error.
    if (isOutcomeUnknown(error)) return contact.onErrorAvailability(error);
    const { code } = readApiError(error);
    if (isLockedOut(code)) return showAlert('client_locked');
    // This refusal is the normal way on, since the addition went out without a code.
    if (code !== 'otp_verification_needed') return send('Error');
    // Saved before the event, because the step that takes the code builds its request from the
    // stored contact.
    keepContact({ email, msisdn: phoneNumber });
    send('OtpVerificationRequired');
  };

  const addition = useSubmission(useAddContactMutation(), {
    onDone: () => send('Success'),
    onFailed: onAdditionRefused,
  });
  const availability = useSubmission(useContactAvailabilityMutation(), {
    onDone: ({ available }, { msisdn, email: address }) => {
      if (!available) return showAlert('number_connected_with_another_account');
      send('SendOtp');
      // Uses the values that were checked for availability, not what the form may hold by now.
      addition.submit({ msisdn, email: address, device });
    },
    onFailed: contact.onErrorAvailability,
  });

  return {
    contact,
    isLoading: availability.isSubmitting || addition.isSubmitting,
    onNextPress: () => {
      const isValid = contact.validate();
      send('Next');
      if (isValid) availability.submit({ ...contactRequest, deviceId: device.id });
    },
    onChangeContactType: () => {
      // Saves what has been typed along with the new type, so that switching does not lose it.
      keepContact({ email, msisdn: phoneNumber }, other[contactType]);
      // contactType still has the old value in this call, so the new title is looked up through
      // the same table.
      announce(t(`TrustedDeviceAuthorizationView.${other[contactType]}`), { queue: true });
    },
  };
}
