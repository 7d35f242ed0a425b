import { useFlowActorCommons } from '@/shell/machines';

export const usePersonalDataActor = () => useFlowActorCommons('personalDataService');
