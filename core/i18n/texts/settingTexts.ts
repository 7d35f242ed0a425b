import { formatMsisdn } from '@/core/format';

import { settings } from '../../settings';

export const customerServiceNumber = formatMsisdn(settings.customerServiceNumber);
export const offerLineNumber = formatMsisdn(settings.offerLineNumber);
export const refundPage = `${settings.contactCentreUrl}/tarvik-refund/`;

// A page without a host of its own lies where the app does.
const addresses = [settings.topUpUrl, globalThis.location?.href ?? ''];
export const topUpHost = addresses.map((address) => address.split('/')[2]).find(Boolean) ?? '';
