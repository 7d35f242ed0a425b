/*
 * Lists a tile for each kind of product, with what is left of it according to the usage summary,
 * and ends with a button to the products. The tiles come from useProductTypeTiles and the usages
 * from useProductUsageSummary, joined by product type, so a failed summary costs the usages but
 * not the tiles.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { useProductTypeTiles } from '@/features/products';
import { useAppNavigation } from '@/shell/navigation';
import { RatingAppTile } from '@/shell/rating';
import { LoadProblem, PrimaryButton, SkeletonTile } from '@/ui-kit';

import { ProductTypeUsageTile } from './ProductTypeUsageTile';
import { useProductUsageSummary } from './useProductUsageSummary';

/** What the selected number has, kind by kind. */
export function ProductTypeTileList() {
  const { t } = useTranslation('ProductsView');
  const navigation = useAppNavigation();
  const tiles = useProductTypeTiles();
  const { contextMsisdn, publishEventBasic } = useEventPublisher();
  const { getSummaryPackage, isLoading, isError, refetch } = useProductUsageSummary();

  // Runs on each focus and again if the number changes while the screen is in front. It stands
  // above the loading return, so a visit is reported before the summary has arrived.
  useFocusEffect(
    useCallback(
      () => publishEventBasic('msisdn_services_view', contextMsisdn),
      [publishEventBasic, contextMsisdn],
    ),
  );

  // Placeholders replace the whole list, including the button to the products, until loading ends.
  if (isLoading) {
    return (
      <>
        <SkeletonTile marginBottom={16} />
        <SkeletonTile />
      </>
    );
  }
  // A failure is shown above the tiles, not in their place. The rating tile follows the data tile
  // and is missing when there is no such tile.
  return (
    <>
      {isError && <LoadProblem onRetry={refetch} />}
      {tiles.map(({ productType, icon, displayName }) => (
        <Fragment key={productType}>
          <ProductTypeUsageTile
            productType={productType}
            icon={icon}
            displayName={displayName}
            summaryPackage={getSummaryPackage(productType)}
          />
          {productType === 'data' && <RatingAppTile isSeldom marginBottom={16} />}
        </Fragment>
      ))}
      <PrimaryButton onPress={() => navigation.navigate('ProductsFlow', { scrollToBottom: true })}>
        {t('NavigateToProducts')}
      </PrimaryButton>
    </>
  );
}
