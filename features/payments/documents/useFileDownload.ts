import { useChangeContext } from '@/core/accounts';
import { useGetPaymentReprintDocument } from '@/core/api';
import { SSOLoginSubtype } from '@/core/store';
import { openFile } from '@/platform/files';
import {
  useAlert,
  useAuthorizationDict,
  useBusinessAccessDeniedAlert,
  useOwnershipRestrictionAlert,
} from '@/shell/alerts';
import { useLogout } from '@/shell/session';

const OK = 200;
/** The sign-in of a business was not strong enough. */
const EXPECTATION_FAILED = 417;
const TOO_EARLY = 425;

/** Downloads a document and opens it, or says why it cannot be had. */
export function useFileDownload() {
  const { onLogout } = useLogout();
  const { selectedMsisdn = '', selectedBillAccountCode = '' } = useChangeContext();
  const { mutateAsync, isLoading } = useGetPaymentReprintDocument(() => onLogout());
  const { getLoginSubType } = useAuthorizationDict();
  const { showDefaultAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();

  const downloadAndOpenFile = async (file: { id: string; fullFilename: string }) => {
    try {
      const { status, uri } = await mutateAsync({
        subscription: selectedMsisdn,
        billAccountCode: selectedBillAccountCode,
        fileId: file.id,
        fullFilename: file.fullFilename,
      });
      console.info('Response: ', status);
      if (restriction.shouldShowOwnershipRestrictionAlert(status))
        restriction.showOwnershipRestrictionAlert();
      else if (status === EXPECTATION_FAILED && getLoginSubType() === SSOLoginSubtype.BUSINESS)
        showBusinessAccessDeniedAlert();
      else if (status === TOO_EARLY) restriction.showServiceNotReadyAlert();
      else if (status !== OK || !uri || !(await openFile(uri))) showDefaultAlert();
    } catch {
      console.info('A document could not be downloaded');
      showDefaultAlert();
    }
  };

  return { downloadAndOpenFile, isDownloading: isLoading };
}
