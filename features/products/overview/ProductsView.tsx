/*
 * Chooses what stands for the selected context: a request to select one, the banners for
 * agreements, or the products of a number.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { useChangeContext } from '@/core/accounts';
import type { Routes } from '@/shell/navigation';
import { SelectContext } from '@/shell/context';

import { ProductBanners } from './ProductBanners';
import { ProductsBase } from './ProductsBase';

/** What the selected number has and can have. */
export function ProductsView() {
  const { params } = useRoute<RouteProp<Routes, 'ProductsFlow'>>();
  const { isSelectedContext, isAgreementContext, isOnlyAgreementsAccount } = useChangeContext();
  // Checked first: without a selected context there is no number whose products could be shown.
  if (!isSelectedContext) return <SelectContext safeAreView noBottomInset />;
  if (isOnlyAgreementsAccount || isAgreementContext) return <ProductBanners />;
  return <ProductsBase scrollToBottom={params?.scrollToBottom} />;
}
