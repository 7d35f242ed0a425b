import { useState } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import { isPossible, useProductsQuery, type PriceList, type Product } from '@/core/products';
import { selectSelectedProduct, useAppSelector } from '@/core/store';
import { usePaymentReferenceQuery } from '@/features/payments';

const SUBSCRIPTION = 'Subscription';

/** Whether a card pays: what can be ordered says so in its order, and for what runs the operator, where it tells. */
function isPaidByCard({ paymentType = SUBSCRIPTION, operations = [] }: Product) {
  const order = operations.find(({ name }) => name === 'activate');
  return order ? Boolean(order.parameters) : paymentType === SUBSCRIPTION;
}

/**
 * The price list for the way in which the product is paid: the first for a card, and the only one of the others, as nothing
 * tells these apart. A single price list is for every way, and without any the product's own price holds.
 */
function choosePriceList({ priceList = [], price }: Product, isByCard: boolean): PriceList | undefined {
  if (priceList.length === 1) return priceList[0];
  const fitting = priceList.filter(({ type }) => (type === SUBSCRIPTION) === isByCard);
  if (fitting[0] && (isByCard || fitting.length === 1)) return fitting[0];
  return price ? { basePrice: price } : undefined;
}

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
  return {
    product: newest ?? chosen,
    isGone: wasListed ? hasLeft : isOtherwise && isFetchedAfterMount,
    // An answer from before the choice may not know yet what was chosen.
    isUnclear: isOtherwise && !isFetchedAfterMount,
  };
}

/** The product that the customer looks at, and how its number would pay for it. For the outermost part of a screen. */
export function useSelectedProduct() {
  const { getBrandFormMsisdn } = useAccounts();
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const newest = useNewest(msisdn);
  const { product } = newest;
  const isGone = newest.isGone || !msisdn;
  const isPrepaid = getBrandFormMsisdn(msisdn) === AccountType.PREPAID;
  const cardQuery = usePaymentReferenceQuery(isPrepaid ? msisdn : '');
  const reference = cardQuery.data?.paymentReference;

  // Others find everything on the bill, or pay from their balance.
  const isByCard = isPrepaid && isPaidByCard(product);
  const priceList = choosePriceList(product, isByCard);
  return {
    msisdn,
    isPrepaid,
    product,
    /** It is no longer as the customer has chosen it: sold out, or ordered elsewhere; or the number has gone. */
    isGone,
    /** Whether it is gone will show in a moment. */
    isUnclear: newest.isUnclear,
    priceList,
    /** The card pays for it every month. */
    isSubscription: isByCard && priceList?.type === SUBSCRIPTION,
    /** The stored card, if there is one. */
    card: reference?.cardNumberMask ? reference : undefined,
    cardQuery,
    canOrder: !isGone && isPossible('activate', product),
    canGiveUp: !isGone && isPossible('deactivate', product),
  };
}

export type SelectedProduct = ReturnType<typeof useSelectedProduct>;
