import { Hono, type Context } from 'hono';

import { filled, pageUrl, readJson, records, signedIn, type Env } from '../context';
import { sum } from '../data/bills';
import { fromNow } from '../data/dates';
import { productsOf, type Product } from '../data/products';
import type { Subscription } from '../data/types';
import { changeableNumber, openAccounts, ownNumber } from '../ownership';
import { push } from '../push';
import { refuse } from '../refuse';

const find = (subscription: Subscription, id: unknown) =>
  productsOf(subscription).find(({ productId }) => productId === id) ?? refuse(404, 'product_not_found');

const terms = (c: Context) => ({
  id: 'terms',
  documentId: 'terms-2026',
  consentType: 'regulation',
  type: 'regulation',
  title: 'Regulamin usługi',
  content: 'Akceptuję regulamin usługi.',
  required: true,
  documents: [{ name: 'Regulamin usługi', url: pageUrl(c, 'documents/regulamin') }],
});

function activate(subscription: Subscription, product: Product, isPaidByCard: boolean) {
  if (product.status !== 'inactive') refuse(400, 'product_already_active');
  if (subscription.balance !== undefined && !isPaidByCard) {
    if (subscription.balance < product.price) refuse(400, 'insufficient_funds');
    subscription.balance = sum([subscription.balance, -product.price]);
  }
  Object.assign(product, {
    status: 'active',
    paymentType: product.priceList[0]?.type,
    operations: [{ name: 'deactivate' }],
    nextBillingPeriodStatus: product.cycleType === 'one-off' ? 'expire' : 'renew',
    nextBillingPeriodStatusDate: fromNow(30),
  });
}

/** What a number can order, and what it has. */
export const products = new Hono<Env>()
  .get('/v1/subscription/products/recommendations', signedIn, (c) => {
    const [first] = openAccounts(c).flatMap(({ subscriptions }) => subscriptions);
    const product = first && productsOf(first).find(({ status }) => status === 'inactive');
    return c.json({ recommendedProducts: product ? [{ product, msisdnList: [first.msisdn] }] : [] });
  })
  .get('/v1/subscription/:number/products', signedIn, (c) => {
    const types = c.req.query('productType')?.split(',');
    const isAsked = ({ productType }: { productType: string }) => !types || types.includes(productType);
    const all = productsOf(ownNumber(c, c.req.param('number')).subscription);
    return c.json({ products: all.filter(({ categories }) => categories.some(isAsked)) });
  })
  .get('/v1/subscription/:number/product/activation', signedIn, (c) => {
    find(ownNumber(c, c.req.param('number')).subscription, c.req.query('id'));
    return c.json({ consents: [terms(c)], activationDate: fromNow(0), priceListIncludesRegulation: false });
  })
  .get('/v1/subscription/:number/product/deactivation', signedIn, (c) => {
    const product = find(ownNumber(c, c.req.param('number')).subscription, c.req.query('id'));
    return c.json({ consents: [terms(c)], deactivationDate: product.nextBillingPeriodStatusDate });
  })
  .post('/v1/subscription/:number/product/change', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const { id, operation, consentDecisions, parameters } = await readJson(c);
    const product = find(subscription, id);
    const agreed = records(consentDecisions ?? []).map((one) => one['id']);
    if (filled(operation) === 'activate') {
      if (!agreed.includes('terms')) refuse(400, 'missing_required_consent');
      activate(subscription, product, parameters !== undefined);
    } else {
      if (product.status !== 'active') refuse(400, 'product_not_active');
      Object.assign(product, { nextBillingPeriodStatus: 'pending_deactivation', operations: [] });
    }
    push(c.var.world, { data: { operation: 'product_change', subscription: subscription.msisdn } });
    return c.json({ deactivationDate: product.nextBillingPeriodStatusDate });
  });
