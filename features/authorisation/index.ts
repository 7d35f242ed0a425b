export { trustedDevicesGroup } from './devices/TrustedDevicesGroup';
export { ssoAuthorizationGroup } from './SsoAuthorizationGroup';
export { securityGroup } from './security/SecurityGroup';
