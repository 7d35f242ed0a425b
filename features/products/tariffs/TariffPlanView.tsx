/*
 * Shows the plan of a prepaid number with its active, pending and inactive products. The number
 * that comes with the products is the one whose plan is asked for, which keeps both about the same
 * number. Loading products put a skeleton in place of the page, whereas a loading plan takes up
 * just one placeholder row. A change under way replaces everything except the tile of the number.
 */
import { AccountType } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { ProductType, useProducts } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { useAppNavigation } from '@/shell/navigation';
import { useOpenUrl } from '@/shell/screens';
import {
  Box,
  LinkButton,
  LoadProblem,
  PrimaryButton,
  ProductsSection,
  ScrollContainer,
  SkeletonRow,
  SkeletonTileWithIcon,
} from '@/ui-kit';
import { ProductTile } from '@/shell/products';

import { InactiveProductsSection } from '../overview/InactiveProductsSection';
import type { Tariff } from './api';
import { PendingTariffPlan } from './PendingTariffPlan';
import { useTariffPlan } from './useTariffPlan';

/**
 * Defined outside the component, so that each render passes the same array.
 */
const types = [ProductType.DATA, ProductType.VOICE, ProductType.SMS_MMS, ProductType.PROMOTIONS];

/** The tariff plan of a prepaid number with all that belongs to it, and the way to another plan. */
export function TariffPlanView() {
  const { t } = useTranslation('TariffPlanView');
  const navigation = useAppNavigation();
  const { activeProducts, pendingProducts, msisdn, isLoading, hasFailed, refetch } = useProducts();
  const { currentTariff, isPendingTariff, isTariffLoading, ...plan } = useTariffPlan(msisdn);
  // Also false while the offer is empty because it is loading or has failed. The button then opens
  // TariffPlanDetailsView, which shows the list itself when it has no reason to give, so an early
  // press still ends in the right place.
  const canChange = !plan.numberExpired && plan.availableTariffs.length > 0;
  // Shared by the page and the pending view. The number can be changed in both, so a customer is
  // not stuck on one whose change is under way.
  const number = <SelectedContextTile changeContextAllowed filter={AccountType.PREPAID} marginBottom={24} />;

  if (isLoading) return <Skeleton />;
  // Decided before the page is built, so that no button for another change appears while one is
  // under way.
  if (isPendingTariff) return <PendingTariffPlan>{number}</PendingTariffPlan>;
  return (
    <ScrollContainer>
      {number}
      {isTariffLoading ? <SkeletonRow width={270} height={36} marginBottom={24} /> : null}
      {currentTariff && <PlanHeader {...currentTariff} />}
      {hasFailed && <LoadProblem onRetry={refetch} />}
      <ProductsSection
        title={t('active')}
        products={activeProducts}
        renderProduct={(product) => <ProductTile product={product} />}
      />
      <ProductsSection
        title={t('pending')}
        products={pendingProducts}
        renderProduct={(product) => <ProductTile readOnly product={product} />}
      />
      <InactiveProductsSection types={types} />
      <Box flexGrow={1} minHeight={16} />
      <PrimaryButton
        onPress={() => navigation.navigate(canChange ? 'AvailableTariffPlansView' : 'TariffPlanDetailsView')}
      >
        {t('ShowAllTariff')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

/**
 * A name made of blanks counts as missing, so that no empty title is rendered. The url of a
 * document is its key and has to differ from the others in the list.
 */
function PlanHeader({ name, documents = [] }: Tariff) {
  const { onOpenDocumentPress } = useOpenUrl();
  return (
    <Box marginBottom={24}>
      {name?.trim() ? <AccessibilityTitle marginBottom={8}>{name}</AccessibilityTitle> : null}
      {documents.map((document) => (
        <LinkButton key={document.url} onPress={() => onOpenDocumentPress({ url: document.url })}>
          {document.name}
        </LinkButton>
      ))}
    </Box>
  );
}

const Skeleton = () => (
  <ScrollContainer>
    <SkeletonTileWithIcon marginBottom={24} />
    <SkeletonRow width={270} height={36} marginBottom={16} />
    <SkeletonRow width={150} height={16} marginBottom={8} />
    <SkeletonRow width={150} height={16} marginBottom={24} />
    {[1, 2, 3].map((tile) => (
      <SkeletonTileWithIcon key={tile} marginBottom={16} />
    ))}
  </ScrollContainer>
);
