/*
 * Builds the flow once, when the module loads; the hook passes that same object to `useFlow`.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { sevraBoxSetupMachine } from './sevraBoxSetupMachine';

export const sevraBoxSetupFlow = createFlow(sevraBoxSetupMachine);
export const useSevraboxSetupDataActor = () => useFlow(sevraBoxSetupFlow);
