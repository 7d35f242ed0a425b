import type { BiometricsAuthenticationEnum, SsoFormCredentials } from '@/core/store';

/** After a refused password, "BIOMETRICS" also deletes what a PIN or a finger would open. */
export type LoginHookMode = 'LOGIN_FORM' | 'BIOMETRICS';

/** What opened stored credentials. None: the customer typed the password. */
export type LoginMode = 'PIN_CODE' | BiometricsAuthenticationEnum;

export type LoginCredentials = Pick<SsoFormCredentials, 'username' | 'password'> &
  Partial<SsoFormCredentials>;

/** A login as it is sent, its fields checked. */
export interface LoginRequest {
  /** As typed, without surrounding blanks. */
  login: string;
  password: string;
  isBusiness: boolean;
  mode?: LoginMode | null;
  /** From a message to the customer: it activates the account or proves the number. */
  code?: string;
}
