import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useRef, useState } from 'react';

import { isOutcomeUnknown, startChange, type Change } from '@/core/api';

import { holdScreen } from '../navigation/heldScreen';
import { useAppNavigation } from '../navigation/routes';

/** Where an order shows once it was taken. */
export type OutcomePlace =
  'topUps' | 'products' | 'tariff' | 'limits' | 'documents' | 'cards' | 'numbers' | 'contacts' | 'security';

interface Outcomes<Value, Answer> {
  /** For what costs money or cannot be undone: nobody leaves the screen before the outcome is known. */
  holds?: boolean;
  /**
   * What becomes of the outcome while another screen is in front: it waits for the customer's return, is told all the same,
   * or is dropped, where it would open something that the customer has turned away from.
   */
  whenAway?: 'waits' | 'told' | 'dropped';
  /**
   * Without the operator's own word it may have happened all the same: the app looks. What must not happen twice also names
   * the place where the customer will see it. All else that got no answer counts as failed, and can be tried again.
   */
  ifUnknown?: {
    /** The answer that the change would have had, once the operator's data show that it was made. */
    find?: (value: Value) => Promise<NoInfer<Answer> | undefined>;
    place?: OutcomePlace;
  };
  onDone: (answer: Answer, value: Value) => void;
  onFailed: (error: unknown, value: Value) => void;
}

/**
 * Sends a change of the customer's, once. Its outcome belongs to this screen: when another one is in front it is told on
 * the customer's return, unless the caller knows better, and never once the screen has gone.
 */
export function useSubmission<Answer, Value = void>(
  change: Change<Value, Answer>,
  { holds = false, whenAway = 'waits', ifUnknown, onDone, onFailed }: Outcomes<Value, Answer>,
) {
  const cache = useQueryClient();
  const navigation = useAppNavigation();
  const [isSubmitting, setSubmitting] = useState(false);
  // On a busy phone a second press arrives before the button has been drawn as waiting.
  const underWay = useRef<object>(undefined);
  const untold = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      const tell = untold.current;
      untold.current = undefined;
      tell?.();
      return () => {
        if (whenAway !== 'dropped') return;
        underWay.current = undefined;
        setSubmitting(false);
      };
    }, [whenAway]),
  );

  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  // With the form: the connection may go with the answer.
  const place = ifUnknown?.place;
  useEffect(() => {
    if (place) import('../screens/UnknownOutcomeView').catch(() => undefined);
  }, [place]);

  /** What the customer is to be told, once that is known. */
  const outcomeOf = async (answer: Promise<Answer>, value: Value) => {
    try {
      const done = await answer;
      return () => onDone(done, value);
    } catch (error) {
      const fail = () => onFailed(error, value);
      if (!ifUnknown || !isOutcomeUnknown(error)) return fail;
      const found = await ifUnknown.find?.(value).catch(() => undefined);
      if (found !== undefined) return () => onDone(found, value);
      return place ? () => navigation.replace('UnknownOutcomeView', { place }) : fail;
    }
  };

  const tellHere = (tell: () => void) => {
    if (navigation.isFocused() || (whenAway === 'told' && isHere.current)) tell();
    else untold.current = tell;
  };

  const send = async (value: Value) => {
    const submission = {};
    underWay.current = submission;
    setSubmitting(true);
    const release = holds ? holdScreen() : undefined;
    const { answer, isKept } = startChange(cache, change, value);

    const tell = await outcomeOf(answer, value);
    if (underWay.current === submission) {
      underWay.current = undefined;
      setSubmitting(false);
      if (isKept()) tellHere(tell);
    }
    // Only now: a link that has waited leads on from the outcome.
    release?.();
  };

  return {
    isSubmitting,
    submit: (value: Value) => {
      // A code may come in a text message while another screen is in front: what the last one did must be told first.
      if (!underWay.current && !untold.current) void send(value);
    },
  };
}
