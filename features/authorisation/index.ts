export { trustedDevicesGroup } from './devices/TrustedDevicesGroup';
