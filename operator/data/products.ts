import { fromNow } from './dates';
import type { Subscription, Usage } from './types';

export interface Product {
  productId: string;
  instanceId: string;
  type: string;
  name: string;
  description: string;
  status: 'active' | 'inactive' | 'pending' | 'pending_activation' | 'grace_period';
  price: number;
  freeOfCharge: boolean;
  paymentType: string;
  cycleType: string;
  nextBillingPeriodStatus?: string;
  nextBillingPeriodStatusDate?: string;
  activationDate?: string;
  categories: { productType: string; displayName: string; usages?: Usage[] }[];
  priceList: { type: string; basePrice: number; activationPrice?: number; cycleLength?: number }[];
  /** `parameters` on one that a payment card pays for. */
  operations: { name: 'activate' | 'deactivate'; parameters?: object }[];
}

const gigabytes = (total: number, remaining = total): Usage => ({
  description: 'Internet w kraju',
  unlimited: false,
  remaining,
  total,
  unit: 'GB',
});

const product = (
  productId: string,
  name: string,
  price: number,
  [productType, displayName]: [string, string],
  more: Partial<Product> = {},
): Product => ({
  productId,
  instanceId: `${productId}-1`,
  type: 'package',
  name,
  description: `<li>${name}</li><li>Bez zobowiązań, możesz zrezygnować w każdej chwili</li>`,
  status: 'inactive',
  price,
  freeOfCharge: price === 0,
  paymentType: 'Account',
  cycleType: 'monthly',
  categories: [{ productType, displayName }],
  priceList: [{ type: 'Account', basePrice: price }],
  operations: [{ name: more.status === 'active' ? 'deactivate' : 'activate' }],
  ...more,
});

const renewed = () => ({
  status: 'active' as const,
  nextBillingPeriodStatus: 'renew',
  nextBillingPeriodStatusDate: fromNow(12),
});

const catalogue = (): Product[] => [
  product('NET30', 'Internet 30 GB', 0, ['data', 'Internet'], {
    ...renewed(),
    categories: [{ productType: 'data', displayName: 'Internet', usages: [gigabytes(30, 18)] }],
  }),
  product('NET10', 'Dodatkowe 10 GB', 10, ['data', 'Internet'], { cycleType: 'one-off' }),
  product('NET50', 'Dodatkowe 50 GB', 25, ['data', 'Internet']),
  product('VOICE', 'Rozmowy bez limitu', 0, ['voice', 'Rozmowy'], renewed()),
  product('SMS100', '100 SMS-ów', 5, ['sms_mms', 'SMS i MMS']),
  product('WEEKEND', 'Pakiet na weekend', 6, ['promotions', 'Pakiety'], { cycleType: 'one-off' }),
  product('ROAM3', 'Roaming 3 GB', 15, ['roaming', 'Roaming'], { cycleType: 'one-off' }),
  product('VOICEMAIL', 'Poczta głosowa', 0, ['other', 'Usługi dodatkowe'], renewed()),
  product('SERIES', 'Seriale', 29.99, ['streaming', 'Platformy streamingowe'], {
    priceList: [{ type: 'Subscription', basePrice: 29.99, activationPrice: 1, cycleLength: 30 }],
    operations: [{ name: 'activate', parameters: {} }],
  }),
];

export const productsOf = (subscription: Subscription) => (subscription.products ??= catalogue());
