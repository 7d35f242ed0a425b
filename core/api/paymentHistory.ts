/*
 * Reads the payments of the last `months` months, by number or by billing account. The dates are
 * worked out inside the request callback, so each request ends at its own present moment.
 */
import dayjs from 'dayjs';

import type { UserContext } from '@/core/store';

import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

/** How far back the history of a number goes. */
export const HISTORY_MONTHS = 12;

export interface Payment {
  paymentDate?: string;
  paymentType?: string;
  description?: string;
  amount?: number;
}

export interface PaymentHistory {
  history?: Payment[];
}

/** The payments of the selected number, or of the account that holds the selected agreement. */
export function usePaymentHistoryQuery(
  { msisdn, agreementId, billAccountCode }: UserContext,
  months: number,
  chargeType: string,
) {
  // A number wins over an account: with `msisdn` '790' and account 'A' only `subscription=790` is
  // sent. Without a number, the agreement enables the query and stands in the key, but the request
  // names its account code.
  const payer = msisdn ? { subscription: msisdn } : { billAccountCode };
  return useApiQuery<PaymentHistory>(
    [...topics.money, 'payment/history', msisdn || agreementId, chargeType],
    getFrom(
      () =>
        api`/api/v1/payment/history?${{
          ...payer,
          startDate: dayjs().subtract(months, 'month').toDate(),
          endDate: new Date(),
          chargeType: chargeType || undefined,
        }}`,
    ),
    { enabled: Boolean(msisdn || agreementId), staleTime: DEFAULT_API_STALE_TIME },
  );
}
