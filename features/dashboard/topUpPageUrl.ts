import { cleanUpMsisdn } from '@/core/format';
import { settings } from '@/core/settings';

/** The operator's top-up page, filled in as far as number and e-mail address are known. */
export function topUpPageUrl(msisdn = '', email = '') {
  const known = [
    ['phone', cleanUpMsisdn(msisdn)],
    ['email', email],
  ].flatMap(([name, value = '']) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  return `${settings.topUpUrl}/doladowanie?${[...known, 'utm_source=tarvik&utm_medium=app'].join('&')}`;
}
