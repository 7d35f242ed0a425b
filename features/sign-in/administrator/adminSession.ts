import {
  acceptRegulations,
  CompanyContext,
  LoginType,
  resetAppMovedToBackground,
  setSessionStartTime,
  setUserForUnknown,
  SSOLoginSubtype,
  switchCurrentCompanyContext,
  switchCurrentLoginContext,
  switchSsoLoginSubtype,
  updateLoggedID,
  type TokenData,
} from '@/core/store';

import { digest } from '../digest';

/** A token's fields, as the link gives them: texts, or lists of them where a name stands twice. */
export type AdminLoginDeepLinkParams = Partial<Record<string, unknown>>;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** What the administrator's link says of the session that it opens; nothing when it lacks what that needs. */
export function adminSession(params: AdminLoginDeepLinkParams) {
  const [accessToken = '', kind = ''] = ['access_token', 'login_type'].map((name) => textOf(params[name]));
  const login = textOf(params['login']).toLowerCase();
  if (!accessToken || !kind) return null;

  const subtype = kind.startsWith('b2b') ? SSOLoginSubtype.BUSINESS : SSOLoginSubtype.INDIVIDUAL;
  const loginType = kind === 'automatic' ? LoginType.AUTOMATIC : LoginType.SSO;
  const company = params['company_id'] === CompanyContext.SV ? CompanyContext.SV : CompanyContext.MRN;
  return {
    login,
    loginType,
    company,
    token: { ...params, access_token: accessToken } as TokenData,
    checks: { accounts: kind === 'sso', device: true, subtype },
    actions: (startedAt: number) => [
      switchSsoLoginSubtype(subtype),
      switchCurrentCompanyContext(company),
      switchCurrentLoginContext(loginType),
      updateLoggedID(digest(accessToken)),
      setUserForUnknown(login),
      resetAppMovedToBackground(),
      acceptRegulations({ SV: true, MRN: true }),
      setSessionStartTime(startedAt),
    ],
  };
}
