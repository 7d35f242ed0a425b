import type { Account, AccountType, Agreement, Subscription } from '../records/account';
import type { Customer, Secret } from '../records/customer';
import type { Entry } from '../records/money';
import { fromNow } from './dates';
import { billed, startOfPeriod, toppedUp } from './pastEntries';
import { usualPersonalId } from './personalIds';

/** A number as a demo customer starts with it; one that is topped up has a balance. */
type NewNumber = Subscription & { balance?: number };

export const postpaidNumber = (msisdn: string, more: Partial<Subscription> = {}): NewNumber => ({
  msisdn: `48${msisdn}`,
  puk: '1234',
  ...more,
});

export const prepaidNumber = (
  msisdn: string,
  balance: number,
  more: Partial<Subscription> = {},
): NewNumber => ({ ...postpaidNumber(msisdn), balance, expiryDate: fromNow(45), ...more });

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

interface Past {
  /** How many bills there are, and how many of the latest start unpaid. */
  billedMonths?: number;
  unpaidBills?: number;
  /** What else happened. */
  entries?: Entry[];
}

export function account(
  billAccountCode: string,
  type: AccountType,
  numbers: NewNumber[],
  { billedMonths = 12, unpaidBills = 1, entries = [], ...more }: Partial<Account> & Past = {},
): Account {
  const made: Account = {
    billAccountCode,
    type,
    subscriptions: numbers.map(({ balance: _, ...subscription }) => subscription),
    agreements: [],
    ownershipModel: 'owner',
    isAuthorized: true,
    owner: { personalId: usualPersonalId, phone: numbers[0]?.msisdn },
    entries: [],
    periodStart: startOfPeriod(),
    invoiceType: 'e-invoice',
    earlierInvoiceTypes: [],
    billType: 'summary',
    duplicates: {},
    address: {
      street: 'Lipowa 12/3',
      streetName: 'Lipowa',
      streetNumber: '12',
      localNumber: '3',
      postalCode: '00-001',
      city: 'Warszawa',
    },
    changing: new Set(),
    ...more,
  };
  const usual =
    type === 'Postpaid' && numbers.length > 0
      ? billed(made, billedMonths, unpaidBills)
      : numbers.flatMap(({ msisdn, balance }) => (balance === undefined ? [] : toppedUp(msisdn, balance)));
  made.entries = [...usual, ...entries].toSorted((one, other) => one.day.localeCompare(other.day));
  return made;
}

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
  about: [],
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

/** A company, which signs in with one of its numbers, in one step. */
export const business = (
  msisdn: string,
  secrets: Secret[],
  accounts: Account[],
  more: Partial<Customer> = {},
): Customer => ({
  ...person(`48${msisdn}`, '', '', accounts),
  kind: 'business',
  deviceContact: undefined,
  secrets,
  ...more,
});
