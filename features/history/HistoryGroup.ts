/*
 * Puts together the screens of the history feature and declares their route names for typed
 * navigation. Each component sits behind a dynamic import, so its module is not evaluated together
 * with this one.
 */
import { screen } from '@/shell/navigation';

/**
 * Declaration merging adds these names to the shared `AppRoutes` instead of replacing it.
 * `undefined` means that the route takes no parameters, so a screen that needs some must change
 * its type here.
 */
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
  screen('PaymentHistoryView', () => import('./payments/PaymentHistoryView')),
  screen('SelectDateView', () => import('./usage/SelectDateView')),
  screen('UsageHistoryDetailsView', () => import('./usage/UsageHistoryDetailsView')),
  screen('UsageHistorySummaryPostpaidView', () => import('./usage/UsageHistorySummaryPostpaidView'), {
    titleKey: 'ViewTitles:UsageHistoryDetailsView',
  }),
  screen('RefillsHistoryView', () => import('./refills/RefillsHistoryView'), {
    titleKey: 'ViewTitles:RefillsHistory',
  }),
  screen('PrepaidFeeInformationView', () => import('./payments/PrepaidFeeInformationView'), {
    titleKey: null,
  }),
  screen('FreeFundsView', () => import('./free-funds/FreeFundsView')),
];
