import {
  api,
  DEFAULT_API_STALE_TIME,
  getFrom,
  sendTo,
  useApiMutation,
  useApiQuery,
  type AccountType,
} from '@/core/api';
import type { OpenableLink } from '@/shell/screens';
import type { DocumentLink } from '@/ui-kit';

export interface LeadContactOptions {
  options?: { id: string }[];
}

/** The ways to get in touch about an offer. `leadId` says where the customer comes from. */
export const useLeadContactTypesQuery = (leadId: string) =>
  useApiQuery<LeadContactOptions>(
    [`useLeadContactTypesQuery-${leadId}`],
    getFrom(() => api`/api/v1/contact/available-forms?${{ 'source-id': leadId }}`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export interface LeadConsent {
  id: string;
  title: string;
  content?: string;
  /** Without it nobody may call. */
  required?: boolean;
}

export interface LeadFormDefinition {
  /** Where there is one, the customer confirms before the request goes out. */
  type?: string;
  consents?: LeadConsent[];
  documents?: (DocumentLink & Pick<OpenableLink, 'displayMode'>)[];
  formDescription?: string;
  successSubmitDescription?: string;
}

/** What the form asks for. One form is the same for every brand, so a changed number does not ask again. */
export const useLeadConsentsQuery = (formId: string, brand?: string) =>
  useApiQuery<LeadFormDefinition>(
    [`useLeadConsentsQuery-${formId}`],
    getFrom(() => api`/api/v1/contact/lead?${{ 'form-id': formId, brand }}`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export interface LeadRequest {
  /** The number that the offer is about. */
  clientMsisdn?: string;
  /** The number to call. */
  contactMsisdn: string;
  formId: string;
  type: string;
  formType: string;
  consentDecisions: { id: string; decision: 'selected' }[];
  brand: AccountType | 'Unknown';
}

export const useSendLeadMutation = () =>
  useApiMutation<LeadRequest>(
    ['useSendLeadMutation'],
    sendTo('POST', () => api`/api/v1/contact/lead`),
  );
