import { lateScreen, loadedScreen, screen } from '@/shell/navigation';
import { SkeletonTile } from '@/ui-kit';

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
    /** The bills that are to be paid, as `getBillId` names them. */
    PostpaidPaymentView: { bills?: string[] } | undefined;
    DataTransferView: { balance?: number } | undefined;
  }
}

/** The payments screen, as an area of the menu. */
export const PaymentsMainView = lateScreen(() =>
  import('./balances/screens/PaymentsMainView/PaymentsMainView').then((m) => m.PaymentsMainView),
);

/** The payments of the selected postpaid account, as a part of another screen. */
export const PostpaidPayments = lateScreen(
  () => import('./balances/PostpaidPayments').then((m) => m.PostpaidPayments),
  SkeletonTile,
);

/** What is paid and topped up. */
export const paymentsGroup = [
  loadedScreen('PaymentsMainView', PaymentsMainView, { titleKey: 'ViewTitles:PaymentsMainView' }),
  screen('PrepaidTopUpBackView', () => import('./balances/screens/PrepaidTopUpBackView'), {
    titleKey: 'ViewTitles:PrepaidTopUpBackView',
  }),
  screen('PostpaidPaymentView', () => import('./balances/screens/PostpaidPaymentView'), {
    titleKey: 'ViewTitles:PostpaidPaymentView',
  }),
  screen('DataTransferView', () => import('./balances/screens/DataTransferView'), {
    titleKey: 'ViewTitles:DataTransferView',
  }),
];
