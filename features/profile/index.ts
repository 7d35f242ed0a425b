export { consentsMachine } from './machines/consentsMachine';
export { discountsMachine } from './machines/discountsMachine';
export { greenInvoiceMachine } from './machines/greenInvoiceMachine';
export { manageNumbersMachine } from './machines/manageNumbersMachine';
export { personalDataMachine } from './machines/personalDataMachine';
export { sharingMachine } from './machines/sharingMachine';
export { managedNumbersScreens } from './managed-numbers/managedNumbersScreens';
export { profileGroup, ProfileView } from './ProfileGroup';
export { sharingScreens } from './sharing/sharingScreens';
