/*
 * Registers the discounts group under its route and imports its code through a function, not at
 * startup.
 */
import { screen } from '@/shell/navigation';

/**
 * These routes are declared again beside the group itself; merged interfaces need the same type
 * for a repeated property, so change both together.
 */
declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageDiscountsGroup: undefined;
    DiscountsView: undefined;
    DiscountsListView: undefined;
  }
}

/** What the customer can save each month. */
export const discountScreens = [
  screen('ManageDiscountsGroup', () => import('./ManageDiscountsGroup'), { headerShown: false }),
];
