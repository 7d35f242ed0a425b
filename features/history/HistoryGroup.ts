import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PaymentHistoryView: undefined;
    SelectDateView: undefined;
    UsageHistoryDetailsView: undefined;
    UsageHistorySummaryPostpaidView: undefined;
    RefillsHistoryView: undefined;
    PrepaidFeeInformationView: undefined;
    FreeFundsView: undefined;
  }
}

/** What was paid for the selected number or agreement, what was used, and what is left over. */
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
  screen(
    'PrepaidFeeInformationView',
    lateScreen(() => import('./screens/PrepaidFeeInformationView').then((m) => m.PrepaidFeeInformationView)),
  ),
  screen(
    'FreeFundsView',
    lateScreen(() => import('./screens/FreeFundsView').then((m) => m.FreeFundsView)),
    { titleKey: 'ViewTitles:FreeFundsView' },
  ),
];
