import { lateScreen, loadedScreen, screen } from '@/shell/navigation';

import { PaymentsSkeleton } from './PaymentsSkeleton';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PaymentsMainView:
      | {
          /** The segment that is open at first. */
          initialTab?: 'postpaid' | 'prepaid';
          /** Chooses every bill for payment, not only those that are due. */
          selectAllPostpaidBills?: boolean;
          subView?: boolean;
        }
      | undefined;
    PrepaidTopUpBackView: undefined;
  }
}

/** The payments screen, as an area of the menu. */
export const PaymentsMainView = lateScreen(
  () => import('./PaymentsMainView').then((m) => m.PaymentsMainView),
  PaymentsSkeleton,
);

/** What is to be paid on all accounts, and which number is topped up. */
export const paymentsMainGroup = [
  loadedScreen('PaymentsMainView', PaymentsMainView),
  screen('PrepaidTopUpBackView', () => import('./PrepaidTopUpBackView')),
];
