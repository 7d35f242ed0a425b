export type { ClientConsent } from './consents/api';
export { profileGroup, ProfileView, useProfileGroup } from './ProfileGroup';
