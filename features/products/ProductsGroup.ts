import { lateScreen } from '@/shell/navigation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    /** `scrollToBottom` shows what the number can still have. */
    ProductsFlow: { scrollToBottom?: boolean } | undefined;
  }
}

/** The products of the selected number, as an area of the menu. */
export const ProductsView = lateScreen(() =>
  import('./screens/ProductsView/ProductsView').then((m) => m.ProductsView),
);
