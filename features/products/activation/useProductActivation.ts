/*
 * Collects the consents that go with ordering the selected product, checks them and sends the
 * order. The answer of the info query is split by type into three consent lists; what the customer
 * ticks is kept there, and the sending reads it back from there. A sent order ends on the status
 * screen, which takes the place of the current one, unless the failure is one that the ownership
 * alert handles.
 */
import { useEffect } from 'react';

import { readApiError } from '@/core/api';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useConsents } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useProductChangeMutation, type CardParameters, type ProductConsent } from '../api/productChange';
import { useProductActivationInfo } from '../hooks/useProductActivationInfo';
import { useSelectedProduct } from '../hooks/useSelectedProduct';

/** The order of the selected product: what is accepted with it, and the sending. */
export function useProductActivation() {
  const navigation = useAppNavigation();
  const { msisdn, product } = useSelectedProduct();
  const { infoQuery, consents, priceListIncludesRegulation } = useProductActivationInfo();
  const { mutateAsync, isLoading } = useProductChangeMutation(msisdn);
  const restriction = useOwnershipRestrictionAlert();
  const standard = useConsents<ProductConsent>();
  const regulations = useConsents<ProductConsent>();
  const additional = useConsents<ProductConsent>();

  // Once: a later answer must not take away what the customer has ticked.
  const { isSuccess } = infoQuery;
  // A refetch that succeeds leaves isSuccess true, so the lists are not filled again. The first
  // run may come before the answer, with no consents yet; the change to true then fills them.
  useEffect(() => {
    const ofType = (wanted: ProductConsent['type']) => consents.filter(({ type }) => type === wanted);
    standard.setInitialConsents(ofType('standard'));
    // Rules that the price list holds are accepted with it.
    regulations.setInitialConsents(priceListIncludesRegulation ? [] : ofType('regulation'));
    additional.setInitialConsents(ofType('additional'));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- see above
  }, [isSuccess]);

  /** Every part is checked, so that everything that is missing shows at once. */
  const validate = () =>
    [regulations, standard, additional].map((part) => part.validateAllRequiredSelected()).every(Boolean);

  const activate = async (parameters?: CardParameters) => {
    // Nothing is sent while a required consent is missing; the promise then resolves without a
    // value, just as after a sent order.
    if (!validate()) return;
    const { productId: id, type, instanceId, status } = product;
    const operation = 'activate';
    // Only ticked consents are sent, whether required or not: with two of three ticked the request
    // holds two decisions. A list left empty adds none.
    const consentDecisions = [standard, regulations, additional]
      .flatMap((part) => part.consents)
      .filter(({ checked }) => checked)
      .map((consent) => ({
        decision: 'Selected' as const,
        id: consent.id,
        documentId: consent.documentId,
        type: consent.consentType,
      }));
    try {
      await mutateAsync({ id, type, instanceId, status, operation, consentDecisions, parameters });
      navigation.replace('ProductActivationStatusView', { status: true, operation });
    } catch (error) {
      // A rejected request lands here. The alert leaves the customer on this screen with the ticks
      // in place; any other failure replaces it and hands over the error code.
      const failure = readApiError(error);
      if (restriction.shouldShowOwnershipRestrictionAlert(failure.status))
        restriction.showOwnershipRestrictionAlert();
      else {
        navigation.replace('ProductActivationStatusView', {
          status: false,
          operation,
          errorCode: failure.code,
        });
      }
    }
  };

  return {
    infoQuery,
    standard,
    regulations,
    additional,
    priceListIncludesRegulation,
    validate,
    activate,
    isLoading: isLoading || infoQuery.isLoading,
  };
}

export type ProductActivation = ReturnType<typeof useProductActivation>;
