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

/**
 * A product's only price list, or else that for the way in which it is paid: the first for a card, and the only one of the
 * others, as nothing tells these apart. Without one its own price holds.
 */
function choosePriceList({ priceList = [], price }: Product, isByCard: boolean): PriceList | undefined {
  const fitting = priceList.filter(({ type }) => (type === SUBSCRIPTION) === isByCard);
  const [chosen, another] = priceList.length === 1 ? priceList : fitting;
  return chosen && (isByCard || !another) ? chosen : price ? { basePrice: price } : undefined;
}

/** The chosen product as it is on offer, or held, now: since it was chosen its price may have changed. */
function useNewest(msisdn: string) {
  const chosen = useAppSelector(selectSelectedProduct);
  const { data } = useProductsQuery(msisdn, [], { staleTime: 0 });
  // An answer without a list tells nothing of what has gone.
  const listed = data?.products?.filter(({ productId }) => productId === chosen?.productId);
  const sameState = listed?.filter(({ status }) => status === chosen?.status) ?? [];
  const newest = sameState.find(({ instanceId }) => instanceId === chosen?.instanceId);
  // What was recommended may never have been in the list, or stand there as ordered already.
  const [wasListed, setListed] = useState(false);
  if (newest && !wasListed) setListed(true);
  return {
    product: newest ?? chosen,
    isGone: Boolean(listed && !newest && (wasListed || (listed.length > 0 && sameState.length === 0))),
  };
}

/** The product that the customer looks at, and how its number would pay for it. For the outermost part of a screen. */
export function useSelectedProduct() {
  const { getBrandFormMsisdn } = useAccounts();
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { product, isGone } = useNewest(msisdn);
  const isPrepaid = getBrandFormMsisdn(msisdn) === AccountType.PREPAID;
  const cardQuery = usePaymentReferenceQuery(isPrepaid ? msisdn : '');
  const reference = cardQuery.data?.paymentReference;
  if (!product) throw new Error('SelectedProduct has to be not null');

  const may = (operation: string) => product.operations?.find(({ name }) => name === operation);
  // Others find everything on the bill, or pay from their balance.
  const isByCard = isPrepaid && isPaidByCard(product);
  const priceList = choosePriceList(product, isByCard);
  return {
    msisdn,
    isPrepaid,
    product,
    /** It is no longer as the customer has chosen it: sold out, or ordered elsewhere; or the number has gone. */
    isGone: isGone || !msisdn,
    priceList,
    /** The card pays for it every month. */
    isSubscription: isByCard && priceList?.type === SUBSCRIPTION,
    /** The stored card, if there is one. */
    card: reference?.cardNumberMask ? reference : undefined,
    cardQuery,
    activation: may('activate'),
    deactivation: may('deactivate'),
  };
}

export type SelectedProduct = ReturnType<typeof useSelectedProduct>;
