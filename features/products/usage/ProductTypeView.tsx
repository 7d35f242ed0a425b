/*
 * Shows the products of one kind: those that run, with the data usage above and the way to the
 * history below, and those on offer. The route decides what appears, and without
 * showActiveProducts only the offer remains. The chosen period is kept here because the chart and
 * the history button share it.
 */
import { useLayoutEffect, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { productsKey, ProductType, useProducts } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';
import { IconInformationTile, LoadProblem, MegaphoneIcon, ProductsSection, ScrollContainer } from '@/ui-kit';
import { ProductTile } from '@/shell/products';

import { ExtendedProductTile } from './ExtendedProductTile';
import { DataUsage } from './DataUsage';
import { UsageHistoryButton } from './UsageHistoryButton';
import { PeriodsType } from './usagePeriods';

/** The products of one kind: those of the selected number with what was used, and those that it can have. */
export function ProductTypeView({ route }: ScreenProps<'ProductTypeView'>) {
  const { name, type, showActiveProducts = false } = route.params;
  const { t } = useTranslation('ProductTypeView');
  const [period, setPeriod] = useState<PeriodsType>(PeriodsType.DAYS_30);
  const products = useProducts([type]);
  // An empty list proves nothing while loading or after a failure, so the tile for an empty offer
  // waits for both to be ruled out. Only one section shows that it is loading: the active one if
  // it is there, otherwise the offer.
  const { msisdn, activeProducts, inactiveProducts, isLoading, hasFailed } = products;
  const navigation = useAppNavigation();
  // A layout effect runs before the screen is painted, so the right title is there from the start.
  useLayoutEffect(() => navigation.setOptions({ title: name }), [navigation, name]);
  // The key has to be made of the same number and kind that useProducts loaded, or another list
  // would be meant.
  useRefetchWhenNotificationsDisabled(productsKey(msisdn, [type]));

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{name}</AccessibilityTitle>
      {showActiveProducts && type === ProductType.DATA && <DataUsage period={period} onPeriod={setPeriod} />}
      {hasFailed && <LoadProblem onRetry={products.refetch} />}
      {showActiveProducts && (
        <ProductsSection
          title={t('Active')}
          products={activeProducts}
          renderProduct={(product) => <ExtendedProductTile product={product} />}
          isLoading={isLoading}
        />
      )}
      <ProductsSection
        title={showActiveProducts ? t('Inactive') : undefined}
        products={inactiveProducts}
        renderProduct={(product) => <ProductTile product={product} />}
        isLoading={isLoading && !showActiveProducts}
      />
      {inactiveProducts.length === 0 && !isLoading && !hasFailed && (
        <IconInformationTile
          marginBottom={16}
          icon={<MegaphoneIcon />}
          iconPosition="left"
          title={t('InactiveEmptyTitle')}
          content={t('InactiveEmptyDescription')}
        />
      )}
      {showActiveProducts && <UsageHistoryButton type={type} period={period} />}
    </ScrollContainer>
  );
}
