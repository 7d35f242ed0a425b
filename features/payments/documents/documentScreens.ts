import { lateScreen, screen } from '@/shell/navigation';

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
  screen(
    'FinancialDocumentsView',
    lateScreen(() => import('./screens/FinancialDocumentsView').then((m) => m.FinancialDocumentsView)),
    { titleKey: 'ViewTitles:FinancialDocumentsView' },
  ),
  screen(
    'InvoiceDetailsView',
    lateScreen(() => import('./screens/InvoiceDetailsView').then((m) => m.InvoiceDetailsView)),
    { titleKey: 'ViewTitles:InvoiceDetailsView' },
  ),
  screen(
    'BillDetailsView',
    lateScreen(() => import('./screens/BillDetailsView').then((m) => m.BillDetailsView)),
    { titleKey: 'ViewTitles:BillDetailsView' },
  ),
  screen(
    'DuplicateDocumentView',
    lateScreen(() => import('./screens/DuplicateDocumentView').then((m) => m.DuplicateDocumentView)),
    { titleKey: 'ViewTitles:DuplicateDocumentView' },
  ),
  screen(
    'DuplicateDocumentStatusView',
    lateScreen(() =>
      import('./screens/DuplicateDocumentStatusView').then((m) => m.DuplicateDocumentStatusView),
    ),
    { headerBackVisible: false },
  ),
];
