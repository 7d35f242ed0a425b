import { useEffect, useEffectEvent, useState } from 'react';

import { setSelectedSubscription, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';
import { useRequireSsoLogin } from '@/shell/session';

import { refusalOf } from './failure/eSimErrors';
import { useSimCards } from './useSimCards';

/** Starts the exchange of a card for an eSIM: at once, or as soon as the customer's cards are known. */
export function useEsimEligibility() {
  const navigation = useAppNavigation();
  const { requireSSoLogin } = useRequireSsoLogin();
  const dispatch = useAppDispatch();
  const { simSubscriptions, hasFailed, isLoading, eligibilityError, retry } = useSimCards();

  // The customer comes back from the error screen: what went wrong may be over.
  const onReturn = useEffectEvent(retry);
  useEffect(() => navigation.addListener('focus', () => onReturn()), [navigation]);

  const start = useEffectEvent(() => {
    if (eligibilityError) {
      navigation.navigate('ESimErrorView', { error: refusalOf(eligibilityError) });
      return;
    }
    const [first, second] = simSubscriptions;
    // The choice of the card asks once more for a list that has not come, and says when it is empty.
    if (hasFailed || !first || second) navigation.navigate('SelectEsimCardView');
    else {
      dispatch(setSelectedSubscription(first));
      navigation.navigate('ReplaceEsimCardView');
    }
  });

  const [isWanted, want] = useState(false);
  useEffect(() => {
    if (isWanted && !isLoading) start();
  }, [isWanted, isLoading]);
  useEffect(() => navigation.addListener('blur', () => want(false)), [navigation]);

  // The exchange ends the old card, and with it the only way in of whoever has no account.
  return { runESimEligibility: requireSSoLogin(() => want(true)) };
}
