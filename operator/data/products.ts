/*
 * Defines the products that a number can have or order. product() fills in the defaults,
 * catalogue() builds the usual list for one number from its plan, and productsOf() keeps that list
 * on the number, where packagesOf() in packages.ts reads it. The import runs one way only: this
 * module needs planPackages() for the plan entry, while packages.ts does not import this one.
 */
import type { Subscription } from '../records/account';
import type { Product, Usage } from '../records/product';
import { fromNow } from './dates';
import { planPackages } from './packages';
import { gigabytesOf } from './tariffs';

/**
 * A new product is unused, so what remains equals the total.
 */
const usage = (total: number, unit: string, description: string): Usage => ({
  description,
  unlimited: false,
  remaining: total,
  total,
  unit,
});

const gigabytes = (total: number) => usage(total, 'GB', 'Internet w kraju');

/** A product that can be ordered, unless told otherwise. */
export const product = (
  productId: string,
  name: string,
  price: number,
  [productType, displayName, ...usages]: [string, string, ...Usage[]],
  more: Partial<Product> = {},
): Product => ({
  productId,
  instanceId: `${productId}-1`,
  type: 'BUNDLE',
  name,
  description: `<li>${name}</li><li>Bez zobowiązań, możesz zrezygnować w każdej chwili</li>`,
  status: 'inactive',
  price,
  freeOfCharge: price === 0,
  paymentType: null,
  cycleType: 'recurring',
  nextBillingPeriodStatus: null,
  nextBillingPeriodStatusDate: null,
  activationDate: null,
  categories: [{ productType, displayName, usages }],
  priceList: [{ type: 'Balance', basePrice: price }],
  operations: [{ name: more.status === 'active' ? 'deactivate' : 'activate' }],
  masterMsisdn: null,
  sharedMsisdns: null,
  ...more,
});

/**
 * A function, so that the date is twelve days from the call. Passed as the last argument of
 * product(), its active status also turns the offered operation into 'deactivate'.
 */
export const renewed = () => ({
  status: 'active' as const,
  nextBillingPeriodStatus: 'renew' as const,
  nextBillingPeriodStatusDate: fromNow(12),
});

/** The service that lists what a number uses. Only whose list is hidden has to order it. */
const usageList = 'VEVER';

/**
 * Makes new objects at each call and stores nothing. The plan entry takes its usages from the
 * first package, which is the data one by default. What is active here costs nothing; what has a
 * price starts inactive.
 */
export const catalogue = (subscription: Subscription): Product[] => [
  product(
    'PLAN',
    `Internet ${gigabytesOf(subscription.tariffId)} GB`,
    0,
    ['data', 'Internet', ...(planPackages(subscription)[0]?.usages ?? [])],
    renewed(),
  ),
  product('NET10', 'Dodatkowe 10 GB', 10, ['data', 'Internet', gigabytes(10)], { cycleType: 'one-off' }),
  product('NET50', 'Dodatkowe 50 GB', 25, ['data', 'Internet', gigabytes(50)]),
  product('VOICE', 'Rozmowy bez limitu', 0, ['voice', 'Rozmowy'], renewed()),
  product('SMS100', '100 SMS-ów', 5, ['sms_mms', 'SMS i MMS', usage(100, 'szt.', 'SMS-y w kraju')]),
  product('WEEKEND', 'Pakiet na weekend', 6, ['promotions', 'Pakiety', gigabytes(5)], {
    cycleType: 'one-off',
  }),
  product('ROAM3', 'Roaming 3 GB', 15, ['roaming', 'Roaming', usage(3, 'GB', 'Internet w Unii')], {
    cycleType: 'one-off',
  }),
  product('VOICEMAIL', 'Poczta głosowa', 0, ['other', 'Usługi dodatkowe'], renewed()),
  product('SERIES', 'Seriale', 29.99, ['streaming', 'Platformy streamingowe'], {
    priceList: [{ type: 'Subscription', basePrice: 29.99, activationPrice: 1, cycleLength: 30 }],
    operations: [{ name: 'activate', parameters: {} }],
  }),
  ...(subscription.hidesUsage
    ? [product(usageList, 'Bieżące użycie', 0, ['other', 'Usługi dodatkowe'])]
    : []),
];

/**
 * The first call stores the list on the number and later calls return the same array, so a changed
 * status lasts. The list is not rebuilt if the tariff changes afterwards, and the name and usages
 * of PLAN stay as they were.
 */
export const productsOf = (subscription: Subscription) => (subscription.products ??= catalogue(subscription));

/**
 * True as well when the list has no such product, which is the case for numbers that do not hide
 * their usage. Where the product is present, it is false until its status becomes active. Asking
 * also fills in the number's products.
 */
export const isUsageListed = (subscription: Subscription) =>
  productsOf(subscription).every(({ productId, status }) => productId !== usageList || status === 'active');
