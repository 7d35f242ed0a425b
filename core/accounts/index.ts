export { type ClientAccounts, useAccounts } from './useAccounts';
export { type ContextSelection, useChangeContext } from './useChangeContext';
export { withoutRepeats } from './withoutRepeats';
