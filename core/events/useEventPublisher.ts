/*
 * Joins the event builders to the request layer and to the number in the store, or an empty text
 * when there is none.
 */
import { useMemo } from 'react';

import { api, sendTo, useApiSend } from '@/core/api';
import { selectContext, useAppSelector } from '@/core/store';

import { createEventPublisher } from './createEventPublisher';
import type { UsageEvent } from './eventTypes';

export const useEventsMutation = () =>
  useApiSend<UsageEvent>(
    ['events'],
    sendTo('POST', () => api`/api/v2/event`),
  );

/** Tells the operator what the customer looks at and does. */
export function useEventPublisher() {
  const send = useEventsMutation();
  const { msisdn = '' } = useAppSelector(selectContext);
  // Keeps the same publisher until the send function or the number changes.
  return useMemo(() => createEventPublisher(send, msisdn), [send, msisdn]);
}
