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

export interface Subscription {
  /** With the country code, as everywhere in the operator. */
  msisdn: string;
  balance?: number;
  reloadAmount?: number;
  packages: Package[];
}

export interface Account {
  billAccountCode: string;
  type: AccountType;
  ownershipModel: 'private' | 'managed' | 'restricted';
  isAuthorized: boolean;
  subscriptions: Subscription[];
  agreements: { id: string }[];
}

export interface TrustedDevice {
  id: string;
  name: string;
  type: string;
  createDate: string;
  lastLoginDate: string;
}

export interface Customer {
  /** An e-mail address, or a number for a business. */
  login: string;
  password: string;
  kind: 'individual' | 'business';
  accessLevel?: 'restricted' | 'basic' | 'full';
  vocative: string;
  isActive: boolean;
  accounts: Account[];
  /** Where codes for new devices go; none until the customer has set up the second step. */
  deviceContact?: { email?: string; msisdn?: string };
  /** Whether a device that signs in for the first time is trusted at once. */
  trustsNewDevices: boolean;
  devices: TrustedDevice[];
}
