import type { ApiErrorCode } from '@/core/api';
import type { ProductType } from '@/core/products';
import { lateScreen, screen } from '@/shell/navigation';
import { SkeletonTileWithIcon } from '@/ui-kit';

import { leadGroup } from './leads/LeadGroup';
import { premiumRateGroup } from './limits/PremiumRateGroup';
import { ProductsSkeleton } from './overview/ProductsSkeleton';
import { tariffPlanGroup } from './tariffs/TariffPlanGroup';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** `scrollToBottom` shows what the number can still have. */
    ProductsFlow: { scrollToBottom?: boolean } | undefined;
    /** `name` is the operator's name of the kind. */
    ProductTypeView: { name: string; type: ProductType; showActiveProducts?: boolean };
    OtherProductsView: undefined;
    /** These show the product that is selected in the store. */
    ProductPriceInfoView: undefined;
    ActiveProductInfoView: undefined;
    ConfirmResignationInfoView: undefined;
    ActivateProductView: undefined;
    ActivateSubscriptionProductView: undefined;
    ActivateCardAndSubscriptionProductView: undefined;
    ProductActivationStatusView: {
      /** Whether the operator has taken the order. */
      status: boolean;
      operation: 'activate' | 'deactivate';
      deactivationDate?: string;
      errorCode?: ApiErrorCode;
    };
    /** What a link says of a product: its id or its kind. */
    DeeplinkProductsView: { data: Record<string, string> };
  }
}

/** The products of the selected number, as an area of the menu. */
export const ProductsView = lateScreen(
  () => import('./overview/ProductsView').then((m) => m.ProductsView),
  ProductsSkeleton,
);

/** A product in a list, as a part of another screen. */
export const ProductTile = lateScreen(
  () => import('@/shell/products').then((m) => m.ProductTile),
  SkeletonTileWithIcon,
);

const options = { titleKey: 'ProductsView:TopBarTitle' } as const;
const results = ['ProductActivationStatusView'] as const;
const order = { ...options, results };

/** The products of the selected number, what can be done with them, its tariff and its limits. */
export const productsGroup = [
  screen('ProductTypeView', () => import('./usage/ProductTypeView'), { titleKey: null }),
  screen('ProductPriceInfoView', () => import('./details/ProductPriceInfoView'), options),
  screen('ActiveProductInfoView', () => import('./details/ActiveProductInfoView'), options),
  screen('ConfirmResignationInfoView', () => import('./ordering/ConfirmResignationInfoView'), { results }),
  screen('ActivateProductView', () => import('./ordering/ActivateProductView'), order),
  screen(
    'ActivateSubscriptionProductView',
    () => import('./ordering/ActivateSubscriptionProductView'),
    order,
  ),
  screen(
    'ActivateCardAndSubscriptionProductView',
    () => import('./ordering/ActivateCardAndSubscriptionProductView'),
    { ...options, results: [...results, 'PendingCardOperationResultView'] },
  ),
  screen('ProductActivationStatusView', () => import('./ordering/ProductActivationStatusView'), {
    ...options,
    headerBackVisible: false,
  }),
  screen('DeeplinkProductsView', () => import('./details/DeeplinkProductsView'), options),
  screen('OtherProductsView', () => import('./overview/OtherProductsView')),
  ...premiumRateGroup,
  ...tariffPlanGroup,
  ...leadGroup,
];
