export { InactivityWatcher } from './InactivityWatcher';
export { useLogout } from './useLogout';
export { useSessionInactivityTimeout } from './useSessionInactivityTimeout';
export { useFlowsOfCustomer } from './useFlowsOfCustomer';
