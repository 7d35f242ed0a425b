import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useProducts } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { InvalidNote, RegulationsSections } from '@/shell/forms';
import { Box, PrimaryButton, ProductsSection, ScrollContainer, SectionTitle, Typography } from '@/ui-kit';
import { ProductTile } from '@/shell/products';

import { TariffProductSkeletons, TariffSkeleton } from './TariffSkeleton';
import { useTariffOrder } from './useTariffOrder';
import { useChosenTariff, useTariffPlan } from './useTariffPlan';

/** What may be lost with the old plan, the terms of the new one, and the last word. */
export function ConfirmChangeTariffView() {
  const { t } = useTranslation('ConfirmChangeTariffView');
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const tariff = useChosenTariff();
  const { availableTariffs, isTariffLoading } = useTariffPlan(msisdn);
  const { submit, isSubmitting } = useTariffOrder(msisdn, tariff?.name);
  const { activeProducts, isLoading } = useProducts();
  const [isAccepted, setAccepted] = useState(false);

  if (isTariffLoading) return <TariffSkeleton />;
  if (isLoading) {
    return (
      <ScrollContainer>
        <TariffProductSkeletons productsQuantity={3} />
      </ScrollContainer>
    );
  }
  // The terms of the chosen plan, as long as it is on offer.
  const terms = availableTariffs.find(({ id }) => id === tariff?.id)?.documents?.[0];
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
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton
        disabled={!isAccepted}
        isLoading={isSubmitting}
        onPress={() => tariff && submit({ id: tariff.id })}
      >
        {t('ConfirmButton')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
