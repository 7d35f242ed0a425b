import type { PaymentDetail } from './PaymentDetail';

/** Half a grosz counts as one, also where the stored number lies just below the half: 1.005 is 1.01. */
export const toWholeGrosz = (amount: number) => Math.round(Number((amount * 100).toPrecision(15))) / 100;

/** What the payment operator can be asked for: whole grosz, and no account on which nothing is left to pay. */
export const getPayable = (details: readonly PaymentDetail[]) =>
  details
    .map((detail) => ({ ...detail, amount: toWholeGrosz(detail.amount) }))
    .filter(({ amount }) => amount > 0);

/** What payable amounts come to, to the grosz. */
export const sumPayable = (payable: readonly PaymentDetail[]) =>
  toWholeGrosz(payable.reduce((sum, { amount }) => sum + amount, 0));
