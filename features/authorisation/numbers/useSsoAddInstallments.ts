/*
 * Verifies an instalment agreement and then looks up where a one-time code can be sent. `verify`
 * hands the form data to the flow and starts the request; the answer leads to `offerContacts`,
 * whose lookup ends in `Next` when there is a contact.
 */
import { useSSOBillAccountVerifyMutation, useSSOInstallmentVerifyMutation } from '@/core/api';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor, type SsoInstallmentsFormData } from '@/shell/machines';

import { useSsoCommonErrors } from './useSsoCommonErrors';
import { useSsoContactData } from './useSsoContactData';

/** Has the operator check an instalment agreement, by its first invoice or by the account that pays it. */
export function useSsoAddInstallments(data: SsoInstallmentsFormData) {
  const { installmentId, accountId, personalId } = data;
  const [, send] = useOnboardingActor();
  const { mutateAsync: verifyAgreement } = useSSOInstallmentVerifyMutation();
  const { mutateAsync: verifyAccount } = useSSOBillAccountVerifyMutation();
  const contacts = useSsoContactData();
  const { onError, showDefaultAlert } = useSsoCommonErrors();

  // A filled `installmentId` wins. With an empty one and the account 20001001, the account is
  // verified instead.
  const { submit, isSubmitting } = useSubmission(
    () =>
      installmentId
        ? verifyAgreement({ personalId, installmentId })
        : verifyAccount({ personalId, accountId }),
    {
      onDone: ({ status }) => {
        // An agreement always needs a code, so any other status, even one without an error, ends
        // in the default alert.
        if (status !== 'additional_verification') return showDefaultAlert();
        contacts.offerContacts(
          {
            item: installmentId
              ? { value: installmentId, type: 'installmentId' }
              : { value: accountId, type: 'accountId' },
            personalId,
          },
          { type: 'Next' },
        );
      },
      onFailed: onError,
    },
  );

  return {
    isLoading: isSubmitting || contacts.isLoading,
    verify: () => {
      // Sent ahead of the request, so the flow already holds the agreement and the PESEL when the
      // code steps need them.
      send({ type: 'SetInstallmentsData', ssoInstallmentsFormData: data });
      submit();
    },
  };
}
