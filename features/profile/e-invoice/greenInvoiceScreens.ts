import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** Without a number the customer chooses an account. */
    GreenInvoiceGroup: { discountOf: string } | undefined;
    GreenInvoiceView: undefined;
    GreenInvoiceFormView: undefined;
    GreenInvoiceResultView: undefined;
  }
}

/** Invoices by e-mail in place of paper. */
export const greenInvoiceScreens = [
  screen('GreenInvoiceGroup', () => import('./GreenInvoiceGroup'), { headerShown: false }),
];
