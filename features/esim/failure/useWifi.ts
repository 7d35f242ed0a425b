import { useNetworkState } from '@/platform/network';

/** A connection that stays when the card stops working. */
export function useWifi() {
  const { type, isInternetReachable } = useNetworkState();
  // The device may not have found out yet whether the internet can be reached.
  return { isWifiEnabled: type === 'wifi' && isInternetReachable !== false };
}
