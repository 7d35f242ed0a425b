export { InactivityWatcher } from './InactivityWatcher';
export { SessionGate } from './SessionGate';
export { useLogout } from './useLogout';
export { useSessionInactivityTimeout } from './useSessionInactivityTimeout';
