/*
 * Lists what numbers can order and carries out orders and resignations. The list that productsOf
 * gives for a subscription is the base of it all: recommendations, the filtered list and the
 * lookup by id. The activation route and the change route both build their consents with
 * consentsOf, so what is shown as required is also what is demanded. The change itself is left to
 * activate and deactivate, once number, product and consents have been checked.
 */
import { Hono, type Context } from 'hono';

import { activate, deactivate } from '../books/productChanges';
import { filled, pageUrl, readJson, record, records, signedIn, type Env } from '../context';
import { packagesOf } from '../data/packages';
import { furtherConsents, termsInPriceList } from '../data/productConsents';
import { productsOf } from '../data/products';
import { changeableNumber, openAccounts, ownNumber } from '../ownership';
import type { Subscription } from '../records/account';
import type { ProductConsent } from '../records/product';
import { refuse } from '../refuse';
import { whenDone } from '../world/orders';

/**
 * Searches only the products of this subscription, so an id that exists for another number alone
 * still gives 404, as does a missing id.
 */
const find = (subscription: Subscription, id: unknown) =>
  productsOf(subscription).find(({ productId }) => productId === id) ?? refuse(404, 'product_not_found');

/**
 * Needs the request context because the document's address is built by pageUrl. As it is required,
 * an activation that asks for it fails unless the decisions include the id terms.
 */
const terms = (c: Context): ProductConsent => ({
  id: 'terms',
  documentId: 'terms-2026',
  consentType: 'SERVICE_TERMS',
  type: 'regulation',
  title: 'Regulamin usługi',
  content: 'Akceptuję regulamin usługi.',
  required: true,
  documents: [{ name: 'Regulamin usługi', url: pageUrl(c, 'documents/regulamin') }],
});

/** What a product asks for; its terms only where they do not stand in the price list. */
const consentsOf = (c: Context, id: string) => [
  ...(termsInPriceList.has(id) ? [] : [terms(c)]),
  ...(furtherConsents[id] ?? []),
];

/**
 * One limited data usage with less than 1 remaining is enough: 0.4 counts, exactly 1 does not, and
 * unlimited usages are passed over.
 */
const isShortOfData = (subscription: Subscription) =>
  packagesOf(subscription).some(
    ({ connectionType, usages }) =>
      connectionType === 'data' && usages.some(({ unlimited, remaining }) => !unlimited && remaining < 1),
  );

/** What a number can order, and what it has. */
export const products = new Hono<Env>()
  .get('/v1/subscription/products/recommendations', signedIn, (c) => {
    const numbers = openAccounts(c).flatMap(({ subscriptions }) => subscriptions);
    const short = numbers.filter(isShortOfData);
    // If some numbers are short of data, the first of them supplies the product and all of them
    // are listed with it. Otherwise the first number stands alone. With no numbers at all, first
    // is undefined and the recommendation list stays empty.
    const [first] = short.length > 0 ? short : numbers;
    const product = first && productsOf(first).find(({ status }) => status === 'inactive');
    const msisdnList = (short.length > 0 ? short : numbers.slice(0, 1)).map(({ msisdn }) => msisdn);
    return c.json({ recommendedProducts: product ? [{ product, msisdnList }] : [] });
  })
  .get('/v1/subscription/:number/products', signedIn, (c) => {
    // Several types may be given, separated by commas, and one matching category is enough.
    // Without the parameter every category matches, but a product with no categories is still left
    // out.
    const types = c.req.query('productType')?.split(',');
    const isAsked = ({ productType }: { productType: string }) => !types || types.includes(productType);
    const all = productsOf(ownNumber(c, c.req.param('number')).subscription);
    return c.json({ products: all.filter(({ categories }) => categories.some(isAsked)) });
  })
  .get('/v1/subscription/:number/product/activation', signedIn, (c) => {
    const { productId } = find(ownNumber(c, c.req.param('number')).subscription, c.req.query('id'));
    return c.json({
      consents: consentsOf(c, productId),
      activationDate: whenDone(c.var.world),
      priceListIncludesRegulation: termsInPriceList.has(productId),
    });
  })
  .get('/v1/subscription/:number/product/deactivation', signedIn, (c) => {
    // The result is not used; the call is there to refuse a number or product that cannot be
    // found.
    find(ownNumber(c, c.req.param('number')).subscription, c.req.query('id'));
    // Only whoever resigns learns when it ends.
    return c.json({ consents: [terms(c)], deactivationDate: null });
  })
  .post('/v1/subscription/:number/product/change', signedIn, async (c) => {
    const place = changeableNumber(c, c.req.param('number'));
    const { id, operation, consentDecisions, parameters } = await readJson(c);
    const product = find(place.subscription, id);
    // Any other filled operation is handled as an activation. The early return means that consents
    // are demanded only when something is switched on.
    if (filled(operation) === 'deactivate')
      return c.json({ deactivationDate: deactivate(c.var.world, place, product) });
    // Missing decisions count as an empty list, so such a request passes only if the product has
    // no required consent.
    const agreed = records(consentDecisions ?? []).map((one) => one['id']);
    if (consentsOf(c, product.productId).some((one) => one.required && !agreed.includes(one.id)))
      refuse(400, 'missing_required_consent');
    // Left-out parameters reach activate as undefined; anything else, null included, has to get
    // through record first.
    activate(c.var.world, place, product, parameters === undefined ? undefined : record(parameters));
    return c.json({});
  });
