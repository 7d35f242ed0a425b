/*
 * Defines the requests of a registration: statutes and consents are read, while address, password,
 * account and activation are posted. Each hook joins a key, a route and the `signedOut` setting,
 * since no session exists yet. The types build on `Registrant`, so a field added there reaches
 * nearly all the bodies.
 */
import {
  api,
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

/**
 * The caller's options are spread last and win over `signedOut` where both set the same one.
 */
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

/**
 * Who registers, and from which device; the password check below takes this without the address.
 */
interface Registrant {
  context: CompanyContext;
  deviceId: string;
  email: string;
}

/**
 * May be missing from an answer; the form then treats the address as taken.
 */
type EmailAvailability = { available?: boolean };

export const useEmailAvailabilityMutation = () =>
  useApiMutation<Registrant, EmailAvailability>(
    ['useEmailAvailabilityMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration/email/availability`),
    signedOut,
  );

/** Passwords, here and below, are as `encryptPassword` gives them. */
type PasswordCandidate = Omit<Registrant, 'email'> & { password: string };
/** Only "strong" will do. */
type PasswordStrength = { strength?: string };

export const usePasswordStrengthMutation = () =>
  useApiMutation<PasswordCandidate, PasswordStrength>(
    ['usePasswordStrengthMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration/password/strength`),
    signedOut,
  );

/**
 * Carries the password and the decisions on the consents together, so one request holds all that
 * the new account needs.
 */
export type Registration = Registrant & { password: string; consentDecisions: ConsentDecision[] };

export const useRegisterAccountMutation = () =>
  useApiMutation<Registration>(
    ['useRegisterAccountMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration`),
    signedOut,
  );

/**
 * The address and the code identify the account here; no password is sent.
 */
type Activation = Registrant & { activationCode: string };

export const useRegisterAccountActivationMutation = () =>
  useApiMutation<Activation>(
    ['postRegisterAccountActivationMutation'],
    sendTo('POST', () => api`/api/v1/sso/account/activation`),
    signedOut,
  );

/** Sends the activation code once more. */
export const useRegisterAccountActivationEmailMutation = () =>
  useApiMutation<Registrant>(
    ['postRegisterAccountActivationEmailMutation'],
    sendTo('POST', () => api`/api/v1/sso/registration/activation-email`),
    signedOut,
  );
