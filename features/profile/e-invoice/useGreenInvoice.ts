/*
 * Holds the draft of one account's invoice settings, decides whether it differs from what the
 * operator has, and submits it. Type, process and isChanged are derived from the draft on each
 * render, so they cannot drift from the inputs. The outcome goes to the flow as
 * GreenInvoiceResultView, except for the failures that an alert explains, after which no event is
 * sent.
 */
import { useState } from 'react';

import { isOutcomeUnknown, readApiError } from '@/core/api';
import { useAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { CommonRegexps, useInputConfirmation, useSubmission } from '@/shell/forms';

import { useChangeInvoiceType, useInvoiceTypeQuery, type BillType, type InvoiceSettings } from './api';
import { useZG1Alert } from '../personal-data/useZG1Alert';
import { useGreenInvoiceActor } from './useGreenInvoiceActor';

/**
 * The settings must be loaded before the hook first runs: they are both the start of the draft and
 * the baseline it is compared with.
 */
interface InvoiceFormOptions {
  msisdn: string;
  billAccountCode: string;
  settings: InvoiceSettings;
  /** The address that the operator has already. */
  knownEmail: string;
}

/**
 * Stands in on both sides of the comparison, so settings without a bill type do not count as
 * changed on opening.
 */
const defaultBill: BillType = 'summary';

/** What the customer changes about an account's invoices, and its way to the operator. */
export function useGreenInvoice({ msisdn, billAccountCode, settings, knownEmail }: InvoiceFormOptions) {
  const [, send] = useGreenInvoiceActor();
  const { showZG1Alert } = useZG1Alert();
  const { showDefaultAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();
  // useState reads its argument on the first render only, so settings that arrive later move the
  // baseline but leave the draft alone.
  const [isElectronic, setElectronic] = useState(settings.type === 'e-invoice');
  const [billType, setBillType] = useState(settings.billType ?? defaultBill);
  const emailConfiguration = useInputConfirmation(CommonRegexps.EMAIL_REGEXP, knownEmail);

  const email = emailConfiguration.baseInputValue.trim();
  const type = isElectronic ? 'e-invoice' : 'paper';
  // From paper to e-invoice is ACTIVATION, from e-invoice to paper DEACTIVATION; the same type
  // with another address or bill type is MODIFIED.
  const process = type === settings.type ? 'MODIFIED' : isElectronic ? 'ACTIVATION' : 'DEACTIVATION';
  // The address is compared with the one in the settings, not with knownEmail, so a known address
  // that the settings lack counts as a change.
  const isChanged =
    process !== 'MODIFIED' ||
    billType !== (settings.billType ?? defaultBill) ||
    email !== (settings.email ?? '');
  const isEmailValid =
    CommonRegexps.EMAIL_REGEXP.test(email) && emailConfiguration.validateConfirmationInput();

  const end = (isSuccess: boolean) => send({ type: 'GreenInvoiceResultView', process, isSuccess });
  const { refetch } = useInvoiceTypeQuery(billAccountCode);
  const { submit, isSubmitting } = useSubmission(useChangeInvoiceType(msisdn, billAccountCode), {
    ifUnknown: {
      // Looks up what became of a change whose answer is unknown. A pending status counts as found
      // even if the fields still differ; otherwise type, bill type and address must all match. No
      // match gives undefined, not false.
      find: async (sent) => {
        const held = (await refetch()).data;
        const isHeld =
          held?.type === sent.type && held.billType === sent.billType && held.email === sent.email;
        return held?.status === 'pending' || isHeld || undefined;
      },
    },
    onDone: () => end(true),
    // The order matters: an unknown outcome is sorted out first, so that it does not end on the
    // failure screen. That screen is left for errors that none of the alerts covers.
    onFailed: (error) => {
      const { errors, code, status } = readApiError(error);
      if (isOutcomeUnknown(error)) showDefaultAlert();
      else if (errors.length === 1 && code === 'unstated_consent') showZG1Alert();
      else if (restriction.shouldShowOwnershipRestrictionAlert(status, msisdn))
        restriction.showOwnershipRestrictionAlert();
      else end(false);
    },
  });

  return {
    isElectronic,
    setElectronic,
    billType,
    setBillType,
    emailConfiguration,
    canSubmit: settings.status !== 'pending' && isChanged && isEmailValid,
    isSubmitting,
    // Does not look at canSubmit itself; the caller has to.
    submit: () => submit({ type, email, billType }),
  };
}
