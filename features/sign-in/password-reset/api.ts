/*
 * Holds the three requests of a reset in their order: ask for a code, verify it, set the password.
 * Each body repeats the fields of the one before. They go out without a session, since whoever
 * forgot the password cannot log in.
 */
import { api, type ApiMutationOptions, sendTo, useApiMutation } from '@/core/api';
import type { CompanyContext } from '@/core/store';

interface ResetRequest {
  context: CompanyContext;
  email: string;
}

/** Sends a code to the customer's address, also once more. */
export const useSSOForgotPasswordSendEmailMutation = (options?: ApiMutationOptions<ResetRequest>) =>
  useApiMutation<ResetRequest>(
    ['forgot-password-email-link'],
    sendTo('POST', () => api`/api/v1/sso/password/reset`),
    { ensureAuthenticated: false, ...options },
  );

type ResetCode = ResetRequest & { otp: string };

/**
 * Sends the code for checking alone; the same code travels again with the new password.
 */
export const useOtpCodeMutation = (options?: ApiMutationOptions<ResetCode>) =>
  useApiMutation<ResetCode>(
    ['verify-otp-code'],
    sendTo('POST', () => api`/api/v1/sso/password/reset/verification`),
    { ensureAuthenticated: false, ...options },
  );

/** The password as `encryptPassword` gives it. */
export type NewPassword = ResetCode & { deviceId: string; password: string };

/**
 * Shares its path with the request for a code; PATCH instead of POST tells them apart.
 */
export const useSSOForgotPasswordMutation = (options?: ApiMutationOptions<NewPassword>) =>
  useApiMutation<NewPassword>(
    ['forgot-password'],
    sendTo('PATCH', () => api`/api/v1/sso/password/reset`),
    { ensureAuthenticated: false, ...options },
  );
