import { securityGroup } from './security/SecurityGroup';

/** What a signed-in customer opens of this feature; the steps after sign-in have a navigator of their own. */
export const authorisationScreens = [...securityGroup];
