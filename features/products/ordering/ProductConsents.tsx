/*
 * Renders the consents of an order in up to two titled sections, one for regulations and standard
 * consents, the other for additional ones. Each group is a state of its own inside the order,
 * which the shared form sections read and change, so nothing is stored here.
 */
import { useTranslation } from '@/core/i18n';
import { ConsentsSection, RegulationsSections } from '@/shell/forms';
import { SectionTitle } from '@/ui-kit';

import type { ProductActivation } from './useProductActivation';

interface ProductConsentsProps {
  order: ProductActivation;
  /** Paid by card: its consents are those to letters and offers. */
  isByCard?: boolean;
}

/** The rules of a product and the consents that belong to it. */
export function ProductConsents({ order, isByCard }: ProductConsentsProps) {
  const { t } = useTranslation('ActivateProductView');
  const { regulations, standard, priceListIncludesRegulation } = order;
  // Regulations and standard consents share one title, so it goes only when both are empty. With 0
  // + 0 consents it still shows if the price list includes the regulation, because that has to be
  // told even with nothing to tick.
  const isEmpty = regulations.consents.length + standard.consents.length === 0;
  if (isEmpty && !priceListIncludesRegulation) return null;
  return (
    <>
      <SectionTitle>{t('MobileCarrier.Consents.SectionTitle')}</SectionTitle>
      <RegulationsSections
        consentsHook={regulations}
        documentsAcceptCheckboxTitle={t('MobileCarrier.Consents.DocumentsAccept')}
        priceListIncludesRegulation={priceListIncludesRegulation}
      />
      <ConsentsSection
        consentsHook={standard}
        selectAllTitle={t('MobileCarrier.Consents.SelectAll.Title')}
        selectAllDescription={isByCard ? t('MobileCarrier.Consents.SelectAll.Description') : undefined}
      />
    </>
  );
}

/** Consents to marketing that come with a product. */
export function AdditionalConsents({ order }: { order: ProductActivation }) {
  const { t } = useTranslation('ActivateProductView');
  // Without this check the title would stand above an empty section.
  if (order.additional.consents.length === 0) return null;
  return (
    <>
      <SectionTitle>{t('MobileCarrier.AdditionalConsents.SectionTitle')}</SectionTitle>
      <ConsentsSection
        consentsHook={order.additional}
        selectAllTitle={t('PaymentCarrier.Consents.SelectAll.Title')}
        selectAllDescription={t('MobileCarrier.AdditionalConsents.SelectAll.Description')}
      />
    </>
  );
}
