/*
 * Draws one prepaid number as a radio button with its balance, asking for the account's details
 * when the row is mounted. Being memoized, a row whose props are unchanged is not drawn again
 * merely because the list is.
 */
import { memo } from 'react';

import { useGetClientBillingAccountDetails } from '@/core/api';
import { formatCurrency, formatMsisdn } from '@/core/format';
import { useContacts } from '@/shell/contacts';
import { LoadProblem, RadioButton, SkeletonRow, TextWithAmount, Typography } from '@/ui-kit';

export interface PrepaidNumber {
  msisdn: string;
  billAccountCode: string;
}

/** A prepaid number to top up, with what is left on it. Numbers out of sight do not ask. */
export const TopUpNumber = memo(function TopUpNumber({ msisdn, billAccountCode }: PrepaidNumber) {
  const { data, isLoading, refetch } = useGetClientBillingAccountDetails(billAccountCode);
  const { getContactName } = useContacts();
  const name = getContactName(msisdn);
  // An account can hold several subscriptions, so the balance is looked up by number; if any step
  // is missing, the result is undefined.
  const left = data?.subscriptions?.find((one) => one.msisdn === msisdn)?.balance?.amount;
  // The retry shows only when no data is there at all, and it stands outside the radio button, so
  // pressing it does not choose the number.
  return (
    <>
      <RadioButton value={msisdn}>
        <TextWithAmount amount={isLoading ? <SkeletonRow width={72} height={16} /> : formatCurrency(left)}>
          {name ? <Typography variant="bodyMedium2">{name}</Typography> : null}
          <Typography variant={name ? 'bodySmall1' : 'bodyMedium2'}>{formatMsisdn(msisdn)}</Typography>
        </TextWithAmount>
      </RadioButton>
      {!isLoading && !data && <LoadProblem onRetry={refetch} />}
    </>
  );
});
