import { createFlow, useFlow } from '@/shell/machines';

import { transactionMachine } from './transactionMachine';

/** Each payment that is started has a flow of its own. */
export const transactionFlow = createFlow(transactionMachine);
export const useTransactionActor = () => useFlow(transactionFlow);
