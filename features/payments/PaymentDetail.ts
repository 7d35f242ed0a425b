/** What is to be paid on one account. */
export interface PaymentDetail {
  billAccountCode: string;
  amount: number;
  /** Where some bills were chosen, those, as `nameBills` names them. */
  bills?: readonly string[];
}

/** One typed amount, or what was chosen of several bills or accounts: the payment operator tells them apart. */
export const PaymentMethodOperationType = {
  SINGLE: 'SinglePaymentOperator',
  MULTIPLE: 'MultiplePaymentOperator',
} as const;
export type PaymentMethodOperationType =
  (typeof PaymentMethodOperationType)[keyof typeof PaymentMethodOperationType];
