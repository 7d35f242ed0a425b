import { lateScreen, screen } from '@/shell/navigation';
import { SkeletonTile } from '@/ui-kit';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** The bills that are to be paid, as `nameBills` names them; all where none is named. */
    PostpaidPaymentView: { bills?: string[] } | undefined;
    DataTransferView: { balance?: number } | undefined;
  }
}

/** The payments of the selected postpaid account, as a part of another screen. */
export const PostpaidPayments = lateScreen(
  () => import('./PostpaidPayments').then((m) => m.PostpaidPayments),
  SkeletonTile,
);

/** How much is paid on one account, and what an ordinary bank transfer needs. */
export const postpaidPaymentsGroup = [
  screen('PostpaidPaymentView', () => import('./PostpaidPaymentView')),
  screen('DataTransferView', () => import('./DataTransferView')),
];
