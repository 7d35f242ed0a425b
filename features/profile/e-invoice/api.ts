import { api, getFrom, sendTo, topics, touchedBy, useApiMutation, useApiQuery } from '@/core/api';
import type { DocumentLink } from '@/ui-kit';

export type InvoiceType = 'e-invoice' | 'paper';
/** With or without a list of all calls. */
export type BillType = 'summary' | 'detailed';

export interface InvoiceSettings {
  type?: InvoiceType;
  /** "pending" while a change is under way. */
  status?: string;
  billType?: BillType;
  email?: string;
  regulations?: DocumentLink[];
}

export const invoiceSettingsKey = (billAccountCode: string) => [
  ...topics.contacts,
  'invoice',
  billAccountCode,
];

/** How the invoices of an account come. */
export const useInvoiceTypeQuery = (billAccountCode: string) =>
  useApiQuery<InvoiceSettings>(
    invoiceSettingsKey(billAccountCode),
    getFrom(() => api`/api/v1/account/billing-account/${billAccountCode}/invoice`),
    { enabled: billAccountCode !== '', isPending: ({ status }) => status === 'pending' },
  );

interface InvoiceChange {
  type: InvoiceType;
  email: string;
  billType: BillType;
}

/** The invoices of the number's account. */
export const useChangeInvoiceType = (msisdn: string, billAccountCode: string) =>
  useApiMutation<InvoiceChange>(
    ['useChangeInvoiceType', msisdn],
    sendTo('PATCH', () => api`/api/v1/subscription/${msisdn}/invoice`),
    { makesStale: touchedBy.contacts },
  );
