/*
 * Holds the state of the top-up form and turns it into an order. Submitting checks the number and
 * the amount, then hands a request to `useTopUpOrder`, which runs `checkAndOrder`: first the
 * availability of the number, then the activation. A refusal comes back through `explain`, which
 * opens another screen or an alert. The errors of the fields stay hidden until the first attempt
 * to submit.
 */
import { useState } from 'react';

import { failBeforeOrder } from '@/core/api';
import { formatMsisdnWithPrefix, isMsisdnValid } from '@/core/format';
import { selectSelectedContact, useAppSelector } from '@/core/store';
import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { useTopUpActivation, useTopUpAvailabilityMutation, type TopUpRequest, type TopUpType } from './api';
import { useStateFrom } from '../useStateFrom';
import { useTopUpOrder } from './useTopUpOrder';

const numberOf = ({ selectedContactMsisdn }: { selectedContactMsisdn: string }) => selectedContactMsisdn;

const showUnknownNumberAlert = () =>
  showSystemAlert(
    t('TopUpsView:IncorrectPrepaidMsisdn.Title'),
    t('TopUpsView:IncorrectPrepaidMsisdn.Description'),
    [{ text: t('TopUpsView:IncorrectPrepaidMsisdn.Button') }],
  );

/** The form of a top-up on the bill of `payer`: for whom, how much of what the payer may pay, and how often. */
export function useTopUps(payer: string, amounts: readonly number[]) {
  const navigation = useAppNavigation();
  // A number from the phone book takes the place of what was typed.
  const [msisdn, setMsisdn] = useStateFrom(useAppSelector(selectSelectedContact), numberOf);
  const [chosenAmount, setAmount] = useState(0);
  // A choice that `amounts` does not contain counts as none: with 10 and 20 on offer, a chosen 50
  // becomes 0 and `submit` stops. The state keeps the 50, so it counts again once the list offers
  // it.
  const amount = amounts.includes(chosenAmount) ? chosenAmount : 0;
  const [type, setType] = useState<TopUpType>('automatic');
  const [isChecked, setChecked] = useState(false);
  const availability = useTopUpAvailabilityMutation(payer);
  const activation = useTopUpActivation(payer);
  const restriction = useOwnershipRestrictionAlert();

  const checkAndOrder = {
    key: ['top-up', payer],
    // The activation is sent only after a positive answer. `undefined` is how `useTopUpOrder`
    // learns that the number cannot be topped up.
    run: async (request: TopUpRequest) => {
      const { available } = await availability
        .run({ prepaidMsisdn: request.prepaidMsisdn })
        .catch(failBeforeOrder);
      return available ? activation.run(request) : undefined;
    },
  };
  const { order, isOrdering } = useTopUpOrder(payer, checkAndOrder, {
    // `true` means that the customer has been led on or told; `false` makes `useTopUpOrder` open
    // the result screen with a failure.
    explain: ({ status, code }, request) => {
      if (code === 'otp_verification_needed') navigation.replace('TopUpOtpView', { payer, order: request });
      else if (restriction.shouldShowOwnershipRestrictionAlert(status, payer))
        restriction.showOwnershipRestrictionAlert();
      else return false;
      return true;
    },
    onUnknownNumber: showUnknownNumberAlert,
  });

  const isNumberWrong = !isMsisdnValid(msisdn.trim());
  const submit = () => {
    // Set before the early return, or the fields would not show why nothing was sent.
    setChecked(true);
    if (isNumberWrong || amount <= 0) return;
    order({ prepaidMsisdn: formatMsisdnWithPrefix(msisdn.trim()), amount, type });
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
    isSending: isOrdering,
    submit,
  };
}
