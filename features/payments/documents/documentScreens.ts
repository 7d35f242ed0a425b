import { screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    FinancialDocumentsView: undefined;
    BillDetailsView: undefined;
    InvoiceDetailsView: undefined;
    /** The documents of the chosen invoice, or else those of the whole bill. */
    DuplicateDocumentView: { docType: 'INVOICE' } | undefined;
    DuplicateDocumentStatusView: { success: boolean };
  }
}

/** Bills, invoices, and the order of what the operator no longer keeps. */
export const documentScreens = [
  screen('FinancialDocumentsView', () => import('./screens/FinancialDocumentsView'), {
    titleKey: 'ViewTitles:FinancialDocumentsView',
  }),
  screen('InvoiceDetailsView', () => import('./screens/InvoiceDetailsView'), {
    titleKey: 'ViewTitles:InvoiceDetailsView',
  }),
  screen('BillDetailsView', () => import('./screens/BillDetailsView'), {
    titleKey: 'ViewTitles:BillDetailsView',
  }),
  screen('DuplicateDocumentView', () => import('./screens/DuplicateDocumentView'), {
    titleKey: 'ViewTitles:DuplicateDocumentView',
  }),
  screen('DuplicateDocumentStatusView', () => import('./screens/DuplicateDocumentStatusView'), {
    headerBackVisible: false,
  }),
];
