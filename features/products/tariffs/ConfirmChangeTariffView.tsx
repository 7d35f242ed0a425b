/*
 * Takes the consent to the terms and sends the order. The active products are listed for the
 * customer to see what may be lost, and the first document of the chosen plan becomes the single
 * consent. The order itself carries just the id of the plan. The button stays disabled until the
 * terms are accepted, and also when the plan is gone.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useProducts } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { InvalidNote, RegulationsSections } from '@/shell/forms';
import {
  Box,
  CircledBasketIcon,
  LoadProblem,
  PrimaryButton,
  ProductsSection,
  ScrollContainer,
  SectionTitle,
  Typography,
} from '@/ui-kit';
import { ProductTile } from '@/shell/products';

import { ProductInfoTile } from '../ProductInfoTile';
import { TariffProductSkeletons, TariffSkeleton } from './TariffSkeleton';
import { useTariffOrder } from './useTariffOrder';
import { useChosenTariff, useTariffPlan } from './useTariffPlan';

/** What may be lost with the old plan, the terms of the new one, and the last word. */
export function ConfirmChangeTariffView() {
  const { t } = useTranslation('ConfirmChangeTariffView');
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const plan = useTariffPlan(msisdn, true);
  // With hasNewFee the fee is shown on this screen too, next to the button that agrees to it.
  // Otherwise the summary before this screen is where it was shown.
  const { tariff, isGone, hasNewFee } = useChosenTariff(plan);
  const { submit, isSubmitting } = useTariffOrder(msisdn, tariff?.name);
  const { activeProducts, isLoading, hasFailed, refetch } = useProducts();
  const [isAccepted, setAccepted] = useState(false);

  if (plan.isTariffLoading) return <TariffSkeleton />;
  // Just the loading of the products holds the screen back. When it fails, a retry stands above
  // the list and the plan can still be ordered.
  if (isLoading) {
    return (
      <ScrollContainer>
        <TariffProductSkeletons productsQuantity={3} />
      </ScrollContainer>
    );
  }
  // With documents missing or empty, terms and consent are both undefined. A note then replaces
  // the checkbox, nothing is left to set isAccepted, and the button stays disabled.
  const terms = tariff?.documents?.[0];
  // As there is one consent, accepting all of them is the same as accepting this one, and
  // isAccepted can serve for both flags of consentsHook.
  const consent = terms && {
    id: terms.url,
    title: terms.name,
    content: '',
    required: true,
    documents: [terms],
  };
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title', { plan: tariff?.name })}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      {hasFailed && <LoadProblem onRetry={refetch} />}
      <ProductsSection
        marginBottom={8}
        title={t('ActiveServices')}
        products={activeProducts}
        renderProduct={(product) => <ProductTile abbreviated readOnly product={product} />}
      />
      <SectionTitle>{t('AcceptTermsSection')}</SectionTitle>
      {consent ? (
        <RegulationsSections
          documentsAcceptCheckboxTitle={t('AcceptServiceRegulation')}
          consentsHook={{
            consents: [consent],
            checkAll: setAccepted,
            isCheckedAll: isAccepted,
            requiredConsentsValid: isAccepted,
          }}
        />
      ) : (
        <InvalidNote>{t('common:Regulations.Invalid')}</InvalidNote>
      )}
      {hasNewFee && (
        <>
          <SectionTitle>{t('ChangeTariffPlanView:CostPlanTile')}</SectionTitle>
          <ProductInfoTile icon={<CircledBasketIcon />}>
            {formatCurrency(tariff?.changePrice)}
          </ProductInfoTile>
        </>
      )}
      <Box flexGrow={1} minHeight={24} />
      {isGone && <InvalidNote>{t('common:NoLongerAvailable')}</InvalidNote>}
      <PrimaryButton
        disabled={!isAccepted || isGone}
        isLoading={isSubmitting}
        onPress={() => tariff && submit({ id: tariff.id })}
      >
        {t('ConfirmButton')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
