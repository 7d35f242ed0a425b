import { focusManager, useQueryClient } from '@tanstack/react-query';

import { makeStale, touchedBy } from '@/core/api';
import { cleanUpMsisdn } from '@/core/format';
import { settings } from '@/core/settings';
import { openUrl } from '@/platform/appLinks';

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

/**
 * Opens the top-up page outside the app. Nothing tells when the customer has paid there: it counts as just now when they
 * come back.
 */
export function useTopUpPage() {
  const cache = useQueryClient();
  const lookAtMoney = () => makeStale(cache, touchedBy.money);
  return (msisdn?: string, email?: string) => {
    lookAtMoney();
    const stop = focusManager.subscribe((isInFront) => {
      if (!isInFront) return;
      stop();
      lookAtMoney();
    });
    void openUrl(generatePaymentUrl(msisdn, email)).catch(() => undefined);
  };
}

export const useLinks = () => links;
