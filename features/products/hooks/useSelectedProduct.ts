import { useChangeContext } from '@/core/accounts';
import { AccountType } from '@/core/api';
import type { Product } from '@/core/products';
import { selectSelectedProduct, useAppSelector } from '@/core/store';
import { usePaymentReferenceQuery } from '@/features/payments';

const SUBSCRIPTION = 'Subscription';

/** A product's only price list, or else that of its subscription. */
export const choosePriceList = ({ priceList = [] }: Product) =>
  priceList.length === 1 ? priceList[0] : priceList.find(({ type }) => type === SUBSCRIPTION);

/** The product that the customer looks at, and how the selected number would pay for it. */
export function useSelectedProduct() {
  const { selectedMsisdn: msisdn = '', checkSelectedType } = useChangeContext();
  const product = useAppSelector(selectSelectedProduct);
  const isPrepaid = checkSelectedType([AccountType.PREPAID]) === true;
  const cardQuery = usePaymentReferenceQuery(isPrepaid ? msisdn : '');
  const reference = cardQuery.data?.paymentReference;
  if (!product) throw new Error('SelectedProduct has to be not null');

  const priceList = choosePriceList(product);
  const may = (operation: string) => product.operations?.find(({ name }) => name === operation);
  return {
    msisdn,
    isPrepaid,
    product,
    priceList,
    isSubscription: priceList?.type === SUBSCRIPTION,
    /** The stored card, if there is one. */
    card: reference?.cardNumberMask ? reference : undefined,
    cardQuery,
    activation: may('activate'),
    deactivation: may('deactivate'),
  };
}
