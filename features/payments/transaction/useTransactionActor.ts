import { useFlowActorCommons } from '@/shell/machines';

export const useTransactionActor = () => useFlowActorCommons('transactionService');
