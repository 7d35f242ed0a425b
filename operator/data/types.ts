import type { Bill } from './bills';
import type { ConsentStates } from './consents';
import type { Product } from './products';

export const AccountType = { POSTPAID: 'Postpaid', PREPAID: 'Prepaid', MIX: 'Mix' } as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

export interface Usage {
  description: string;
  unlimited: boolean;
  remaining: number;
  total: number;
  unit: string;
}

export interface Package {
  connectionType: string;
  name: string;
  closestExpiryDate?: string;
  usage: Usage;
}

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

export interface Subscription {
  /** With the country code, as everywhere in the operator. */
  msisdn: string;
  balance?: number;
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
  topUps?: { created: string; amount: number }[];
  topUpOrders?: TopUpOrder[];
  consents?: ConsentStates;
  isContractEnding?: boolean;
  tariffId?: string;
  /** The tariff that was asked for and comes with the next period. */
  nextTariffId?: string;
  /** The most, in zloty, that may be spent in a month on special numbers and in the app store. */
  premiumRateLimit?: number;
  storeLimit?: number;
  eSim?: { isAuthorized: boolean; ordered?: number };
}

export interface Agreement {
  id: string;
  productName: string;
  salesDate: string;
  installments: { sequenceNumber: number; paid: boolean; dueDate: string; amount: number }[];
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
}

export interface Account {
  billAccountCode: string;
  type: AccountType;
  ownershipModel: 'private' | 'managed' | 'restricted';
  isAuthorized: boolean;
  /** The proof holds for one session: the owner's PESEL is not known. */
  authorizedOnce?: boolean;
  owner: Owner;
  /** The error code that answers whoever tries to authorise it. */
  refusal?: string;
  subscriptions: Subscription[];
  agreements: Agreement[];
  /** Made when first asked for, and kept from then on. */
  bills?: Bill[];
  /** How many bills there are, and how many of the latest start unpaid. */
  billedMonths: number;
  unpaidBills: number;
  invoiceType: 'paper' | 'e-invoice';
  billType?: string;
  consents?: ConsentStates;
  email?: string;
  address: Address;
}

export interface TrustedDevice {
  id: string;
  name: string;
  browserName: string;
  type: string;
  osName: string;
  createDate: string;
  lastLoginDate: string;
}

/** A text that signs a customer in, or the code of what is demanded first. */
export interface Secret {
  kind: 'password' | 'zk5' | 'zk4' | 'puk';
  value: string;
  demand?: string;
}

export interface Customer {
  /** What the customer is there for, as the operator says when it starts. */
  about?: string;
  /** An e-mail address, or a number with the country code for a business. */
  login: string;
  secrets: Secret[];
  kind: 'individual' | 'business';
  company: 'MRN' | 'SV';
  accessLevel?: 'restricted' | 'basic' | 'full';
  vocative: string;
  isActive: boolean;
  accounts: Account[];
  /** Where codes for new devices go; none until the customer has chosen it. */
  deviceContact?: { email?: string; msisdn?: string };
  /** Whether a device that signs in for the first time is trusted at once. */
  trustsNewDevices: boolean;
  devices: TrustedDevice[];
  hasAcceptedStatutes: boolean;
  hasAcceptedConsents: boolean;
  /** The login of the pay-TV account that is linked to this one. */
  payTv?: string;
}
