import { esimGroup } from './EsimGroup';
import { simRegistrationGroup } from './registration/SimRegistrationGroup';

/** All signed-in screens of the eSIM and of cards that are registered. */
export const esimScreens = [...esimGroup, ...simRegistrationGroup];
