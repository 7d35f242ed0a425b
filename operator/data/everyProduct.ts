/*
 * Makes a product list for one number that covers many states at once: active, in grace, pending,
 * discounted, shared and received from another number. It starts from the usual catalogue without
 * SERIES, which would otherwise appear twice, and adds its own active one. The list is only
 * returned, so the caller has to store it in the number's products. Entries without a status stay
 * inactive, as product() sets them.
 */
import type { Subscription } from '../records/account';
import type { Product } from '../records/product';
import { fromNow } from './dates';
import { catalogue, product, renewed } from './products';

/**
 * Spread into price lists, where a basePrice written after it wins: 29.99 for SERIES and 24.99 for
 * FILMS, while MUSIC keeps 19.99.
 */
const byCard = { type: 'Subscription', basePrice: 19.99 };
/**
 * The tuple type is needed because product() takes at least two strings here; inferred, this would
 * be a string[] and be refused.
 */
const other: [string, string] = ['other', 'Usługi dodatkowe'];

/** Besides the usual products, one in every state that a product can have. */
export const productsInEveryState = (subscription: Subscription): Product[] => [
  ...catalogue(subscription).filter(({ productId }) => productId !== 'SERIES'),
  product('SERIES', 'Seriale', 29.99, ['streaming', 'Platformy streamingowe'], {
    ...renewed(),
    paymentType: 'Subscription',
    priceList: [{ ...byCard, basePrice: 29.99 }],
  }),
  product('MUSIC', 'Muzyka', 19.99, ['streaming', 'Platformy streamingowe'], {
    status: 'grace_period',
    paymentType: 'Subscription',
    nextBillingPeriodStatus: 'renew',
    nextBillingPeriodStatusDate: fromNow(2),
    priceList: [byCard],
    operations: [{ name: 'deactivate' }],
  }),
  product('FILMS', 'Filmy', 24.99, ['streaming', 'Platformy streamingowe'], {
    priceList: [
      { ...byCard, basePrice: 24.99, discountPrice: 12.49, discountPeriods: 3, discountPeriodsUnit: 'month' },
    ],
    operations: [{ name: 'activate', parameters: {} }],
  }),
  product('HOLIDAY', 'Pakiet świąteczny', 8, ['promotions', 'Pakiety'], {
    status: 'pending_activation',
    activationDate: fromNow(2),
    operations: [],
  }),
  product('PROMO', 'Internet na próbę', 4, ['promotions', 'Pakiety']),
  product('FAMILY', 'Internet dla rodziny', 20, ['data', 'Internet'], {
    ...renewed(),
    sharedMsisdns: ['48600120102', '48600120103'],
  }),
  product('GUEST', 'Internet od bliskich', 0, ['data', 'Internet'], {
    ...renewed(),
    masterMsisdn: '48600110101',
    operations: [],
  }),
  product('CLOUD', 'Zdjęcia w chmurze', 7, other),
  product('PARKING', 'Płatności za parking', 0, ['payments', 'Płatności']),
];
