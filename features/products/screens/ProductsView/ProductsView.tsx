/*
 * Chooses between three views by what is selected: a prompt to select something, the header alone
 * for agreements, or the full list of products.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { useChangeContext } from '@/core/accounts';
import type { Routes } from '@/shell/navigation';
import { SelectContext } from '@/shell/context';
import { ScrollContainer } from '@/ui-kit';

import { ProductsBase } from './ProductsBase';
import { ProductsHeader } from './ProductsHeader';

/** What the selected number has and can have. */
export function ProductsView() {
  const { params } = useRoute<RouteProp<Routes, 'ProductsFlow'>>();
  const { isSelectedContext, isAgreementContext, isOnlyAgreementsAccount } = useChangeContext();
  if (!isSelectedContext) return <SelectContext safeAreView noBottomInset />;
  if (isOnlyAgreementsAccount || isAgreementContext) {
    return (
      <ScrollContainer safeAreView noBottomInset>
        <ProductsHeader />
      </ScrollContainer>
    );
  }
  // The route may be opened without params; scrollToBottom is then undefined and no scrolling is
  // asked for.
  return <ProductsBase scrollToBottom={params?.scrollToBottom} />;
}
