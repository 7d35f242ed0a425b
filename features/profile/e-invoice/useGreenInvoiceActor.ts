import { useFlowActorCommons } from '@/shell/machines';

export const useGreenInvoiceActor = () => useFlowActorCommons('greenInvoiceService');
