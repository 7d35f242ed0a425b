/*
 * Works out what a number may use: planPackages() gives the plan's share, and packagesOf() copies
 * it and adds what ordered products bring. Products are read straight from the number, so a list
 * not yet filled in counts as empty; that changes nothing, because whatever is active in a new
 * catalogue is free and would be skipped.
 */
import type { Subscription } from '../records/account';
import type { Package, Product } from '../records/product';
import { fromNow } from './dates';
import { gigabytesOf } from './tariffs';

/** What the plan gives; the figures differ from number to number and stay the same for each. */
export function planPackages({ msisdn, packages, tariffId }: Subscription): Package[] {
  // The last two digits, from 0 to 99. For a number ending in 03 and a total of 30 GB, 30 - 27 + 3
  // = 6 GB remain, and 43 of 100 messages.
  const seed = Number(msisdn) % 100;
  const total = gigabytesOf(tariffId);
  return (
    packages ?? [
      {
        connectionType: 'data',
        name: 'Internet',
        closestExpiryDate: fromNow(12),
        usages: [
          {
            description: 'Internet w kraju',
            unlimited: false,
            remaining: Math.max(0, total - 27 + (seed % 27)),
            total,
            unit: 'GB',
          },
        ],
      },
      {
        connectionType: 'voice',
        name: 'Rozmowy',
        usages: [{ description: 'Rozmowy w kraju', unlimited: true, remaining: 0, total: 0, unit: 'min' }],
      },
      {
        connectionType: 'sms_mms',
        name: 'SMS i MMS',
        usages: [
          {
            description: 'SMS-y i MMS-y w kraju',
            unlimited: false,
            remaining: 40 + (seed % 60),
            total: 100,
            unit: 'szt.',
          },
        ],
      },
    ]
  );
}

/** Puts what a product brings on top of the plan's package of that kind. */
function add(packages: Package[], { name, categories, nextBillingPeriodStatusDate }: Product) {
  for (const { productType, usages = [] } of categories)
    for (const usage of usages) {
      const same = packages.find((one) => one.connectionType === productType);
      // An unlimited usage has no figures to add to, and different units cannot be summed; in
      // either case the usage is listed separately.
      const plan = same?.usages.find(({ unit, unlimited }) => unit === usage.unit && !unlimited);
      if (plan) {
        plan.remaining += usage.remaining;
        plan.total += usage.total;
      } else if (same) same.usages.push({ ...usage });
      else
        packages.push({
          connectionType: productType,
          name,
          closestExpiryDate: nextBillingPeriodStatusDate ?? undefined,
          usages: [{ ...usage }],
        });
    }
}

/** All that a number may use: its plan's packages and those that were ordered. */
export function packagesOf(subscription: Subscription): Package[] {
  // The plan may be the array stored on the number, and add() raises its figures in place. Without
  // the copy, each call would add the products once more.
  const packages = structuredClone(planPackages(subscription));
  // Free products are left out because the catalogue's PLAN entry is one of them and repeats the
  // plan's own data, which would then count twice.
  for (const product of subscription.products ?? [])
    if (!product.freeOfCharge && (product.status === 'active' || product.status === 'grace_period'))
      add(packages, product);
  return packages;
}
