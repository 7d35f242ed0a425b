/*
 * Gathers what the form needs for the number held by the flow: its billing account, the other
 * numbers on the invoice, the settings and a known address. Both queries are waited for, but only
 * missing settings stop the form.
 */
import { useAccounts } from '@/core/accounts';
import { useAccountEmailQuery } from '@/features/payments';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';

import { useInvoiceTypeQuery } from './api';
import { InvoiceForm } from './InvoiceForm';
import { useGreenInvoiceActor } from './useGreenInvoiceActor';
import { useInvoiceAccounts } from './useInvoiceAccounts';

/** How the invoices of one account come. */
export function GreenInvoiceFormView() {
  const [{ context }] = useGreenInvoiceActor();
  const { msisdn = '' } = context;
  // An unknown number gives an empty code, for which the settings query is not enabled.
  const billAccountCode = useAccounts().getBillAccountCodeByMsisdn(msisdn) ?? '';
  const account = useInvoiceAccounts().accounts?.find((one) => one.msisdn === msisdn);
  const { data: settings, isLoading, refetch } = useInvoiceTypeQuery(billAccountCode);
  const { data: contact, isLoading: isEmailLoading } = useAccountEmailQuery(billAccountCode);

  if (isLoading || isEmailLoading) return <ScreenSkeleton />;
  if (!settings) return <LoadFailed onRetry={() => void refetch()} />;
  // An empty address in the settings also falls back to the account's contact, and without either
  // the form gets "".
  const { type, status, billType, email } = settings;
  return (
    <InvoiceForm
      // Starts anew when the operator's answer has changed.
      key={[type, status, billType, email].join()}
      msisdn={msisdn}
      billAccountCode={billAccountCode}
      otherMsisdns={account?.otherMsisdns}
      settings={settings}
      knownEmail={email || contact?.email || ''}
    />
  );
}
