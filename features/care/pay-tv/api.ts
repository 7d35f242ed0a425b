import { api, DEFAULT_API_STALE_TIME, getFrom, sendTo, useApiMutation, useApiQuery } from '@/core/api';

export interface SevraBoxService {
  /** "DTH" (by satellite) where there is none. */
  contractType?: string;
  cardNumber?: string;
  msisdn?: string;
  countOfMultiRoom?: number;
  billingCycle?: { from?: string };
  dueDate?: string;
  /** In złoty. */
  totalFee?: number;
}

export interface SevraBoxAccount {
  id: string;
  services?: SevraBoxService[];
}

interface SevraBoxClient {
  /** "ruvudoru_available" while an account can be linked. */
  crossConnectionAvailability?: string;
  /** Those that are linked. */
  accounts?: SevraBoxAccount[];
}

/** What there is to do about pay-TV here: link an account, take the consent for a linked one back, or nothing. */
export function getFirstStep({ crossConnectionAvailability, accounts = [] }: SevraBoxClient) {
  if (crossConnectionAvailability === 'ruvudoru_available') return 'PresentationServices';
  return accounts.length > 0 ? 'WithDrawConsent' : undefined;
}

const clientKey = ['sevra-box-client'];
const clientAddress = () => api`/api/v1/sevrabox/client`;

/** The customer's pay-TV accounts, and whether another can be linked. */
export const useSevraBoxClientQuery = (enabled = true) =>
  useApiQuery<SevraBoxClient>(clientKey, getFrom(clientAddress), {
    enabled,
    staleTime: DEFAULT_API_STALE_TIME,
  });

/** Whether the consent was given, or taken back, although no answer came. */
export function useFindConsentChange(wanted: 'given' | 'takenBack') {
  const { refetch } = useSevraBoxClientQuery();
  return async () => {
    const { data } = await refetch();
    const isGiven = data && getFirstStep(data) === 'WithDrawConsent';
    return isGiven === (wanted === 'given') || undefined;
  };
}

/** The text of the consent under which the app may show pay-TV services. */
export const useSevraBoxConsentQuery = () =>
  useApiQuery<{ content?: string }>(
    ['sevra-box-consent'],
    getFrom(() => api`/api/v1/sevrabox/consent`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

interface SevraBoxCredentials {
  email: string;
  /** Encrypted. */
  password: string;
}

export const useSevraBoxClientMutation = () =>
  useApiMutation<SevraBoxCredentials>(['sevrabox/client/link'], sendTo('POST', clientAddress), {
    makesStale: [clientKey],
  });

export const useSevraBoxRemoveConsentMutation = () =>
  useApiMutation<void>(['sevrabox/client/withdrawal'], sendTo('DELETE', clientAddress), {
    makesStale: [clientKey],
  });
