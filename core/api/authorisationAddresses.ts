import { api, convertSlashesToUnderscores } from './client/address';

export const agreementAddress = (installmentId: string) =>
  api`/api/v1/sso/account/installment/${convertSlashesToUnderscores(installmentId)}`;
export const accountAddress = (accountId: string) => api`/api/v1/sso/account/billing-account/${accountId}`;
