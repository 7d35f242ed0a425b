/*
 * Holds the list of SIM cards being typed in, with room for an error on each field and a refusal
 * on each card. `type` stores text and clears that field's error, `leave` checks the one field,
 * and `validate` checks both fields of the whole list and says whether it may be sent. `refuse`
 * belongs after the operator's answer: it finds the cards by their number, not by their id.
 */
import { useRef, useState } from 'react';

import { isMsisdnValid, SIM_CARD_NUMBER_LENGTH } from '@/core/format';
import { useTranslation } from '@/core/i18n';

import type { SimCardData } from './api';

const MOST_CARDS = 3;

type Field = keyof SimCardData;

export interface CardEntry extends SimCardData {
  id: number;
  /** What is wrong with each field, once the customer has left it. */
  errors: Partial<Record<Field, string>>;
  /** Why the operator refused the card. */
  refusal?: string;
}

const emptyCard = (id: number): CardEntry => ({ id, msisdn: '', cardNumber: '', errors: {} });

/** The cards as they are typed in. */
export function useCardForm() {
  const { t } = useTranslation('ESimCardDataView');
  const [cards, setCards] = useState([emptyCard(0)]);
  // Ids come from a counter and not from the position in the list, so a new card can't take over
  // the id of a removed one: after 0, 1 and 2, with 1 removed, the next is 3.
  const lastId = useRef(0);

  const problems: Record<Field, (text: string) => string | undefined> = {
    msisdn: (text) => (isMsisdnValid(text) ? undefined : t('PhoneNoValidation')),
    cardNumber: (text) => {
      if (text === '') return t('CardNoValidation');
      return /^\d+$/.test(text) && text.length === SIM_CARD_NUMBER_LENGTH ? undefined : t('CardNoEmpty');
    },
  };
  const check = (card: CardEntry, field: Field): CardEntry => ({
    ...card,
    errors: { ...card.errors, [field]: problems[field](card[field]) },
  });
  const change = (id: number, next: (card: CardEntry) => CardEntry) =>
    setCards((before) => before.map((card) => (card.id === id ? next(card) : card)));

  return {
    cards,
    mayAdd: cards.length < MOST_CARDS,
    add: () => setCards([...cards, emptyCard(++lastId.current)]),
    remove: (id: number) => setCards((before) => before.filter((card) => card.id !== id)),
    type: (id: number, field: Field, text: string) =>
      change(id, (card) => ({ ...card, [field]: text, errors: { ...card.errors, [field]: undefined } })),
    leave: (id: number, field: Field) => change(id, (card) => check(card, field)),
    /** Shows all that is wrong, and forgets earlier refusals. */
    validate: () => {
      // The two checks are chained on one copy, so the second keeps the error that the first
      // found. The result is worked out here and not in a state updater, because the answer has to
      // be returned at once.
      const checked = cards.map((card) =>
        check(check({ ...card, refusal: undefined }, 'msisdn'), 'cardNumber'),
      );
      setCards(checked);
      return checked.every(({ errors }) => !errors.msisdn && !errors.cardNumber);
    },
    // A card whose number is not among the reasons gets `undefined`, which also wipes a refusal
    // from an earlier attempt.
    refuse: (reasons: Record<string, string>) =>
      setCards((before) => before.map((card) => ({ ...card, refusal: reasons[card.cardNumber] }))),
  };
}

export type CardForm = ReturnType<typeof useCardForm>;
