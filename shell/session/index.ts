export { InactivityWatcher } from './InactivityWatcher';
export { SessionGate } from './SessionGate';
export { useLogout } from './useLogout';
export { DeviceCheck, toTrustedDeviceInfo, useTrustedDevice } from './useTrustedDevice';
export { useSessionInactivityTimeout } from './useSessionInactivityTimeout';
