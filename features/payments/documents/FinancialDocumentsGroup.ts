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
export const financialDocumentsGroup = [
  screen('FinancialDocumentsView', () => import('./FinancialDocumentsView')),
  screen('InvoiceDetailsView', () => import('./InvoiceDetailsView')),
  screen('BillDetailsView', () => import('./BillDetailsView')),
  screen('DuplicateDocumentView', () => import('../duplicates/DuplicateDocumentView'), {
    results: ['DuplicateDocumentStatusView'],
  }),
  screen('DuplicateDocumentStatusView', () => import('../duplicates/DuplicateDocumentStatusView'), {
    titleKey: null,
    headerBackVisible: false,
  }),
];
