/*
 * Builds the screen definitions of both limits, each view wrapped in lateScreen so that its module
 * is imported through a function and not when this list is evaluated. Titles and header options
 * come from the small objects shared below.
 */
import { lateScreen, screen } from '@/shell/navigation';

/**
 * Merges the route names and their parameters into the shared AppRoutes interface; undefined marks
 * a route that takes none.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PremiumRateDetailsView: undefined;
    PremiumRateChangeView: undefined;
    PremiumRateResultView: { isSuccess: boolean };
    GooglePlayLimitView: undefined;
    ChangeGooglePlayLimitsView: undefined;
    ChangeLimitsResultView: { isSuccess: boolean };
  }
}

const premiumRate = { titleKey: 'ViewTitles:OtherProductsView' };
const store = { titleKey: 'ViewTitles:GooglePlayLimitView' };
/**
 * Spread after the title options for the two result screens, which lose the back button of the
 * header and are left by their own button.
 */
const result = { headerBackVisible: false };

/** How much a number may spend on special numbers and in the store. */
export const limitScreens = [
  screen(
    'PremiumRateDetailsView',
    lateScreen(() => import('./PremiumRateDetailsView').then((m) => m.PremiumRateDetailsView)),
    premiumRate,
  ),
  screen(
    'PremiumRateChangeView',
    lateScreen(() => import('./PremiumRateChangeView').then((m) => m.PremiumRateChangeView)),
    premiumRate,
  ),
  screen(
    'PremiumRateResultView',
    lateScreen(() => import('./PremiumRateResultView').then((m) => m.PremiumRateResultView)),
    { ...premiumRate, ...result },
  ),
  screen(
    'GooglePlayLimitView',
    lateScreen(() => import('./GooglePlayLimitView').then((m) => m.GooglePlayLimitView)),
    store,
  ),
  screen(
    'ChangeGooglePlayLimitsView',
    lateScreen(() => import('./ChangeGooglePlayLimitsView').then((m) => m.ChangeGooglePlayLimitsView)),
    store,
  ),
  screen(
    'ChangeLimitsResultView',
    lateScreen(() => import('./ChangeLimitsResultView').then((m) => m.ChangeLimitsResultView)),
    { ...store, ...result },
  ),
];
