import { api, loggingFetch, sendTo, useApiMutation, useApiQuery } from '@/core/api';

/** What the contact centre serves outside the inbox. */
export type HelpChannel = 'call' | 'contact_form' | 'chat' | 'refund';

interface About {
  msisdn?: string;
  agreementId?: string;
}

interface ContactTokenRequest extends About {
  channel: HelpChannel;
  /** What the customer came from, where that matters to the contact centre. */
  formId?: string;
}

interface ContactToken {
  /** A page that knows whom it talks to; for a call, what to dial. */
  url?: string;
}

const address = () => api`/api/v1/contact/authorization`;

/** Tells the contact centre who is about to get in touch, and about what. */
export const useContactTokenMutation = () =>
  useApiMutation<ContactTokenRequest, ContactToken>(['contact-token'], sendTo('POST', address));

/** The page with the letters about a number. It lets in once, so each visit asks for its own. */
export const useInboxTokenQuery = ({ msisdn, agreementId }: About) =>
  useApiQuery<ContactToken>(
    ['contact-token', 'inbox', msisdn, agreementId],
    (_context, _variables, headers) =>
      loggingFetch(address(), {
        method: 'POST',
        headers,
        body: JSON.stringify({ msisdn, agreementId, channel: 'inbox' }),
      }),
    { enabled: Boolean(msisdn ?? agreementId), staleTime: Infinity, gcTime: 0 },
  );
