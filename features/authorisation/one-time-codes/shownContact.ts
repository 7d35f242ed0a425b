import { formatMaskedMsisdn } from '@/core/format';
import type { SsoContact } from '@/core/store';

/** A contact as the customer sees it: the operator hides most of a number without grouping the rest. */
export const shownContact = ({ type, value }: Pick<SsoContact, 'type' | 'value'>) =>
  type === 'sms' && value.includes('*') ? `+48 ${formatMaskedMsisdn(value)}` : value;
