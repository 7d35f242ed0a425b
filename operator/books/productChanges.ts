/*
 * Orders and ends products on a subscription. Each order is checked first, then marked on the
 * product as pending, and finished by a callback given to later, which sets the final state and
 * tells the app. The money is entered when the order is placed, not when it is finished. The
 * product's status and its list of operations together decide which order is accepted next.
 */
import { fromNow } from '../data/dates';
import type { Subscription } from '../records/account';
import type { Product } from '../records/product';
import type { Place, World } from '../records/world';
import { refuse } from '../refuse';
import { later, whenDone } from '../world/orders';
import { push } from '../world/push';
import { balanceOf, enter } from './entries';

/**
 * A subscription without an expiry date does not expire.
 */
export const isExpired = ({ expiryDate }: Subscription) =>
  expiryDate !== undefined && Date.parse(expiryDate) < Date.now();

/** Takes the money where there is a balance; elsewhere it comes on the next bill. */
export function charge({ account, subscription }: Place, price: number, description: string) {
  const { msisdn } = subscription;
  // Checked before anything is entered, so that a refused order leaves no trace in the books. A
  // balance equal to the price is enough.
  if (account.type !== 'Postpaid' && balanceOf(account, msisdn) < price) refuse(400, 'insufficient_funds');
  // The entry is negative, so a price of 10 lowers a balance of 25 to 15 or adds 10 to the next
  // bill. Free products make no entry.
  if (price > 0) enter(account, { amount: -price, kind: 'purchase', description, msisdn });
}

export const tellOfChange = (world: World, { account, subscription }: Place) =>
  push(world, {
    data: {
      operation: 'product_change',
      subscription: subscription.msisdn,
      billAccountCode: account.billAccountCode,
    },
  });

/** The card that an order names: the stored one, or one whose adding has just come through. */
function assertCard(
  world: World,
  { card }: Subscription,
  parameters: Record<string, unknown>,
  msisdn: string,
) {
  const { payment_reference: hash, process_id: id } = parameters;
  const process = typeof id === 'string' ? world.cardProcesses.get(id) : undefined;
  const isStored = card && hash === card.paymentHash;
  // The process must have succeeded for this very number; one that belongs to another subscription
  // does not count.
  const isNew = card && process?.status === 'success' && process.subscription.msisdn === msisdn;
  if (!isStored && !isNew) refuse(400, 'payment_reference_not_found');
}

/** What a product costs at first, whoever pays. */
const firstPriceOf = ({ price, priceList: [first] }: Product) =>
  first?.activationPrice ?? first?.discountPrice ?? price;

export function activate(world: World, place: Place, product: Product, parameters?: Record<string, unknown>) {
  const { account, subscription } = place;
  const { msisdn } = subscription;
  // This and the expiry check stand before the payment, so that neither refusal can cost the
  // customer money.
  if (product.status !== 'inactive') refuse(400, 'product_already_active');
  if (isExpired(subscription)) refuse(400, 'lifecycle_status_restricted');
  // The presence of parameters, not their content, chooses payment by card. The entry is then a
  // cardCharge, which balances leave out, so no balance is checked.
  if (parameters) {
    assertCard(world, subscription, parameters, msisdn);
    enter(account, { amount: -firstPriceOf(product), kind: 'cardCharge', description: product.name, msisdn });
  } else charge(place, firstPriceOf(product), product.name);

  // While the order is pending, the changed status makes a second activation fail, and the empty
  // operations make a deactivation fail.
  Object.assign(product, { status: 'pending_activation', activationDate: whenDone(world), operations: [] });
  later(world, () => {
    Object.assign(product, {
      status: 'active',
      activationDate: null,
      paymentType: parameters ? 'Subscription' : 'Balance',
      operations: [{ name: 'deactivate' }],
      nextBillingPeriodStatus: product.cycleType === 'one-off' ? 'expire' : 'renew',
      nextBillingPeriodStatusDate: fromNow(30),
    });
    tellOfChange(world, place);
  });
}

/** Tells when it ends. Afterwards it can be ordered again. */
export function deactivate(world: World, place: Place, product: Product) {
  // Goes by the operations and not the status: a product that is already ending keeps its status
  // until the end, but has no operations left, so a second request is refused.
  if (!product.operations.some(({ name }) => name === 'deactivate')) refuse(400, 'product_not_active');
  const end = whenDone(world);
  Object.assign(product, {
    nextBillingPeriodStatus: 'pending_deactivation',
    nextBillingPeriodStatusDate: end,
    operations: [],
  });
  later(world, () => {
    const isPaidByCard = product.priceList.some(({ type }) => type === 'Subscription');
    // With the status inactive again, activate accepts the product once more. The empty parameters
    // are added only where the price list has a Subscription price; otherwise the spread adds
    // nothing.
    Object.assign(product, {
      status: 'inactive',
      paymentType: null,
      nextBillingPeriodStatus: null,
      nextBillingPeriodStatusDate: null,
      operations: [{ name: 'activate', ...(isPaidByCard && { parameters: {} }) }],
    });
    tellOfChange(world, place);
  });
  return end;
}
