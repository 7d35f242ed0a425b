import type { Bill } from './bills';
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
  /** How many of the latest bills start unpaid. */
  unpaidBills: number;
  invoiceType: 'paper' | 'e-invoice';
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
}
