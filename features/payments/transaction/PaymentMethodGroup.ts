import { screen } from '@/shell/navigation';

import type { Transaction } from './transactionMachine';
import type { OperatorPageParams } from '../OperatorPage';
import type { PaymentDetail, PaymentMethodOperationType } from '../PaymentDetail';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PaymentMethodInfoView: {
      /** Whole grosz above 0, as they are sent. */
      paymentDetails: PaymentDetail[];
      paymentMethodOperationType: PaymentMethodOperationType;
      /** Typed by the customer: it does not follow the bills. */
      isOwnAmount?: true;
    };
    TransactionGroup: Transaction;
    TransactionGenericWebView: OperatorPageParams;
    TransactionStatusView: undefined;
  }
}

/** The road of a payment: how, on the payment operator's page, and what became of it. */
export const paymentMethodGroup = [
  screen('PaymentMethodInfoView', () => import('./PaymentMethodInfoView')),
  screen('TransactionGroup', () => import('./TransactionGroup'), { headerShown: false }),
];
