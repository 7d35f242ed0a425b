export { consentsMachine } from './consentsMachine';
export { discountsMachine } from './discountsMachine';
export { greenInvoiceMachine } from './greenInvoiceMachine';
export { manageNumbersMachine } from './manageNumbersMachine';
export { personalDataMachine } from './personalDataMachine';
export { sharingMachine } from './sharingMachine';
