export type { ClientConsent } from './consents/api/clientConsents';
export { discountScreens } from './discounts/discountScreens';
export { greenInvoiceScreens } from './e-invoice/greenInvoiceScreens';
export { managedNumbersScreens } from './managed-numbers/managedNumbersScreens';
export { profileGroup, ProfileView } from './ProfileGroup';
export { sharingScreens } from './sharing/sharingScreens';
