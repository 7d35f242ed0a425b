import { Hono } from 'hono';

import { requireCode } from '../codes';
import { empty, filled, pageUrl, readJson, records, signedIn, type Env } from '../context';
import type { Subscription } from '../data/types';
import { apiNumber, changeableNumber, openAccounts, ownNumber } from '../ownership';
import { pdfAnswer } from '../pdf';
import { refuse } from '../refuse';

/** How long the operator takes to make a profile. */
const making = 2500;

const cardNumberOf = ({ msisdn, eSim }: Subscription) => `${eSim?.ordered ? '89' : '88'}${msisdn}`;
const isReady = ({ eSim }: Subscription) => eSim?.ordered !== undefined && Date.now() - eSim.ordered > making;

const profileOf = (subscription: Subscription) =>
  isReady(subscription)
    ? {
        qrCodeLink: `LPA:1$rsp.zorvo.example$${subscription.msisdn}`,
        pin: '1234',
        puk: `1234${subscription.puk}`,
        simCardNumber: cardNumberOf(subscription),
      }
    : refuse(404, 'profile_not_found');

/** Plastic cards, and their exchange for a card inside the phone. */
export const eSim = new Hono<Env>()
  .get('/v1/sim-cards', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c).map(({ subscriptions }) => ({
        subscriptions: subscriptions.map((one) => ({
          msisdn: one.msisdn,
          type: isReady(one) ? 'other' : 'physical',
          simCardNumber: cardNumberOf(one),
        })),
      })),
    }),
  )
  .post('/v1/sim-registration', signedIn, async (c) => {
    const cards = records((await readJson(c))['cardsData']).slice(0, 3);
    const found = cards.map(({ msisdn, cardNumber }) => {
      const number = apiNumber(filled(msisdn));
      const account = c.var.world.unclaimed.find(({ subscriptions }) =>
        subscriptions.some((one) => one.msisdn === number && cardNumberOf(one) === cardNumber),
      );
      const reason = !account
        ? 'msisdn_and_card_number_dont_match'
        : account.refusal !== 'customer_account_unregistered' && 'card_already_registered';
      return { account, cardNumber: filled(cardNumber), reason };
    });
    const wrong = found.filter(({ reason }) => reason);
    if (wrong.length > 0) {
      const details = Object.fromEntries(wrong.map(({ cardNumber, reason }) => [cardNumber, reason]));
      refuse(400, 'sim_card_validation_failed', { details });
    }
    for (const { account } of found) if (account) account.refusal = undefined;
    return empty(c);
  })
  .get('/v1/e-sim/eligibility', signedIn, (c) => c.json({}))
  .get('/v1/e-sim/article-link', signedIn, (c) => c.json({ url: pageUrl(c, 'documents/regulamin') }))
  .get('/v1/e-sim/terms', signedIn, (c) =>
    c.json({ name: 'Regulamin eSIM', url: pageUrl(c, 'documents/regulamin') }),
  )
  .post('/v1/e-sim/terms', signedIn, async (c) => {
    const { msisdn, email } = await readJson(c);
    changeableNumber(c, filled(msisdn));
    filled(email);
    return empty(c);
  })
  .post('/v1/subscription/:number/e-sim/availability', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const { processType, otp } = await readJson(c);
    if (processType === 'customer_authorization') {
      const delivery = { to: subscription.msisdn, length: 6 };
      requireCode(c.var.world, `e-sim:${subscription.msisdn}`, delivery, otp, {
        names: { invalid: 'otp_invalid', blocked: 'client_locked' },
      });
      subscription.eSim = { ...subscription.eSim, isAuthorized: true };
    }
    const orderExists = subscription.eSim?.ordered !== undefined;
    // Whoever goes on all the same may exchange the card once more.
    return c.json({ available: processType !== 'customer_verification' || !orderExists, orderExists });
  })
  .patch('/v1/subscription/:number/e-sim', signedIn, (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    if (!subscription.eSim?.isAuthorized) return refuse(403, 'forbidden');
    subscription.eSim = { isAuthorized: false, ordered: Date.now() };
    return empty(c);
  })
  .get('/v1/subscription/:number/e-sim/status', signedIn, (c) =>
    c.json({ status: isReady(ownNumber(c, c.req.param('number')).subscription) ? 'success' : 'new' }),
  )
  .get('/v1/subscription/:number/e-sim/profile', signedIn, (c) =>
    c.json(profileOf(changeableNumber(c, c.req.param('number')).subscription)),
  )
  .get('/v1/subscription/:number/e-sim/profile/qr', signedIn, (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const { qrCodeLink, simCardNumber } = profileOf(subscription);
    return pdfAnswer(`esim${subscription.msisdn}.pdf`, [`eSIM ${simCardNumber}`, qrCodeLink]);
  });
