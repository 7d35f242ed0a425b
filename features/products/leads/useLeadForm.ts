import { useState } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { useFeatureFlag } from '@/core/flags';
import { cleanUpMsisdn, formatMsisdnWithPrefix, isMsisdnValid } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useLeadConsentsQuery, useSendLeadMutation, type LeadConsent } from './api';
import { useLeadConsents } from './useLeadConsents';

const none: LeadConsent[] = [];

/** The number to call, the consents to it, and the request that goes out with them. */
export function useLeadForm(formId: string, formType: string) {
  const { t } = useTranslation('LeadFormView');
  const navigation = useAppNavigation();
  const { selectedBillAccountCode, selectedMsisdn } = useChangeContext();
  const { getBrandFormMsisdn } = useAccounts();
  const { showAlertLeads } = useFeatureFlag();
  const [msisdnInput, setMsisdnInput] = useState(() => cleanUpMsisdn(selectedMsisdn));
  const [inputError, setInputError] = useState<string>();

  const contactMsisdn = formatMsisdnWithPrefix(msisdnInput.trim());
  const brand = getBrandFormMsisdn(contactMsisdn) ?? 'Unknown';
  const { data: form, isLoading, refetch } = useLeadConsentsQuery(formId, brand);
  const checks = useLeadConsents(form?.consents ?? none);
  const type = form?.type ?? '';

  const { submit, isSubmitting } = useSubmission(useSendLeadMutation(), {
    onDone: () =>
      navigation.replace('LeadResultView', { isSuccess: true, description: form?.successSubmitDescription }),
    // The form stays below: who goes back need not fill it again.
    onFailed: () => navigation.navigate('LeadResultView', { isSuccess: false }),
  });
  const order = () =>
    submit({
      clientMsisdn: selectedMsisdn,
      contactMsisdn,
      formId,
      type,
      formType,
      consentDecisions: checks.selected.map((id) => ({ id, decision: 'selected' })),
      brand,
    });

  return {
    selectedMsisdn,
    msisdnInput,
    onMsisdnChange: (text: string) => {
      if (isMsisdnValid(text)) setInputError(undefined);
      setMsisdnInput(text);
    },
    inputError,
    form,
    isLoading,
    refetch: () => void refetch(),
    isSubmitting,
    checks,
    /** Sends the request once nothing is missing and, where the operator wants it, the customer has confirmed. */
    send: () => {
      const isNumberValid = isMsisdnValid(msisdnInput);
      setInputError(isNumberValid ? undefined : t('MsisdnError'));
      // Both, so that everything that is missing shows at once.
      if (!checks.validate() || !isNumberValid) return;
      if (type === '' || !showAlertLeads(selectedBillAccountCode)) return order();
      showSystemAlert(t('Alert.Title'), t('Alert.Subtitle'), [
        { text: t('Alert.ButtonClose') },
        { text: t('Alert.ButtonOk'), onPress: order },
      ]);
    },
  };
}
