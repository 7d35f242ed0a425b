import { useEffect } from 'react';

import type { Product } from '@/core/products';
import { updateDisplayNames, useAppDispatch } from '@/core/store';

/** The operator's names for the kinds of products. The first that an answer gives to a kind holds. */
export function mapCategoriesToTilesFromProducts(products: readonly Product[]) {
  const names: Record<string, string> = {};
  for (const { productType, displayName } of products.flatMap(({ categories }) => categories ?? [])) {
    if (productType && displayName) names[productType] ??= displayName;
  }
  return names;
}

/** Keeps the names for every screen that lists the kinds. */
export function useLearnedNames(products: readonly Product[]) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (products.length > 0) dispatch(updateDisplayNames(mapCategoriesToTilesFromProducts(products)));
  }, [dispatch, products]);
}
