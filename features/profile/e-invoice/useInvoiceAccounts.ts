/*
 * Turns the authorized postpaid accounts and their invoice types into one list for the e-invoice
 * flow. The account codes load first, then the query for them runs, and isLoading spans both
 * steps. The number kept by the flow, or else the selected one, decides under which number an
 * account appears.
 */
import { useAccounts, useChangeContext } from '@/core/accounts';
import { usePaymentInvoiceTypeQuery } from '@/core/api';

import { useGreenInvoiceActor } from './useGreenInvoiceActor';

export interface InvoiceAccount {
  billAccountCode: string;
  /** The number that the customer knows the account by. */
  msisdn: string;
  otherMsisdns: string[];
  isGreenInvoiceEnabled: boolean;
}

/** The accounts that get invoices, each under the number that the customer came with, if it has that. */
export function useInvoiceAccounts() {
  const [{ context }] = useGreenInvoiceActor();
  const { selectedMsisdn } = useChangeContext();
  const { authorizedBillAccountCodes: codes, isLoading: isOpening } = useAccounts(['Postpaid']);
  // Without codes there is nothing to ask for, so the query stays off.
  const { data, isLoading, isLoadingError, refetch } = usePaymentInvoiceTypeQuery(codes, undefined, {
    enabled: codes.length > 0,
  });
  const known = context.msisdn ?? selectedMsisdn;

  const accounts = data?.accounts?.flatMap(
    ({ billAccountCode, invoiceType, subscriptions = [] }): InvoiceAccount[] => {
      const numbers = subscriptions.map((one) => one.msisdn);
      // With 222 known, the numbers 111 and 222 give msisdn 222 and otherMsisdns [111]; with 333
      // known, the first number, 111, is used.
      const msisdn = numbers.find((one) => one === known) ?? numbers[0];
      // An account without subscriptions has no number to show and is left out.
      if (!msisdn) return [];
      return [
        {
          billAccountCode,
          msisdn,
          otherMsisdns: numbers.filter((one) => one !== msisdn),
          isGreenInvoiceEnabled: invoiceType === 'e-invoice',
        },
      ];
    },
  );
  return { accounts, isLoading: isOpening || isLoading, hasFailed: isLoadingError, refetch, known };
}
