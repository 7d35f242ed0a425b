/*
 * One constant table ties each main area to its route name, label key, icon and page, and the
 * order of its rows is the order of the tabs. TabsNavigator builds its screens from it, and
 * useFirstArea looks up the route in front here.
 */
import { HelpNavigator } from '@/features/care';
import { MainCommonView } from '@/features/dashboard';
import { PaymentsMainView } from '@/features/payments';
import { ProductsView } from '@/features/products';
import { ProfileView } from '@/features/profile';
import { HelpIcon, HomeIcon, PaymentIcon, ProfileIcon, SubscriptionsIcon } from '@/ui-kit';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    MainFlow: undefined;
    AccountFlow: undefined;
    HelpNavigator: undefined;
  }
}

/** The five main areas, in the order of the menu. */
export const areas = [
  { name: 'MainFlow', label: 'Start', Icon: HomeIcon, component: MainCommonView },
  { name: 'PaymentsMainView', label: 'Payments', Icon: PaymentIcon, component: PaymentsMainView },
  { name: 'ProductsFlow', label: 'Subscriptions', Icon: SubscriptionsIcon, component: ProductsView },
  { name: 'AccountFlow', label: 'Profile', Icon: ProfileIcon, component: ProfileView },
  { name: 'HelpNavigator', label: 'Help', Icon: HelpIcon, component: HelpNavigator },
] as const;

/**
 * Because the table is constant, the name stays a union of the exact route names, not a plain
 * string.
 */
export type Area = (typeof areas)[number];
