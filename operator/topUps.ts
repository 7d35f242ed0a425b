import { sum } from './data/bills';
import { fromNow } from './data/dates';
import { push } from './push';
import type { World } from './world';

/** A prepaid number, whoever owns it: anybody may top it up. */
export function findPrepaid({ customers, unclaimed }: World, msisdn: string) {
  for (const account of [...customers.flatMap(({ accounts }) => accounts), ...unclaimed]) {
    const subscription = account.subscriptions.find((one) => one.msisdn === msisdn);
    if (subscription?.balance !== undefined) return { account, subscription };
  }
  return undefined;
}

export function topUp(
  world: World,
  { account, subscription }: NonNullable<ReturnType<typeof findPrepaid>>,
  amount: number,
) {
  subscription.balance = sum([subscription.balance ?? 0, amount]);
  subscription.expiryDate = fromNow(90);
  subscription.topUps = [{ created: new Date().toISOString(), amount }, ...(subscription.topUps ?? [])];
  push(world, {
    notification: { title: 'Konto doładowane', body: `Numer ${subscription.msisdn.slice(2)}: ${amount} zł` },
    data: { operation: 'payment', status: 'success', billAccountCode: account.billAccountCode },
  });
}
