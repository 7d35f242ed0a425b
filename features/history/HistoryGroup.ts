import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PaymentHistoryView: undefined;
    SelectDateView: undefined;
    UsageHistoryDetailsView: undefined;
    UsageHistorySummaryPostpaidView: undefined;
    RefillsHistoryView: undefined;
  }
}

/** What was paid for the selected number or agreement, and what was used. */
export const historyGroup = [
  screen(
    'PaymentHistoryView',
    lateScreen(() => import('./screens/PaymentHistoryView').then((m) => m.PaymentHistoryView)),
    { titleKey: 'ViewTitles:PaymentHistoryView' },
  ),
  screen(
    'SelectDateView',
    lateScreen(() => import('./screens/SelectDateView').then((m) => m.SelectDateView)),
    { titleKey: 'ViewTitles:SelectDateView' },
  ),
  screen(
    'UsageHistoryDetailsView',
    lateScreen(() => import('./screens/UsageHistoryDetailsView').then((m) => m.UsageHistoryDetailsView)),
    { titleKey: 'ViewTitles:UsageHistoryDetailsView' },
  ),
  screen(
    'UsageHistorySummaryPostpaidView',
    lateScreen(() =>
      import('./screens/UsageHistorySummaryPostpaidView').then((m) => m.UsageHistorySummaryPostpaidView),
    ),
    { titleKey: 'ViewTitles:UsageHistoryDetailsView' },
  ),
  screen(
    'RefillsHistoryView',
    lateScreen(() => import('./screens/RefillsHistoryView').then((m) => m.RefillsHistoryView)),
    { titleKey: 'ViewTitles:RefillsHistory' },
  ),
];
