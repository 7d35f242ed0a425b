/*
 * Creates one discounts flow at module load, shared by useDiscountActor's callers.
 */
import { createFlow, useFlow } from '@/shell/machines';

import { discountsMachine } from './discountsMachine';

export const discountsFlow = createFlow(discountsMachine);
export const useDiscountActor = () => useFlow(discountsFlow);
