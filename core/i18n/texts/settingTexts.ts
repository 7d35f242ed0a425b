import { formatMsisdn } from '@/core/format';

import { settings } from '../../settings';

export const customerServiceNumber = formatMsisdn(settings.customerServiceNumber);
export const offerLineNumber = formatMsisdn(settings.offerLineNumber);
export const topUpHost = settings.topUpUrl.replace(/^https?:\/\//, '').split('/')[0];
export const refundPage = `${settings.contactCentreUrl}/tarvik-refund/`;
