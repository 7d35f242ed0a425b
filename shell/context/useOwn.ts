import { useEffect, useEffectEvent, useState } from 'react';

import { useChangeContext } from '@/core/accounts';

import { useAppNavigation } from '../navigation/routes';

/**
 * What was selected when the screen opened. A link may lead the customer elsewhere and select something else: this screen
 * stays with its own, and selects it again when the customer is back.
 */
export function useOwn<Selected>(selected: Selected, select: (own: Selected) => void) {
  const navigation = useAppNavigation();
  const [own] = useState(selected);
  const selectAgain = useEffectEvent(() => select(own));
  useEffect(() => navigation.addListener('focus', () => selectAgain()), [navigation]);
  return own;
}

export function useOwnNumber() {
  const { selectedMsisdn, setMsisdnContext } = useChangeContext();
  return useOwn(selectedMsisdn, (own) => own && setMsisdnContext(own)) ?? '';
}
