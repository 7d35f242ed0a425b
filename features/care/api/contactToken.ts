import { api, sendTo, useApiMutation } from '@/core/api';

export type ContactChannel = 'call' | 'contact_form' | 'chat' | 'refund' | 'inbox';

interface ContactTokenRequest {
  channel: ContactChannel;
  msisdn?: string;
  agreementId?: string;
  /** What the customer came from, where that matters to the contact centre. */
  formId?: string;
}

interface ContactToken {
  /** A page that knows whom it talks to; for a call, what to dial. */
  url?: string;
}

/** Tells the contact centre who is about to get in touch, and about what. */
export const useContactTokenMutation = () =>
  useApiMutation<ContactTokenRequest, ContactToken>(
    ['contact-token'],
    sendTo('POST', () => api`/api/v1/contact/authorization`),
  );
