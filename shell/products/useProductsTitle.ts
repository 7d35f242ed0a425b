/*
 * Works out from a product the short and the long line about its state, whether it is in trouble
 * or about to end, and its usages split by limit. It keeps no state: everything is derived anew on
 * each call, and the expiry is measured against the time of that call.
 */
import dayjs from 'dayjs';

import { formatToMMDDUserFriendly, isInvalidDate } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { Product } from '@/core/products';

/** In hours. */
const SOON = 72;

/** What the tiles of a product say about its state. */
export function useProductsTitle(product: Product) {
  const { t } = useTranslation('ProductsView');
  const { status, cycleType, activationDate, nextBillingPeriodStatus: next } = product;
  const { nextBillingPeriodStatusDate: nextDate, categories = [] } = product;

  // Text and date stand or fall together: if the date of the next period cannot be formatted, the
  // whole line is empty.
  const withDate = (text: string) => {
    const date = formatToMMDDUserFriendly(nextDate);
    return isInvalidDate(date) ? '' : `${text}${date}`;
  };

  function describe() {
    const activation = formatToMMDDUserFriendly(activationDate);
    // A known activation date comes before whatever the next period says. Without one, the same
    // product falls through to the general line about pending activation, provided `next` says so.
    if (status === 'pending_activation' && !isInvalidDate(activation)) {
      return t('Status.Activation', { date: activation });
    }
    if (next === 'pending_deactivation') return t('Status.PendingDeactivation');
    if (next === 'pending_activation') return t('Status.PendingActivation');
    if (next === 'expire') return withDate(t('Status.Expire'));
    return next === 'renew' ? withDate(t('Status.Renew')) : '';
  }

  function describeAtLength() {
    if (next === 'pending_deactivation') return t('Status.PendingDeactivation');
    // Stands before the checks for renewal and expiry, so a one-off product keeps its own wording
    // whichever of them applies.
    if (cycleType === 'one-off') return withDate(t('Status.OneOff'));
    if (next === 'renew') return withDate(t('Status.Cyclic'));
    return next === 'expire' ? withDate(t('Status.Expire')) : '';
  }

  const usageList = categories.flatMap(({ usages }) => usages ?? []);
  // `diff` cuts to whole hours, so an end less than 73 hours away still counts as soon, and so
  // does one already past. A missing date becomes NaN, for which the comparison is false. A usage
  // that does not say it is unlimited is listed as limited.
  return {
    sectionDescription: describe(),
    sectionDescriptionExtended: describeAtLength(),
    oneOffProductExpires: cycleType === 'one-off' && dayjs(nextDate ?? NaN).diff(dayjs(), 'hour') <= SOON,
    limitedUsage: usageList.filter(({ unlimited }) => !unlimited),
    unlimitedUsage: usageList.filter(({ unlimited }) => unlimited),
    /** The last payment has failed, and the next one is to be tried. */
    isGracePeriod: status === 'grace_period' && next !== 'pending_deactivation',
  };
}
