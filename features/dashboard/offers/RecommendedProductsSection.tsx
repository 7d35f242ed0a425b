/*
 * Shows the products recommended for the customer's numbers and leads a press on one towards its
 * purchase. The answer of the query is reduced to entries that hold a product, and each of these
 * becomes a tile. A press puts the product into the store first and settles the number after that,
 * directly or through a choice.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import type { Product } from '@/core/products';
import { selectProduct, useAppDispatch } from '@/core/store';
import { ProductTile } from '@/features/products';
import { useAppNavigation } from '@/shell/navigation';

import { useRecommendedProducts } from './api';
import { SectionHeading } from '../home/SectionHeading';

/** What the operator thinks the customer's numbers could use. */
export function RecommendedProductsSection() {
  const { t } = useTranslation('MainView');
  const { recommendedProducts = [] } = useRecommendedProducts().data ?? {};
  const open = useOpenRecommendation();
  const recommendations = recommendedProducts.flatMap(({ product, msisdnList = [] }) =>
    product ? [{ product, msisdnList }] : [],
  );
  // Loading and a request that failed without data end here too, as both leave the list at its
  // empty default.
  if (recommendations.length === 0) return null;
  return (
    <>
      <SectionHeading accessibilityRole="header" marginTop={8}>
        {t('Sections.RecommendedProducts')}
      </SectionHeading>
      {recommendations.map(({ product, msisdnList }, position) => (
        <ProductTile key={position} product={product} onPress={() => open(product, msisdnList)} />
      ))}
    </>
  );
}

/** A product is bought for one number: the only one that it is meant for, or else the customer's choice. */
function useOpenRecommendation() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { setMsisdnContext } = useChangeContext();

  return (product: Product, msisdnList: string[]) => {
    dispatch(selectProduct(product));
    // With ['a'] the context becomes 'a' and the price screen opens; with ['a', 'b'] the choice
    // opens with both; with [] the product is stored and no screen opens.
    const [msisdn, another] = msisdnList;
    if (!msisdn) return;
    if (another) {
      navigation.navigate('SelectContextView', {
        destinationScreen: ['ProductPriceInfoView'],
        msisdns: msisdnList,
        onlyMsisdns: true,
      });
      return;
    }
    setMsisdnContext(msisdn);
    navigation.navigate('ProductPriceInfoView');
  };
}
