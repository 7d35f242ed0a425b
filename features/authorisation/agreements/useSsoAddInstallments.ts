/*
 * Sends the agreement form to the operator and, if more proof is wanted, goes on to the choice of
 * a contact for the code. The machine gets the form data first, then the request runs, and its
 * answer decides between contacts and an alert. Loading covers both requests, so the form stays
 * busy until the contacts are there.
 */
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor, type SsoInstallmentsFormData } from '@/shell/machines';

import { useSsoCommonErrors } from '../useSsoCommonErrors';
import { useSsoContactData } from '../useSsoContactData';
import { useSSOBillAccountVerifyMutation, useSSOInstallmentVerifyMutation } from './api';

/** Has the operator check an instalment agreement, by its first invoice or by the account that pays it. */
export function useSsoAddInstallments(data: SsoInstallmentsFormData) {
  const [, send] = useOnboardingActor();
  const { run: verifyAgreement } = useSSOInstallmentVerifyMutation();
  const { run: verifyAccount } = useSSOBillAccountVerifyMutation();
  const contacts = useSsoContactData();
  const { onError, showDefaultAlert } = useSsoCommonErrors();

  const { submit, isSubmitting } = useSubmission(
    {
      key: ['agreement-proof'],
      // An empty `installmentId` selects the account; if both are filled, the agreement wins.
      // `onDone` must test the same field, or the contacts would be asked for the wrong item.
      run: ({ installmentId, accountId, personalId }: SsoInstallmentsFormData) =>
        installmentId
          ? verifyAgreement({ personalId, installmentId })
          : verifyAccount({ personalId, accountId }),
    },
    {
      onDone: ({ status }, { installmentId, accountId, personalId }) => {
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
      send({ type: 'SetInstallmentsData', ssoInstallmentsFormData: data });
      submit(data);
    },
  };
}
