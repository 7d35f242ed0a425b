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

interface CardOperationEnd {
  type: CardOperationType;
  /** Whatever the payment operator calls it: what neither lasts nor succeeded has failed. */
  isSuccess: boolean;
  /** Not part of an order. */
  isSelfAdded: boolean;
}

/** What is being done to the card of a number, if anything. A screen in front sees how it ends; then it is forgotten. */
export function usePaymentReferencePendingOperation(msisdn: string, onEnd?: (end: CardOperationEnd) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const operation = useAppSelector(selectPaymentReferencePendingOperation(msisdn));
  const { data } = usePaymentReferenceStatusQuery(operation?.processId);
  const { refetch } = usePaymentReferenceQuery(msisdn);
  const type = operation?.type === 'DELETE' ? 'DELETE' : 'ADD';

  const end = useEffectEvent((isSuccess: boolean) => {
    if (isSuccess) void refetch();
    dispatch(deletePaymentReferencePendingOperation(msisdn));
    onEnd?.({ type, isSuccess, isSelfAdded: operation?.processType === 'self_added' });
  });
  const processId = operation?.processId;
  const status = data?.status;
  useEffect(() => {
    if (isFocused && processId && status && status !== 'pending') end(status === 'success');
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
