export { isShared } from './accountLists';
export { contextOfBillAccount, contextOfMsisdn } from './contexts';
export { type ClientAccounts, useAccounts } from './useAccounts';
export { type ContextChoice, type ContextSelection, useChangeContext } from './useChangeContext';
export { withoutRepeats } from './withoutRepeats';
