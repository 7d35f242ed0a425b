/*
 * Declares the routes of both limits with their parameters and builds the screen definitions for
 * them. Views are given as functions around a dynamic import, so evaluating this module does not
 * load them. The two change screens name their result routes under results.
 */
import { screen } from '@/shell/navigation';

/**
 * Merges these names into the shared AppRoutes interface, from which ScreenProps gets the type of
 * route.params.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PremiumRateDetailsView: undefined;
    PremiumRateChangeView: undefined;
    PremiumRateResultView: { isSuccess: boolean };
    GooglePlayLimitView: undefined;
    ChangeGooglePlayLimitsView: undefined;
    /**
     * The amount goes along on success and is left out on failure.
     */
    ChangeLimitsResultView: { isSuccess: boolean; amount?: number };
  }
}

const premiumRate = { titleKey: 'ViewTitles:OtherProductsView' } as const;
const store = { titleKey: 'ViewTitles:GooglePlayLimitView' } as const;
/**
 * Hides the back button in the header of the result screens; they offer their own button for
 * closing.
 */
const result = { headerBackVisible: false };

/** How much a number may spend on special numbers and in the store. */
export const premiumRateGroup = [
  screen('PremiumRateDetailsView', () => import('./PremiumRateDetailsView'), premiumRate),
  screen('PremiumRateChangeView', () => import('./PremiumRateChangeView'), {
    ...premiumRate,
    results: ['PremiumRateResultView'],
  }),
  screen('PremiumRateResultView', () => import('./PremiumRateResultView'), { ...premiumRate, ...result }),
  screen('GooglePlayLimitView', () => import('./GooglePlayLimitView'), store),
  screen('ChangeGooglePlayLimitsView', () => import('./ChangeGooglePlayLimitsView'), {
    ...store,
    results: ['ChangeLimitsResultView'],
  }),
  screen('ChangeLimitsResultView', () => import('./ChangeLimitsResultView'), { ...store, ...result }),
];
