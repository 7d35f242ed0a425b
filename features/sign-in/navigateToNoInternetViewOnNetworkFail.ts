import { ApiErrorKind, readApiError } from '@/core/api';
import { getNetworkState } from '@/platform/network';

/** Runs the action when a request failed because the device is offline, and tells whether it did. */
export async function navigateToNoInternetViewOnNetworkFail(whenOffline: () => void, failure: unknown) {
  if (readApiError(failure).kind !== ApiErrorKind.NO_CONNECTION) return false;
  const { isInternetReachable } = await getNetworkState();
  if (isInternetReachable) return false;
  whenOffline();
  return true;
}
