import { cleanUpMsisdn } from '@/core/format';
import { settings } from '@/core/settings';

const utmParams = 'utm_source=tarvik&utm_medium=app';

/** Tells the operator's pages that the visitor comes from the app. The address must have no query of its own. */
const appendUtmParams = (url: string) => `${url}?${utmParams}`;

/** The operator's top-up page, filled in as far as number and e-mail address are known. */
function generatePaymentUrl(msisdn?: string, email?: string) {
  const phone = cleanUpMsisdn(msisdn);
  const query = [
    phone && `phone=${phone}`,
    email && `email=${encodeURIComponent(email).replace('%40', '@')}`,
    utmParams,
  ];
  return `${settings.topUpUrl}/doladowanie?${query.filter(Boolean).join('&')}`;
}

const links = { appendUtmParams, generatePaymentUrl };

export const useLinks = () => links;
