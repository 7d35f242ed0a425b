import { useFlowActorCommons } from '@/shell/machines';

export const useManageNumbersDataActor = () => useFlowActorCommons('manageNumbersDataService');
