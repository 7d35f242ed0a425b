import type { ProductType } from '@/core/products';
import { lateScreen, screen } from '@/shell/navigation';
import { SkeletonTileWithIcon } from '@/ui-kit';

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
      errorCode?: string;
    };
    /** What a link says of a product: its id or its kind. */
    DeeplinkProductsView: { data: Record<string, string> };
  }
}

/** The products of the selected number, as an area of the menu. */
export const ProductsView = lateScreen(() =>
  import('./screens/ProductsView/ProductsView').then((m) => m.ProductsView),
);

/** A product in a list, as a part of another screen. */
export const ProductTile = lateScreen(
  () => import('./components/ProductTile').then((m) => m.ProductTile),
  SkeletonTileWithIcon,
);

const options = { titleKey: 'ProductsView:TopBarTitle' };

/** The products of the selected number, and what can be done with them. */
export const productsGroup = [
  screen(
    'ProductTypeView',
    lateScreen(() => import('./screens/ProductTypeView/ProductTypeView').then((m) => m.ProductTypeView)),
    options,
  ),
  screen(
    'ProductPriceInfoView',
    lateScreen(() => import('./details/ProductPriceInfoView').then((m) => m.ProductPriceInfoView)),
    options,
  ),
  screen(
    'ActiveProductInfoView',
    lateScreen(() => import('./details/ActiveProductInfoView').then((m) => m.ActiveProductInfoView)),
    options,
  ),
  screen(
    'ConfirmResignationInfoView',
    lateScreen(() =>
      import('./details/ConfirmResignationInfoView').then((m) => m.ConfirmResignationInfoView),
    ),
    { titleKey: 'ViewTitles:ConfirmResignationInfoView' },
  ),
  screen(
    'ActivateProductView',
    lateScreen(() => import('./activation/ActivateProductView').then((m) => m.ActivateProductView)),
    options,
  ),
  screen(
    'ActivateSubscriptionProductView',
    lateScreen(() =>
      import('./activation/ActivateSubscriptionProductView').then((m) => m.ActivateSubscriptionProductView),
    ),
    options,
  ),
  screen(
    'ActivateCardAndSubscriptionProductView',
    lateScreen(() =>
      import('./activation/ActivateCardAndSubscriptionProductView').then(
        (m) => m.ActivateCardAndSubscriptionProductView,
      ),
    ),
    options,
  ),
  screen(
    'ProductActivationStatusView',
    lateScreen(() =>
      import('./activation/ProductActivationStatusView').then((m) => m.ProductActivationStatusView),
    ),
    { ...options, headerBackVisible: false },
  ),
  screen(
    'DeeplinkProductsView',
    lateScreen(() => import('./details/DeeplinkProductsView').then((m) => m.DeeplinkProductsView)),
    options,
  ),
  screen(
    'OtherProductsView',
    lateScreen(() => import('./screens/OtherProductsView').then((m) => m.OtherProductsView)),
    { titleKey: 'ViewTitles:OtherProductsView' },
  ),
];
