export * from './appUpdate';
export * from './authorisationContacts';
export * from './balances';
export * from './banners';
export * from './billingDetails';
export { accountAddress, agreementAddress } from './authorisationAddresses';
export { api, apiAddress, convertSlashesToUnderscores } from './client/address';
export * from './client/constants';
export type { ApiErrorCode } from './client/errorCodes';
export { loggingFetch } from './client/loggingFetch';
export { makeStale } from './client/makeStale';
export { createQueryClient, queryClient } from './client/queryClient';
export {
  type ApiError,
  ApiErrorKind,
  failBeforeOrder,
  isOutcomeUnknown,
  readApiError,
} from './client/readApiError';
export { getFrom, sendTo } from './client/requests';
export { InFrontContext, lookAgain } from './client/sight';
export { onTokenRefused } from './client/tokenRefusals';
export { startChange } from './client/startChange';
export type * from './client/types';
export { useApiDownload } from './client/useApiDownload';
export { useApiInfiniteQuery } from './client/useApiInfiniteQuery';
export { useApiMutation } from './client/useApiMutation';
export { QUERIES_AT_ONCE, useApiQueries } from './client/useApiQueries';
export { useApiQuery } from './client/useApiQuery';
export { useApiSend } from './client/useApiSend';
export * from './clientDiscounts';
export * from './clientStartupData';
export * from './consents';
export * from './contractData';
export * from './financialDocuments';
export * from './loginKey';
export * from './numberAuthorisation';
export * from './packages';
export * from './paymentHistory';
export * from './regulations';
export * from './token';
export * from './topics';
export * from './trustedDevices';
