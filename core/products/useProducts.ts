import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { useChangeContext } from '@/core/accounts';

import { productsOfNumber, useProductsQuery, type Product } from './products';
import type { ProductType } from './ProductType';

const none: Product[] = [];

const withStatus = (products: readonly Product[], ...statuses: Product['status'][]) =>
  products.filter(({ status }) => statuses.includes(status));

/** A product that runs tells how it is paid, an offer how it can be paid. */
function split(products: readonly Product[], paymentKind?: string) {
  const held = products.filter(({ paymentType }) => !paymentKind || paymentType === paymentKind);
  const offered = products.filter(
    ({ priceList }) => !paymentKind || priceList?.some(({ type }) => type === paymentKind),
  );
  return {
    activeProducts: withStatus(held, 'active', 'grace_period'),
    pendingProducts: withStatus(held, 'pending', 'pending_activation'),
    inactiveProducts: withStatus(offered, 'inactive'),
  };
}

/** The products of the selected number: of some kinds or all, paid in one way or any. */
export function useProducts(types?: readonly ProductType[], paymentKind?: string) {
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { data, isLoading, isLoadingError } = useProductsQuery(msisdn, types);
  const cache = useQueryClient();
  const allProducts = data?.products ?? none;
  const lists = useMemo(() => split(allProducts, paymentKind), [allProducts, paymentKind]);
  /** Asks again for all that screens show of this number's products. */
  const refetch = useCallback(
    () => cache.invalidateQueries({ queryKey: productsOfNumber(msisdn) }),
    [cache, msisdn],
  );
  return { allProducts, ...lists, msisdn, isLoading, hasFailed: isLoadingError, refetch };
}
