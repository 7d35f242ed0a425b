import { fromNow } from './dates';
import type { Account, AccountType, Agreement, Customer, Secret, Subscription } from './types';

export const postpaidNumber = (msisdn: string, more: Partial<Subscription> = {}): Subscription => ({
  msisdn: `48${msisdn}`,
  puk: '1234',
  ...more,
});

export const prepaidNumber = (msisdn: string, balance: number, more: Partial<Subscription> = {}) =>
  postpaidNumber(msisdn, {
    balance,
    expiryDate: fromNow(45),
    topUps: [8, 36, 41].map((days) => ({ created: fromNow(-days), amount: 25 })),
    ...more,
  });

/** A purchase in monthly parts, some of them paid. */
export const agreement = (id: string, productName: string, parts: number, paidParts: number): Agreement => ({
  id,
  productName,
  salesDate: fromNow(-5, -paidParts),
  installments: Array.from({ length: parts }, (_, i) => ({
    sequenceNumber: i + 1,
    paid: i < paidParts,
    dueDate: fromNow(10, i - paidParts),
    amount: 89.9,
  })),
});

export const account = (
  billAccountCode: string,
  type: AccountType,
  subscriptions: Subscription[],
  more: Partial<Account> = {},
): Account => ({
  billAccountCode,
  type,
  subscriptions,
  agreements: [],
  ownershipModel: 'private',
  isAuthorized: true,
  owner: { personalId: '90010112349', phone: subscriptions[0]?.msisdn },
  billedMonths: 12,
  unpaidBills: 1,
  invoiceType: 'e-invoice',
  address: {
    street: 'Lipowa 12/3',
    streetName: 'Lipowa',
    streetNumber: '12',
    localNumber: '3',
    postalCode: '00-001',
    city: 'Warszawa',
  },
  ...more,
});

export const secret = (kind: Secret['kind'], value: string, demand?: string): Secret => ({
  kind,
  value,
  demand,
});

/** A customer who signs in with an e-mail address, on any device. */
export const person = (
  login: string,
  password: string,
  vocative: string,
  accounts: Account[],
  more: Partial<Customer> = {},
): Customer => ({
  login,
  secrets: [secret('password', password)],
  vocative,
  accounts,
  kind: 'individual',
  company: 'MRN',
  isActive: true,
  trustsNewDevices: true,
  deviceContact: { email: login },
  devices: [],
  hasAcceptedStatutes: true,
  hasAcceptedConsents: true,
  ...more,
});

/** A company, which signs in with one of its numbers. */
export const business = (
  msisdn: string,
  secrets: Secret[],
  accounts: Account[],
  more: Partial<Customer> = {},
): Customer => ({
  ...person(`48${msisdn}`, '', '', accounts),
  kind: 'business',
  accessLevel: 'full',
  secrets,
  ...more,
});
