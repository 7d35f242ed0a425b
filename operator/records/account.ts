import type { Entry } from './money';
import type { Package, Product } from './product';

export const AccountType = { POSTPAID: 'Postpaid', PREPAID: 'Prepaid', MIX: 'Mix' } as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

export interface Card {
  cardNumberMask: string;
  paymentHash: string;
  operatorId: string;
}

/** A top-up of a prepaid number that goes on another number's bill. */
export interface TopUpOrder {
  type: 'single' | 'automatic';
  status: 'active' | 'done';
  prepaidMsisdn: string;
  amount: number;
  createdDate: string;
  topUpDate: string;
}

export type ConsentState = 'selected' | 'not_selected' | 'no_info';

/** The exchange of a card for an eSIM: what has been settled for the next one, and what the last one brought. */
export interface ESim {
  hasProvenNumber?: boolean;
  hasProvenPerson?: boolean;
  hasAcceptedTerms?: boolean;
  profile?: { status: 'new' | 'success' | 'error'; cardNumber: string; activationCode: string };
}

export interface Subscription {
  /** With the country code, as everywhere in the operator. */
  msisdn: string;
  expiryDate?: string;
  /** What a mix number must be topped up with. */
  reloadAmount?: number;
  /** The last four digits of the PUK. */
  puk: string;
  /** The customer code. */
  zk5?: string;
  /** Absent: the usual ones. */
  packages?: Package[];
  /** Made when first asked for, and kept from then on. */
  products?: Product[];
  card?: Card;
  topUpOrders?: TopUpOrder[];
  consents?: Record<string, ConsentState>;
  contract?: 'ending' | 'permanent';
  tariffId?: string;
  /** The tariff that was asked for. */
  nextTariffId?: string;
  hasNoTariffs?: boolean;
  /** The most, in zloty, that may be spent in a month on special numbers and in the app store. */
  premiumRateLimit?: number;
  isPremiumRateChanging?: boolean;
  storeLimit?: number;
  eSim?: ESim;
  /** No profile can be made for it. */
  hasNoProfile?: boolean;
  /** Whether the customer has to order the list of what was used. */
  hidesUsage?: boolean;
}

export interface Instalment {
  sequenceNumber: number;
  paid: boolean;
  dueDate: string;
  amount: number;
}

export interface Agreement {
  id: string;
  productName: string;
  salesDate: string;
  installments: Instalment[];
}

export interface Address {
  street: string;
  streetName: string;
  streetNumber: string;
  localNumber: string;
  postalCode: string;
  city: string;
}

/** Whom a billing account belongs to; codes that prove it go to this phone or mail box. */
export interface Owner {
  personalId?: string;
  phone?: string;
  email?: string;
  /** The PESEL is proof enough. */
  needsNoCode?: boolean;
}

export interface Account {
  billAccountCode: string;
  type: AccountType;
  /** "managed" and "restricted" are somebody else's. */
  ownershipModel: 'owner' | 'managed' | 'restricted';
  isAuthorized: boolean;
  /** The proof holds for one session: the owner's PESEL is not known. */
  authorizedOnce?: boolean;
  owner: Owner;
  /** The error code that answers whoever tries to authorise it. */
  refusal?: string;
  subscriptions: Subscription[];
  agreements: Agreement[];
  /** The books. Everything about money is worked out from them. */
  entries: Entry[];
  /** When the running billing period began. */
  periodStart: string;
  invoiceType: 'paper' | 'e-invoice';
  /** How invoices came before, oldest first: what has been sent stays what it is. */
  earlierInvoiceTypes: { until: string; type: Account['invoiceType'] }[];
  billType: 'summary' | 'detailed';
  /** Duplicates of old documents, by their number. */
  duplicates: Record<string, 'pending' | 'ready'>;
  consents?: Record<string, ConsentState>;
  email?: string;
  address: Address;
  /** Changes that were asked for and are not through. */
  changing: Set<'email' | 'address' | 'invoice'>;
}
