import type { Account } from './account';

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
  /** What the customer is there for, line by line, as the operator says when it starts. */
  about: string[];
  /** An e-mail address, or a number with the country code for a business. */
  login: string;
  secrets: Secret[];
  kind: 'individual' | 'business';
  company: 'MRN' | 'SV';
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
  /** Banners of every kind, and not only the usual ones. */
  seesAllBanners?: boolean;
  /** Chooses among several ways to pay, as customers did before. */
  hasOldPayments?: boolean;
  /** The login of the pay-TV account that is linked to this one. */
  payTv?: string;
}

/** A number that one customer lets another look after. */
export interface Sharing {
  donor: string;
  recipient: string;
  status: 'pending' | 'active';
  privilege: string;
  period: string;
  endDate?: string;
}
