/*
 * Builds one flow from the machine at module level, so that callers of the hook share it.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { manageNumbersMachine } from './manageNumbersMachine';

export const manageNumbersFlow = createFlow(manageNumbersMachine);
export const useManageNumbersDataActor = () => useFlow(manageNumbersFlow);
