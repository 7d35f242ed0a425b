/**
 * Describes what a number may use and what can be ordered for it; these are shapes only, and
 * nothing runs here. A usage is the shared piece: a package must list its usages, while a category
 * of a product may leave them out. Products carry their prices and the operations open to them,
 * and consents are described apart from the products.
 */
export interface Usage {
  description: string;
  unlimited: boolean;
  remaining: number;
  total: number;
  unit: string;
}

/** What a number may use of one kind of service. */
export interface Package {
  connectionType: string;
  name: string;
  closestExpiryDate?: string;
  usages: Usage[];
}

export interface PriceList {
  type: string;
  basePrice: number;
  discountPrice?: number;
  discountPeriods?: number;
  discountPeriodsUnit?: 'day' | 'month';
  activationPrice?: number;
  cycleLength?: number;
}

export interface Product {
  productId: string;
  instanceId: string;
  type: string;
  name: string;
  description: string;
  status: 'active' | 'inactive' | 'pending' | 'pending_activation' | 'grace_period';
  price: number;
  freeOfCharge: boolean;
  paymentType: string | null;
  cycleType: string;
  /**
   * Says what comes at the next period, apart from `status`, which says what holds now. Null keeps
   * the key in JSON, whereas an optional field left undefined vanishes from it.
   */
  nextBillingPeriodStatus: 'renew' | 'expire' | 'pending_activation' | 'pending_deactivation' | null;
  nextBillingPeriodStatusDate: string | null;
  activationDate: string | null;
  categories: { productType: string; displayName: string; usages?: Usage[] }[];
  priceList: PriceList[];
  /** `parameters` on one that a payment card pays for. */
  operations: { name: 'activate' | 'deactivate'; parameters?: object }[];
  masterMsisdn: string | null;
  sharedMsisdns: string[] | null;
}

export interface ProductConsent {
  id: string;
  documentId: string;
  consentType: string;
  type: 'standard' | 'regulation' | 'additional';
  title: string;
  content: string;
  required: boolean;
  documents?: { name: string; url: string }[];
}
