import { useFlowActorCommons } from '@/shell/machines';

export const useSharingDataActor = () => useFlowActorCommons('sharingDataService');
