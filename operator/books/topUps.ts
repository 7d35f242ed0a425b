/*
 * Tops up prepaid numbers, directly, at the cost of a billed number, or month by month. The three
 * ways meet in topUp, which enters the money, extends the number's validity and sends the
 * notification. Monthly orders have no timer of their own and depend on runMonthlyTopUps being
 * called.
 */
import { addMonths, fromNow } from '../data/dates';
import type { TopUpOrder } from '../records/account';
import type { Place, World } from '../records/world';
import { push } from '../world/push';
import { enter } from './entries';

/** A prepaid number, whoever owns it: anybody may top it up. */
export function findPrepaid({ customers, unclaimed }: World, msisdn: string): Place | undefined {
  for (const account of [...customers.flatMap(({ accounts }) => accounts), ...unclaimed]) {
    const subscription = account.subscriptions.find((one) => one.msisdn === msisdn);
    if (subscription && account.type !== 'Postpaid') return { account, subscription };
  }
  return undefined;
}

export function topUp(world: World, { account, subscription }: Place, amount: number) {
  const { msisdn } = subscription;
  enter(account, { amount, kind: 'topUp', description: 'Doładowanie online', msisdn });
  // Counted from today, not added to the days that were left.
  subscription.expiryDate = fromNow(90);
  // With 25 asked for, a top-up of 10 leaves 15; a further 50 clears the request, as it is never
  // kept at zero or below.
  const left = (subscription.reloadAmount ?? 0) - amount;
  subscription.reloadAmount = left > 0 ? left : undefined;
  push(world, {
    notification: { title: 'Konto doładowane', body: `Numer ${msisdn.slice(2)}: ${amount} zł` },
    data: { operation: 'payment', status: 'success', billAccountCode: account.billAccountCode },
  });
}

/** Tops a number up, and puts it on the bill of another. */
export function topUpFrom(world: World, payer: Place, { prepaidMsisdn, amount }: TopUpOrder) {
  const prepaid = findPrepaid(world, prepaidMsisdn);
  // Stands before the payer's entry, so that nobody is billed for a number that cannot be topped
  // up.
  if (!prepaid) return;
  const description = `Doładowanie ${prepaidMsisdn.slice(2)}`;
  enter(payer.account, {
    amount: -amount,
    kind: 'topUpOfOther',
    description,
    msisdn: payer.subscription.msisdn,
  });
  push(world, { data: { operation: 'payment', billAccountCode: payer.account.billAccountCode } });
  topUp(world, prepaid, amount);
}

/** Monthly top-ups run when their day has come, whoever asks next. */
export function runMonthlyTopUps(world: World) {
  for (const { payer, order } of world.monthlyTopUps)
    while (order.status === 'active' && Date.parse(order.topUpDate) <= Date.now()) {
      topUpFrom(world, payer, order);
      order.topUpDate = addMonths(order.topUpDate, 1);
    }
}
