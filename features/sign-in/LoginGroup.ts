import { accountLoginGroup } from './account/AccountLoginGroup';
import { adminLoginGroup } from './administrator/AdminLoginGroup';
import { automaticLoginGroup } from './automatic/AutomaticLoginGroup';
import { businessGroup } from './business/BusinessGroup';
import { firstVisitGroup } from './first-visit/FirstVisitGroup';
import { forgotPasswordGroup } from './password-reset/ForgotPasswordGroup';
import { pinLoginGroup } from './pin/PinLoginGroup';
import { registrationGroup } from './registration/RegistrationGroup';

/** Every screen before sign-in. */
export const loginGroup = [
  ...firstVisitGroup,
  ...automaticLoginGroup,
  ...accountLoginGroup,
  ...businessGroup,
  ...pinLoginGroup,
  ...registrationGroup,
  ...forgotPasswordGroup,
  ...adminLoginGroup,
];
