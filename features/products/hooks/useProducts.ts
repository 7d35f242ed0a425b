/*
 * Fetches the products of the selected number and splits them by status into active, pending and
 * inactive lists. Products whose status is none of the five named below appear only in
 * allProducts.
 */
import { useMemo } from 'react';

import { useChangeContext } from '@/core/accounts';

import { useProductsQuery, type Product } from '../api/products';
import type { ProductType } from '../productTypeTiles';

/**
 * One shared array, so that the memo below is not recomputed at each render while there is no
 * data.
 */
const none: Product[] = [];

const withStatus = (products: readonly Product[], ...statuses: string[]) =>
  products.filter(({ status }) => statuses.includes(status));

/** The products of the selected number; with a kind of payment, those that are or can be paid so. */
export function useProducts(types?: readonly ProductType[], paymentKind?: string) {
  const { selectedMsisdn = '' } = useChangeContext();
  const { data, isLoading } = useProductsQuery(selectedMsisdn, types);
  const allProducts = data?.products ?? none;
  const split = useMemo(() => {
    const held = allProducts.filter(({ paymentType }) => !paymentKind || paymentType === paymentKind);
    // A product without price lists drops out as soon as a payment kind is given.
    const offered = allProducts.filter(
      ({ priceList = [] }) => !paymentKind || priceList.some(({ type }) => type === paymentKind),
    );
    return {
      activeProducts: withStatus(held, 'active', 'grace_period'),
      pendingProducts: withStatus(held, 'pending', 'pending_activation'),
      inactiveProducts: withStatus(offered, 'inactive'),
    };
  }, [allProducts, paymentKind]);
  return { allProducts, ...split, isLoading };
}
