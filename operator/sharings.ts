import type { Customer, Sharing } from './records/customer';
import type { World } from './records/world';

/** The recipient finds the number among the own accounts, as far as its owner allows. */
export function startSharing({ customers }: World, recipient: Customer, sharing: Sharing) {
  sharing.status = 'active';
  const accounts = customers.flatMap((customer) => customer.accounts);
  const account = accounts.find(({ subscriptions }) =>
    subscriptions.some((one) => one.msisdn === sharing.donor),
  );
  if (!account) return;
  recipient.accounts.push({
    ...account,
    billAccountCode: `${account.billAccountCode}-${sharing.recipient.slice(-3)}`,
    ownershipModel: sharing.privilege === 'management' ? 'managed' : 'restricted',
    subscriptions: account.subscriptions.filter((one) => one.msisdn === sharing.donor),
    agreements: [],
  });
}

export function endSharing(world: World, sharing: Sharing) {
  world.sharings = world.sharings.filter((one) => one !== sharing);
  const holds = (msisdn: string, { accounts }: Customer) =>
    accounts.some(({ subscriptions }) => subscriptions.some((one) => one.msisdn === msisdn));
  for (const customer of world.customers)
    if (holds(sharing.recipient, customer))
      customer.accounts = customer.accounts.filter(
        ({ ownershipModel, subscriptions }) =>
          ownershipModel === 'owner' || !subscriptions.some((one) => one.msisdn === sharing.donor),
      );
}
