/*
 * Creates the flow once, so that the users of the hook share it.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { greenInvoiceMachine } from './greenInvoiceMachine';

export const greenInvoiceFlow = createFlow(greenInvoiceMachine);
export const useGreenInvoiceActor = () => useFlow(greenInvoiceFlow);
