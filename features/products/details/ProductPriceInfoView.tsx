/*
 * Presents an offer with its price and rules and leads into ordering it. The selected product
 * feeds the activation info, the start of the order and the report of the view. What stands at the
 * bottom is decided in order: a note if the product is gone, nothing if it cannot be activated, a
 * retry if the card failed to load, and otherwise the button.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { isPossible } from '@/core/products';
import { InvalidNote } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { Box, Column, LoadProblem, PrimaryButton, ScrollContainer } from '@/ui-kit';

import { useActivationStart } from '../ordering/useActivationStart';
import { useProductActivationInfo } from './useProductActivationInfo';
import { useSelectedProduct, type SelectedProduct } from '../useSelectedProduct';
import { GracePeriodTile } from './GracePeriodTile';
import { PriceListActionInfo } from './PriceListActionInfo';
import { PriceListTile } from './PriceListTile';
import { ProductDescription } from './ProductDescription';
import { NumberFact } from './ProductFacts';

/** A product that can be ordered: what it is and what it costs. */
export function ProductPriceInfoView() {
  const { t } = useTranslation('ProductPriceInfoView');
  const selected = useSelectedProduct();
  const { msisdn, product, priceList, state } = selected;
  // A regulation without documents disables the button, so the order cannot be started from here.
  const { infoQuery, regulationDocuments, invalidRegulations } = useProductActivationInfo(selected);
  // cardQuery may be undefined, hence the optional chaining below; then only the info query and
  // the state can keep the button loading.
  const { start, cardQuery } = useActivationStart(selected);
  useDetailsReport(selected);
  return (
    <ScrollContainer>
      <ProductDescription product={product} documents={regulationDocuments} />
      <Column gap={16}>
        {product.status === 'grace_period' && <GracePeriodTile />}
        {priceList && <PriceListActionInfo priceList={priceList} />}
        {priceList && <PriceListTile priceList={priceList} />}
        <NumberFact msisdn={msisdn} />
      </Column>
      <Box flexGrow={1} minHeight={24} />
      {state === 'gone' ? (
        <InvalidNote>{t('common:NoLongerAvailable')}</InvalidNote>
      ) : !isPossible('activate', product) ? null : cardQuery?.isLoadingError ? (
        <LoadProblem onRetry={cardQuery.refetch} />
      ) : (
        <PrimaryButton
          isLoading={infoQuery.isLoading || cardQuery?.isFetching || state === 'unclear'}
          disabled={invalidRegulations}
          onPress={start}
        >
          {t('GoToActivation')}
        </PrimaryButton>
      )}
    </ScrollContainer>
  );
}

/** Tells the operator which product is looked at, and from where. */
function useDetailsReport({ product }: SelectedProduct) {
  const navigation = useAppNavigation();
  const { contextMsisdn, publishProductsAndServicesEvent } = useEventPublisher();
  const { productId, name } = product;
  // The effect runs on every focus, so coming back to this screen reports again. The callback has
  // to be memoised, as a new function on each render would also run the effect while focused.
  useFocusEffect(
    useCallback(() => {
      // The last three routes include this one, so the number's details count as the source only
      // if they are at most two screens back in the stack.
      const last = navigation.getState().routes.slice(-3);
      const source = last.some((route) => route.name === 'MsisdnDetailsView')
        ? 'MsisdnDetailsView'
        : 'Package&Services';
      publishProductsAndServicesEvent('product_details_view', contextMsisdn, productId, name, source);
    }, [navigation, publishProductsAndServicesEvent, contextMsisdn, productId, name]),
  );
}
