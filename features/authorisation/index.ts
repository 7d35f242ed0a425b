export { trustedDevicesGroup } from './devices/TrustedDevicesGroup';
export { ssoAuthorizationGroup } from './numbers/SsoAuthorizationGroup';
export { securityGroup } from './security/SecurityGroup';
