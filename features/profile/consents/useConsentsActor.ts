/*
 * Makes one flow of the consents machine and the hook that reads it.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { consentsMachine } from './consentsMachine';

export const consentsFlow = createFlow(consentsMachine);
export const useConsentsActor = () => useFlow(consentsFlow);
