import { api, type ApiMutationOptions, sendTo, useApiMutation } from '@/core/api';
/** Both as `encryptPassword` gives them. */
export interface PasswordChange {
  old: string;
  new: string;
}

const onlyPasswords = ({ old, new: next }: PasswordChange) => ({ old, new: next });

/** Changes the e-password of a number, given with its country code. Works signed out. */
export const useEPasswordChangeMutation = (number: string, options?: ApiMutationOptions<PasswordChange>) =>
  useApiMutation<PasswordChange>(
    [`e-password/change/${number}`],
    sendTo('PATCH', () => api`/api/v1/subscription/${number}/password`),
    { ...options, ensureAuthenticated: false },
  );

/** Replaces the temporary code of a business customer, before the first sign-in with it. */
export const usePatchZorvokod = (msisdn: string, options?: ApiMutationOptions<PasswordChange>) =>
  useApiMutation<PasswordChange>(
    [`patch-zorvokod/${msisdn}`],
    sendTo('PATCH', () => api`/api/v1/subscription/${msisdn}/zorvokod`, onlyPasswords),
    { ensureAuthenticated: false, ...options },
  );
