/*
 * Requests the reprint of one document under the selected bill and hands the uri it gets to the
 * file opener. The answer goes through a chain of checks in which the first match wins, so it
 * leads either to one alert or to an attempt to open the file. Callers get a function that starts
 * the download and a flag that is set while it runs.
 */
import { selectSelectedBill, SSOLoginSubtype, useAppSelector } from '@/core/store';
import { useAlert, useBusinessAccessDeniedAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAuthorizationDict } from '@/shell/session';
import { openFile } from '@/platform/files';

import { useGetPaymentReprintDocument } from './api';

const OK = 200;
/** The sign-in of a business was not strong enough. */
const EXPECTATION_FAILED = 417;
const TOO_EARLY = 425;

/** Downloads a document and opens it, or says why it cannot be had. */
export function useFileDownload({ id: fileId, fullFilename }: { id: string; fullFilename: string }) {
  const { msisdn = '', billAccountCode = '' } = useAppSelector(selectSelectedBill) ?? {};
  const { getLoginSubType } = useAuthorizationDict();
  const { showDefaultAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();

  const file = { subscription: msisdn, billAccountCode, fileId, fullFilename };

  const { submit, isSubmitting } = useSubmission(useGetPaymentReprintDocument(file), {
    whenAway: 'dropped',
    onDone: ({ status, uri }) => {
      console.info('Response: ', status);
      // The order of the checks matters. An ownership restriction is looked for before the single
      // statuses, and a 417 for a login that is not a business one falls through to the default
      // alert, because it is not 200 either.
      if (restriction.shouldShowOwnershipRestrictionAlert(status, msisdn))
        restriction.showOwnershipRestrictionAlert();
      else if (status === EXPECTATION_FAILED && getLoginSubType() === SSOLoginSubtype.BUSINESS)
        showBusinessAccessDeniedAlert();
      else if (status === TOO_EARLY) restriction.showServiceNotReadyAlert();
      else if (status !== OK || !uri) showDefaultAlert();
      else void openFile(uri).then((isOpen) => !isOpen && showDefaultAlert(), showDefaultAlert);
    },
    onFailed: () => {
      console.info('A document could not be downloaded');
      showDefaultAlert();
    },
  });

  return { open: () => submit(), isLoading: isSubmitting };
}
