import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { formatMsisdnWithPrefix, isMsisdnValid } from '@/core/format';
import { selectSelectedContact, useAppSelector } from '@/core/store';
import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { useTopUpAvailabilityMutation, type TopUpType } from '../api/topUps';
import { useStateFrom } from '../balances/useStateFrom';
import { useTopUpOrder } from './useTopUpOrder';

const asIs = (text: string) => text;

const showUnknownNumberAlert = () =>
  showSystemAlert(
    t('TopUpsView:IncorrectPrepaidMsisdn.Title'),
    t('TopUpsView:IncorrectPrepaidMsisdn.Description'),
    [{ text: t('TopUpsView:IncorrectPrepaidMsisdn.Button') }],
  );

/** The form of a top-up: for whom, how much and how often. */
export function useTopUps() {
  const navigation = useAppNavigation();
  const { selectedMsisdn = '' } = useChangeContext();
  // A number from the phone book takes the place of what was typed.
  const [msisdn, setMsisdn] = useStateFrom(useAppSelector(selectSelectedContact), asIs);
  const [amount, setAmount] = useState(0);
  const [type, setType] = useState<TopUpType>('automatic');
  const [isChecked, setChecked] = useState(false);
  const availability = useTopUpAvailabilityMutation(selectedMsisdn);
  const restriction = useOwnershipRestrictionAlert();

  const { order, isOrdering } = useTopUpOrder(({ status, code }, request) => {
    if (code === 'otp_verification_needed') navigation.replace('TopUpOtpView', request);
    else if (restriction.shouldShowOwnershipRestrictionAlert(status))
      restriction.showOwnershipRestrictionAlert();
    else return false;
    return true;
  });

  const isNumberWrong = !isMsisdnValid(msisdn.trim());
  const submit = async () => {
    setChecked(true);
    if (isNumberWrong || amount <= 0) return;
    const prepaidMsisdn = formatMsisdnWithPrefix(msisdn.trim());
    try {
      const { available } = await availability.mutateAsync({ prepaidMsisdn });
      if (available) await order({ prepaidMsisdn, amount, type });
      else showUnknownNumberAlert();
    } catch {
      navigation.replace('TopUpResultView', { msisdn: prepaidMsisdn, result: false });
    }
  };

  return {
    msisdn,
    setMsisdn,
    amount,
    setAmount,
    type,
    setType,
    isNumberWrong: isChecked && isNumberWrong,
    isAmountMissing: isChecked && amount <= 0,
    isSending: availability.isLoading || isOrdering,
    submit,
  };
}
