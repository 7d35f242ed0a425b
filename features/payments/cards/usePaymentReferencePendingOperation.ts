import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { makeStale, touchedBy } from '@/core/api';
import {
  addPaymentReferencePendingOperation,
  deletePaymentReferencePendingOperation,
  selectPaymentReferencePendingOperation,
  useAppDispatch,
  useAppSelector,
  type PaymentReferencePendingOperation,
} from '@/core/store';

import { hasEnded, usePaymentReferenceStatusQuery } from './api';

export type CardOperationType = 'ADD' | 'DELETE';

interface CardOperationEnd {
  type: CardOperationType;
  /** Whatever the payment operator calls it: what neither lasts nor succeeded has failed. */
  isSuccess: boolean;
  /** Not part of an order. */
  isSelfAdded: boolean;
}

/**
 * Tells a screen in front how an operation ends; then it is forgotten. Whoever only looks leaves it to others. A screen that
 * waits for an operation keeps it, so that its end reaches it also when another one has seen it first.
 */
export function useCardOperationEnd(
  operation: PaymentReferencePendingOperation | undefined,
  onEnd?: (end: CardOperationEnd) => void,
) {
  const { msisdn = '', processId, processType } = operation ?? {};
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const noted = useAppSelector(selectPaymentReferencePendingOperation(msisdn));
  const { data } = usePaymentReferenceStatusQuery(processId);
  const cache = useQueryClient();
  const type: CardOperationType = operation?.type === 'DELETE' ? 'DELETE' : 'ADD';

  const end = useEffectEvent((isSuccess: boolean) => {
    if (isSuccess) makeStale(cache, touchedBy.money);
    if (!onEnd) return;
    if (noted?.processId === processId) dispatch(deletePaymentReferencePendingOperation(msisdn));
    onEnd({ type, isSuccess, isSelfAdded: processType === 'self_added' });
  });
  const status = data?.status;
  const isOver = hasEnded(data);
  useEffect(() => {
    if (isFocused && processId && isOver) end(status === 'success');
  }, [isFocused, processId, isOver, status]);

  return operation && !isOver ? type : undefined;
}

/** What is being done to the card of a number, if anything. */
export function usePaymentReferencePendingOperation(msisdn: string, onEnd?: (end: CardOperationEnd) => void) {
  return useCardOperationEnd(useAppSelector(selectPaymentReferencePendingOperation(msisdn)), onEnd);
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
