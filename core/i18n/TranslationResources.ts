import { authorisationTexts } from './texts/authorisation';
import { careTexts } from './texts/care';
import { dashboardTexts } from './texts/dashboard';
import { esimTexts } from './texts/esim';
import { historyTexts } from './texts/history';
import { paymentsTexts } from './texts/payments';
import { productsTexts } from './texts/products';
import { profileTexts } from './texts/profile';
import { sharedTexts } from './texts/shared';
import { shellTexts } from './texts/shell';
import { signInTexts } from './texts/sign-in';

/** Every Polish text, by namespace and key. Points in a key only structure its name. */
export const TranslationResources = {
  ...authorisationTexts,
  ...careTexts,
  ...dashboardTexts,
  ...esimTexts,
  ...historyTexts,
  ...paymentsTexts,
  ...productsTexts,
  ...profileTexts,
  ...sharedTexts,
  ...shellTexts,
  ...signInTexts,
};
