import { useOtpContactQuery } from '@/core/api';
import {
  selectIsDeviceAuthorizationNeeded,
  selectTrustedDeviceInfo,
  store,
  TrustedDeviceAuthType,
} from '@/core/store';
import { useTrustedDevice } from '@/shell/session';

import { isMaskOf } from './contacts';
import { type Proof } from './useCodeRequests';
import { useThisDevice } from './useThisDevice';

/** Whether a proof was taken whose answer was lost. Nothing where the operator's data do not show it. */
export function useProofCheck() {
  const { id } = useThisDevice();
  const { refetch: checkDevice } = useTrustedDevice();
  const { refetch: askForContact } = useOtpContactQuery(id, false);

  return async ({ of, contact: { msisdn } }: Proof) => {
    if (of !== TrustedDeviceAuthType.TWO_STEP_VERIFICATION) {
      // Of its two answers the first says whether the device is trusted.
      await checkDevice().catch(() => undefined);
      return !selectIsDeviceAuthorizationNeeded(store.getState()) || undefined;
    }
    // What is hidden of a number may be all that tells the new one from the old.
    const { contactData } = selectTrustedDeviceInfo(store.getState());
    const { data } = await askForContact({ throwOnError: true });
    return (isMaskOf(data?.msisdn, msisdn) && !isMaskOf(contactData.msisdn, msisdn)) || undefined;
  };
}
