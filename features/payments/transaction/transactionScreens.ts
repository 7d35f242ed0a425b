/*
 * Adds the payment routes and their parameters to the route types of the app, and lists two of
 * them as screens. The listed components come through dynamic imports rather than along with this
 * list.
 */
import { lateScreen, screen } from '@/shell/navigation';
import type { GenericWebViewParams } from '@/shell/screens';

import type { PaymentDetail, PaymentMethodOperationType } from '../PaymentDetail';

declare module '@/shell/navigation/routes' {
  // This merges into the shared interface, so a route name that is declared elsewhere with another
  // type does not compile.
  interface AppRoutes {
    PaymentMethodInfoView: {
      totalBalance: number;
      paymentDetails: PaymentDetail[];
      paymentMethodOperationType: PaymentMethodOperationType;
    };
    TransactionGroup: undefined;
    TransactionGenericWebView: GenericWebViewParams;
    TransactionStatusView: undefined;
  }
}

/** The road of a payment: how, on the payment operator's page, and what became of it. */
export const transactionScreens = [
  screen(
    'PaymentMethodInfoView',
    lateScreen(() => import('./PaymentMethodInfoView').then((m) => m.PaymentMethodInfoView)),
    { titleKey: 'ViewTitles:PaymentMethodInfoView' },
  ),
  screen(
    'TransactionGroup',
    lateScreen(() => import('./TransactionGroup').then((m) => m.TransactionGroup)),
    { headerShown: false },
  ),
];
