export { registerAccountResultGroup, registrationGroup } from './RegistrationGroup';
