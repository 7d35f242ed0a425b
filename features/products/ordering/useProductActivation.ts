import { useEffect } from 'react';

import { useConsents } from '@/shell/forms';

import type { CardParameters, ProductConsent } from '../api';
import { useProductActivationInfo } from '../details/useProductActivationInfo';
import { useProductChange } from './useProductChange';
import type { SelectedProduct } from '../useSelectedProduct';

/** The order of the selected product: what is accepted with it, and the sending. */
export function useProductActivation(selected: SelectedProduct) {
  const { infoQuery, consents, priceListIncludesRegulation } = useProductActivationInfo(selected);
  const { submit, isSubmitting } = useProductChange(selected, 'activate');
  const standard = useConsents<ProductConsent>();
  const regulations = useConsents<ProductConsent>();
  const additional = useConsents<ProductConsent>();

  // Once: a later answer must not take away what the customer has ticked.
  const isKnown = infoQuery.data !== undefined;
  useEffect(() => {
    const ofType = (wanted: ProductConsent['type']) => consents.filter(({ type }) => type === wanted);
    standard.setInitialConsents(ofType('standard'));
    // Rules that the price list holds are accepted with it.
    regulations.setInitialConsents(priceListIncludesRegulation ? [] : ofType('regulation'));
    additional.setInitialConsents(ofType('additional'));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- see above
  }, [isKnown]);

  /** Every part is checked, so that everything that is missing shows at once. */
  const validate = () =>
    [regulations, standard, additional].map((part) => part.validateAllRequiredSelected()).every(Boolean);

  const activate = (parameters?: CardParameters) => {
    if (!validate()) return;
    const accepted = [standard, regulations, additional]
      .flatMap((part) => part.consents)
      .filter(({ checked }) => checked);
    submit(
      accepted.map(({ id, documentId, consentType }) => ({
        decision: 'Selected',
        id,
        documentId,
        type: consentType,
      })),
      parameters,
    );
  };

  return {
    isGone: selected.state === 'gone',
    infoQuery,
    standard,
    regulations,
    additional,
    priceListIncludesRegulation,
    validate,
    activate,
    isLoading: isSubmitting || infoQuery.isLoading,
  };
}

export type ProductActivation = ReturnType<typeof useProductActivation>;
