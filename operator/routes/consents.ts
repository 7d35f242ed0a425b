/*
 * Shows and records consent decisions for numbers and billing accounts, and works out the
 * discounts that depend on them. Both POST routes check that the holder may be changed and then
 * hand it to decide, which writes in two steps: 'no_info' at once, the real decision through
 * later. Readers pass the stored states to consentsOf, which joins them with the known consents. A
 * discount is therefore affected as soon as a decision is sent, not just once it is through.
 */
import { Hono } from 'hono';

import { empty, filled, readJson, records, signedIn, type Env } from '../context';
import { consentsOf } from '../data/consents';
import { assertChangeable, changeableNumber, openAccounts, ownAccount, ownNumber } from '../ownership';
import type { ConsentState } from '../records/account';
import type { World } from '../records/world';
import { refuse } from '../refuse';
import { later } from '../world/orders';

/**
 * The one field that decide needs, so that a subscription and an account can both be passed to it.
 */
interface Holder {
  consents?: Record<string, ConsentState>;
}

/** Keeps the decisions with the number or account that they are about; until they are through, nothing is known. */
function decide(world: World, holder: Holder, body: Record<string, unknown>) {
  // The whole list is checked before anything is written, so one bad entry leaves the holder as it
  // was.
  const decisions = records(body['consentDecisions']).map(({ id, decision }) => {
    if (!consentsOf().some((consent) => consent.id === id)) refuse(400, 'consent_not_found');
    // Returning the refusal lets the compiler narrow decision to the two accepted values, which
    // the tuple below needs.
    if (decision !== 'selected' && decision !== 'not_selected') return refuse(400, 'invalid_decision');
    return [filled(id), decision] as const;
  });
  // Merges over what is stored: consents not named in states keep their value, and a holder
  // without consents starts from an empty object. If an id comes twice, the last entry wins.
  const keep = (states: [string, ConsentState][]) =>
    void (holder.consents = { ...holder.consents, ...Object.fromEntries(states) });
  keep(decisions.map(([id]) => [id, 'no_info']));
  // The merge reads holder.consents when the callback runs, so decisions on other consents stored
  // in the meantime are kept.
  later(world, () => keep(decisions.map(([id, decision]) => [id, decision])));
}

export const consents = new Hono<Env>()
  .get('/v1/subscription/:number/consents', signedIn, (c) => {
    const { subscription } = ownNumber(c, c.req.param('number'));
    return c.json({ consents: consentsOf(subscription.consents, c.req.query('type')) });
  })
  .post('/v1/subscription/:number/consents', signedIn, async (c) => {
    // Arguments are evaluated from left to right, so the number is checked before the body is
    // read.
    decide(c.var.world, changeableNumber(c, c.req.param('number')).subscription, await readJson(c));
    return empty(c);
  })
  .get('/v1/account/billing-account/:code/consents', signedIn, (c) =>
    c.json({ consents: consentsOf(ownAccount(c, c.req.param('code')).consents, c.req.query('type')) }),
  )
  .post('/v1/account/billing-account/:code/consents', signedIn, async (c) => {
    const account = ownAccount(c, c.req.param('code'));
    // Ownership alone is enough for reading, as in the route above; writing needs this second
    // check.
    assertChangeable(account);
    decide(c.var.world, account, await readJson(c));
    return empty(c);
  })
  .get('/v1/consent', signedIn, (c) => {
    const { subscription } = ownNumber(c, c.req.query('msisdn'));
    const consentType = filled(c.req.query('consentType'));
    // The search is by consentType, whereas decisions are sent and stored by id.
    const consent = consentsOf(subscription.consents).find((one) => one.consentType === consentType);
    return consent ? c.json(consent) : refuse(404, 'consent_not_found');
  })
  .get('/v1/sso/client/discounts', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c)
        .filter(({ type }) => type === 'Postpaid')
        .map(({ subscriptions, invoiceType }) => ({
          subscriptions: subscriptions.map(({ msisdn, consents: states }) => {
            // A single marketing consent that is not 'selected' ends the discount, and that
            // includes one still at 'no_info'.
            const agreed = consentsOf(states, 'marketing').every(({ state }) => state === 'selected');
            const discounts = [
              { type: 'Marketing', status: agreed, amount: 5 },
              { type: 'eInvoice', status: invoiceType === 'e-invoice', amount: 5 },
            ];
            // Counts the active discounts at 5 apiece: both give 10, one gives 5. The factor has
            // to stay equal to the amounts listed above.
            return { msisdn, discounts, totalAmount: discounts.filter(({ status }) => status).length * 5 };
          }),
        })),
    }),
  );
