export { ssoAlerts, type AlertCode, type SsoAlertTable } from './ssoAlerts';
export { useAlert } from './useAlert';
export { useOwnershipRestrictionAlert } from './useOwnershipRestrictionAlert';
export { useBusinessAccessDeniedAlert } from './useBusinessAccessDeniedAlert';
