export { ssoAlerts, type SsoAlertTable } from './ssoAlerts';
export { useAlert } from './useAlert';
export { useAuthorizationAccount } from './useAuthorizationAccount';
export { useAuthorizationDict } from './useAuthorizationDict';
export { useOwnershipRestrictionAlert } from './useOwnershipRestrictionAlert';
export { useBusinessAccessDeniedAlert } from './useBusinessAccessDeniedAlert';
export { useRequireSsoLogin } from './useRequireSsoLogin';
