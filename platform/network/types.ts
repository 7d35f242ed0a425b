export interface NetworkState {
  /** Null until the device has reported for the first time. */
  type: 'wifi' | 'cellular' | 'none' | 'other' | null;
  isInternetReachable: boolean | null;
}
