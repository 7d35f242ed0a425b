/*
 * Builds one flow from the personal data machine at module level, so callers of the hook share it.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { personalDataMachine } from './personalDataMachine';

export const personalDataFlow = createFlow(personalDataMachine);
export const usePersonalDataActor = () => useFlow(personalDataFlow);
