import { AccountType, type Account, type Customer, type Package, type Subscription } from './types';

const days = (count: number) => new Date(Date.now() + count * 86_400_000).toISOString();

/** The usual packages of a number; `seed` makes the figures of each number its own. */
export const packages = (seed: number): Package[] => [
  {
    connectionType: 'data',
    name: 'Internet',
    closestExpiryDate: days(12),
    usage: {
      description: 'Internet w kraju',
      unlimited: false,
      remaining: 3 + (seed % 27),
      total: 30,
      unit: 'GB',
    },
  },
  {
    connectionType: 'voice',
    name: 'Rozmowy',
    usage: { description: 'Rozmowy w kraju', unlimited: true, remaining: 0, total: 0, unit: 'min' },
  },
  {
    connectionType: 'sms_mms',
    name: 'SMS i MMS',
    usage: {
      description: 'SMS-y i MMS-y w kraju',
      unlimited: false,
      remaining: 40 + (seed % 60),
      total: 100,
      unit: 'szt.',
    },
  },
];

export const postpaidNumber = (msisdn: string): Subscription => ({
  msisdn: `48${msisdn}`,
  packages: packages(Number(msisdn)),
});

export const prepaidNumber = (msisdn: string, balance: number, reloadAmount?: number): Subscription => ({
  ...postpaidNumber(msisdn),
  balance,
  reloadAmount,
});

export const account = (
  billAccountCode: string,
  type: AccountType,
  subscriptions: Subscription[],
  more: Partial<Account> = {},
): Account => ({
  billAccountCode,
  type,
  ownershipModel: 'private',
  isAuthorized: true,
  subscriptions,
  agreements: [],
  ...more,
});

export const customer = (
  login: string,
  password: string,
  vocative: string,
  accounts: Account[],
  more: Partial<Customer> = {},
): Customer => ({
  login,
  password,
  vocative,
  accounts,
  kind: 'individual',
  isActive: true,
  trustsNewDevices: true,
  deviceContact: { email: login },
  devices: [],
  ...more,
});
