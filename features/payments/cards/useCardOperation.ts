import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import {
  addPaymentReferencePendingOperation,
  deletePaymentReferencePendingOperation,
  selectPaymentReferencePendingOperation,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

import { usePaymentReferenceQuery, usePaymentReferenceStatusQuery } from './api';

export type CardOperationType = 'ADD' | 'DELETE';
type FinalStatus = 'success' | 'error';

const isFinal = (status?: string): status is FinalStatus => status === 'success' || status === 'error';

/** What is being done to the card of a number, if anything. A screen in front sees how it ends; then it is forgotten. */
export function useCardOperation(
  msisdn: string,
  onEnd?: (status: FinalStatus, type: CardOperationType) => void,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const operation = useAppSelector(selectPaymentReferencePendingOperation(msisdn));
  const { data } = usePaymentReferenceStatusQuery(operation?.processId);
  const { refetch } = usePaymentReferenceQuery(msisdn);
  const type = operation?.type === 'DELETE' ? 'DELETE' : 'ADD';

  const end = useEffectEvent((status: FinalStatus) => {
    if (status === 'success') void refetch();
    dispatch(deletePaymentReferencePendingOperation(msisdn));
    onEnd?.(status, type);
  });
  const processId = operation?.processId;
  const status = data?.status;
  useEffect(() => {
    if (isFocused && processId && isFinal(status)) end(status);
  }, [isFocused, processId, status]);

  return operation && type;
}

/** Notes that something is being done to the card of a number. */
export function useNoteCardOperation(
  msisdn: string,
  processType: 'self_added' | 'combined_activation' = 'self_added',
) {
  const dispatch = useAppDispatch();
  return (type: CardOperationType, processId: string) =>
    dispatch(addPaymentReferencePendingOperation({ type, msisdn, processId, processType }));
}
