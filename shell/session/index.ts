export { SessionGate } from './SessionGate';
export { useAddition } from './useAddition';
export { isSessionEnding, useLogout } from './useLogout';
export { DeviceCheck, toTrustedDeviceInfo, useTrustedDevice } from './useTrustedDevice';
export { useInactivityWatcher } from './useInactivityWatcher';
export { useSessionInactivityTimeout } from './useSessionInactivityTimeout';
export { useAuthorizationAccount } from './useAuthorizationAccount';
export { useAuthorizationDict } from './useAuthorizationDict';
export { useRequireSsoLogin } from './useRequireSsoLogin';
