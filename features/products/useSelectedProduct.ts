import { useState } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { useProductsQuery, type PriceList, type Product } from '@/core/products';
import { selectSelectedProduct, useAppSelector } from '@/core/store';
import { usePaymentReferenceQuery } from '@/features/payments';

const SUBSCRIPTION = 'Subscription';

/** Whether a card pays: what can be ordered says so in its order, and for what runs the operator, where it tells. */
function isPaidByCard({ paymentType = SUBSCRIPTION, operations = [] }: Product) {
  const order = operations.find(({ name }) => name === 'activate');
  return order ? Boolean(order.parameters) : paymentType === SUBSCRIPTION;
}

/** The only price list, or else the first for a card, whoever orders. Without one the product's own price holds. */
function choosePriceList({ priceList = [], price }: Product): PriceList | undefined {
  const chosen = priceList.length === 1 ? priceList[0] : priceList.find(({ type }) => type === SUBSCRIPTION);
  return chosen ?? (price ? { basePrice: price } : undefined);
}

/**
 * Whether the product is still as the customer has chosen it. Gone is what was sold out or ordered elsewhere, and all once
 * the number has gone; what is unclear will show in a moment.
 */
type ProductState = 'there' | 'unclear' | 'gone';

/** On offer; anything else is held, or on its way. */
const isOffer = ({ status }: Product) => status === 'inactive';

/** The chosen product as it is on offer, or held, now: since it was chosen its price may have changed. */
function useNewest(msisdn: string) {
  const chosen = useAppSelector(selectSelectedProduct);
  if (!chosen) throw new Error('SelectedProduct has to be not null');
  const { data: { products } = {}, isFetchedAfterMount } = useProductsQuery(msisdn, [], { staleTime: 0 });
  const same = products?.filter(({ productId }) => productId === chosen.productId) ?? [];
  const alike = same.filter((one) => isOffer(one) === isOffer(chosen));
  const newest = alike.find(({ instanceId }) => instanceId === chosen.instanceId);
  const [wasListed, setListed] = useState(false);
  if (newest && !wasListed) setListed(true);

  // An answer without a list tells nothing of what has gone.
  const hasLeft = products !== undefined && !newest;
  // What was recommended may never have been in the list, or stand there as ordered already.
  const isOtherwise = same.length > 0 && alike.length === 0;
  const isGone = wasListed ? hasLeft : isOtherwise && isFetchedAfterMount;
  // An answer from before the choice may not know yet what was chosen.
  const state: ProductState = isGone ? 'gone' : isOtherwise ? 'unclear' : 'there';
  return { product: newest ?? chosen, state };
}

/** The product that the customer looks at, and how its number would pay for it. For the outermost part of a screen. */
export function useSelectedProduct() {
  const { getBrandFormMsisdn } = useAccounts();
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { product, state } = useNewest(msisdn);
  const isPrepaid = getBrandFormMsisdn(msisdn) === AccountType.PREPAID;
  const cardQuery = usePaymentReferenceQuery(isPrepaid ? msisdn : '');
  const reference = cardQuery.data?.paymentReference;

  // Others find everything on the bill, or pay from their balance.
  const isByCard = isPrepaid && isPaidByCard(product);
  const priceList = choosePriceList(product);
  return {
    msisdn,
    isPrepaid,
    product,
    state: msisdn ? state : 'gone',
    priceList,
    /** The card pays for it every month. */
    isSubscription: isByCard && priceList?.type === SUBSCRIPTION,
    /** The stored card, if there is one. */
    card: reference?.cardNumberMask ? reference : undefined,
    cardQuery,
  };
}

export type SelectedProduct = ReturnType<typeof useSelectedProduct>;
