import type { ProductType } from '@/core/products';
import { lateScreen, screen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** `scrollToBottom` shows what the number can still have. */
    ProductsFlow: { scrollToBottom?: boolean } | undefined;
    /** `name` is the operator's name of the kind. */
    ProductTypeView: { name: string; type: ProductType; showActiveProducts?: boolean };
    OtherProductsView: undefined;
  }
}

/** The products of the selected number, as an area of the menu. */
export const ProductsView = lateScreen(() =>
  import('./screens/ProductsView/ProductsView').then((m) => m.ProductsView),
);

/** The products of the selected number, and what can be done with them. */
export const productsGroup = [
  screen(
    'ProductTypeView',
    lateScreen(() => import('./screens/ProductTypeView/ProductTypeView').then((m) => m.ProductTypeView)),
    { titleKey: 'ProductsView:TopBarTitle' },
  ),
  screen(
    'OtherProductsView',
    lateScreen(() => import('./screens/OtherProductsView').then((m) => m.OtherProductsView)),
    { titleKey: 'ViewTitles:OtherProductsView' },
  ),
];
