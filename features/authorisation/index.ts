export { trustedDevicesGroup } from './device-authorisation/TrustedDevicesGroup';
export { ssoAuthorizationGroup } from './SsoAuthorizationGroup';
export { securityGroup } from './security/SecurityGroup';
