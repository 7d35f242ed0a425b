import {
  api,
  type ApiMutationOptions,
  type ApiRequestOptions,
  type ConsentDecision,
  type Consents,
  getFrom,
  type Regulations,
  sendTo,
  useApiMutation,
  useApiQuery,
} from '@/core/api';
import type { CompanyContext } from '@/core/store';

/** Nobody is signed in yet. */
const signedOut = { ensureAuthenticated: false };

export const useRegistrationStatuesQuery = (options?: ApiRequestOptions<Regulations>) =>
  useApiQuery<Regulations>(
    ['registration-statues'],
    getFrom(() => api`/api/v1/sso/registration/statues`),
    { ...signedOut, ...options },
  );

export const useRegistrationConsentsQuery = (options?: ApiRequestOptions<Consents>) =>
  useApiQuery<Consents>(
    ['registration-consents'],
    getFrom(() => api`/api/v1/sso/registration/consents`),
    { ...signedOut, ...options },
  );

interface Registrant {
  context: CompanyContext;
  deviceId: string;
  email: string;
}

type EmailAvailability = { available?: boolean };

export const useEmailAvailabilityMutation = (options?: ApiMutationOptions<Registrant, EmailAvailability>) =>
  useApiMutation<Registrant, EmailAvailability>(
    ['useEmailAvailabilityMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration/email/availability`),
    { ...signedOut, ...options },
  );

/** Passwords, here and below, are as `encryptPassword` gives them. */
type PasswordCandidate = Omit<Registrant, 'email'> & { password: string };
/** Only "strong" will do. */
type PasswordStrength = { strength?: string };

export const usePasswordStrengthMutation = (
  options?: ApiMutationOptions<PasswordCandidate, PasswordStrength>,
) =>
  useApiMutation<PasswordCandidate, PasswordStrength>(
    ['usePasswordStrengthMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration/password/strength`),
    { ...signedOut, ...options },
  );

export type Registration = Registrant & { password: string; consentDecisions: ConsentDecision[] };

export const useRegisterAccountMutation = (options?: ApiMutationOptions<Registration>) =>
  useApiMutation<Registration>(
    ['useRegisterAccountMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration`),
    { ...signedOut, ...options },
  );

type Activation = Registrant & { activationCode: string };

export const useRegisterAccountActivationMutation = (options?: ApiMutationOptions<Activation>) =>
  useApiMutation<Activation>(
    ['postRegisterAccountActivationMutation'],
    sendTo('POST', () => api`/api/v1/sso/account/activation`),
    { ...signedOut, ...options },
  );

/** Sends the activation code once more. */
export const useRegisterAccountActivationEmailMutation = (options?: ApiMutationOptions<Registrant>) =>
  useApiMutation<Registrant>(
    ['postRegisterAccountActivationEmailMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration/activation-email`),
    { ...signedOut, ...options },
  );
