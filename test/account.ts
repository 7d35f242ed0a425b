import type { ClientAccount } from '@/core/api';

/** The operator may send types that the app does not know. */
type Sent = Omit<Partial<ClientAccount>, 'type'> & { type?: string };

/** An account as the operator lists it: the customer's own, with one number, and paid by bill unless told otherwise. */
export const account = (billAccountCode: string, rest: Sent = {}) =>
  ({
    billAccountCode,
    type: 'Postpaid',
    ownershipModel: 'private',
    isAuthorized: true,
    subscriptions: [{ msisdn: `4860010010${billAccountCode}` }],
    agreements: [],
    ...rest,
  }) as ClientAccount;
