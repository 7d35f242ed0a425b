import { screen } from '@/shell/navigation';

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
  screen('PaymentHistoryView', () => import('./screens/PaymentHistoryView'), {
    titleKey: 'ViewTitles:PaymentHistoryView',
  }),
  screen('SelectDateView', () => import('./screens/SelectDateView'), {
    titleKey: 'ViewTitles:SelectDateView',
  }),
  screen('UsageHistoryDetailsView', () => import('./screens/UsageHistoryDetailsView'), {
    titleKey: 'ViewTitles:UsageHistoryDetailsView',
  }),
  screen('UsageHistorySummaryPostpaidView', () => import('./screens/UsageHistorySummaryPostpaidView'), {
    titleKey: 'ViewTitles:UsageHistoryDetailsView',
  }),
  screen('RefillsHistoryView', () => import('./screens/RefillsHistoryView'), {
    titleKey: 'ViewTitles:RefillsHistory',
  }),
  screen('PrepaidFeeInformationView', () => import('./screens/PrepaidFeeInformationView')),
  screen('FreeFundsView', () => import('./screens/FreeFundsView'), { titleKey: 'ViewTitles:FreeFundsView' }),
];
