/*
 * Orders the methods and derives from one of them the operator and the commission, without any
 * state.
 */
import { formatHTMLDescription } from '@/core/format';

import { PaymentMethodOperationType } from '../PaymentDetail';
import type { PaymentMethod } from './api';

/**
 * Sorts a copy, so the array from the query stays as it was. Names are compared by character
 * codes, not by the rules of a language.
 */
export const sortByName = (methods: readonly PaymentMethod[]) =>
  [...methods].sort((one, other) => (one.name < other.name ? -1 : Number(one.name > other.name)));

/** A method has one operator for a single amount and one for several bills. */
export function getOperator(method: PaymentMethod, type: PaymentMethodOperationType) {
  const isSingle = type === PaymentMethodOperationType.SINGLE;
  return {
    operatorId: isSingle ? method.singlePaymentOperatorId : method.multiplePaymentOperatorId,
    description: formatHTMLDescription(
      isSingle ? method.singleOperatorDescription : method.multipleOperatorDescription,
    ),
  };
}

/**
 * Not rounded here: 1.5 per cent of 100.30 gives 1.5045, and `AmountToPay` rounds it.
 */
export const getCommission = (
  { hasPercentageCommission, commissionAmount = 0 }: PaymentMethod,
  amount: number,
) => (hasPercentageCommission ? (amount * commissionAmount) / 100 : commissionAmount);
