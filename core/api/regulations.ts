/*
 * Reads the regulations in a given acceptance state and sends the acceptance of a version. The
 * `version` that comes with the documents is what the mutation posts back, so the query has to
 * answer first.
 */
import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom, sendTo } from './client/requests';
import type { ApiMutationOptions, ApiRequestOptions } from './client/types';
import { useApiMutation } from './client/useApiMutation';
import { useApiQuery } from './client/useApiQuery';

export const RegulationsAcceptanceState = { ALL: '', NOT_ACCEPTED: 'not_accepted' } as const;
/**
 * Shares its name with the constant, so one import gives both the values and the union of them.
 */
export type RegulationsAcceptanceState =
  (typeof RegulationsAcceptanceState)[keyof typeof RegulationsAcceptanceState];

/**
 * Both fields may be absent. `listedDocuments` turns `{ url: 'u' }` into name 'u' and drops a
 * document that has neither.
 */
export interface RegulationDocument {
  name?: string;
  url?: string;
}

/** Documents as they are listed: one without a name goes by its address. */
export const listedDocuments = (documents: readonly RegulationDocument[] = []) =>
  documents.map(({ url = '', name = url }) => ({ name, url })).filter(({ name }) => name !== '');

export interface Regulations {
  documents?: RegulationDocument[];
  /** What an acceptance names. */
  version?: string;
}

/**
 * The caller's options are spread last, so they can replace the stale time.
 */
export const useRegulationsQuery = (
  state: RegulationsAcceptanceState,
  options?: ApiRequestOptions<Regulations>,
) =>
  useApiQuery<Regulations>(
    [`regulations-${state}`],
    getFrom(() => api`/api/v1/sso/statues?${{ state }}`),
    { staleTime: DEFAULT_API_STALE_TIME, ...options },
  );

export const useAcceptRegulationsMutation = (options?: ApiMutationOptions<{ version: string }>) =>
  useApiMutation<{ version: string }>(
    ['useAcceptRegulationsMutation'],
    sendTo('POST', () => api`/api/v1/sso/statues`),
    options,
  );
