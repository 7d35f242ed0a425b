import { useFlowActorCommons } from '@/shell/machines';

export const useSevraboxSetupDataActor = () => useFlowActorCommons('sevraboxSetupDataService');
