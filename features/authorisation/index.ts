export { trustedDevicesGroup } from './devices/TrustedDevicesGroup';
export { ssoAuthorizationGroup } from './SsoAuthorizationGroup';
export { authorisationScreens } from './authorisationScreens';
