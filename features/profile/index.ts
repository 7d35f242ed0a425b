export type { ClientConsent } from './consents/api';
export { profileGroup, ProfileView, useProfileScreens } from './ProfileGroup';
