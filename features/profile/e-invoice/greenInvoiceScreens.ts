import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    GreenInvoiceGroup: undefined;
    GreenInvoiceView: undefined;
    GreenInvoiceFormView: undefined;
    GreenInvoiceResultView: undefined;
  }
}

/** Invoices by e-mail in place of paper. */
export const greenInvoiceScreens = [
  screen(
    'GreenInvoiceGroup',
    lateScreen(() => import('./GreenInvoiceGroup').then((m) => m.GreenInvoiceGroup)),
    { headerShown: false },
  ),
];
