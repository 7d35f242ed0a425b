/*
 * Registers plastic cards and carries a number through the exchange of its card for an eSIM. State
 * gathers in subscription.eSim: accepted terms, a proven number and a proven person, in whatever
 * order they arrive. The PATCH route demands all three and then calls order, which replaces that
 * state with a new profile. The profile starts as 'new' and is settled by a callback given to
 * later; card number and QR code can be fetched once it is 'success'.
 */
import { randomBytes, randomInt } from 'node:crypto';

import { Hono } from 'hono';

import { requireCode } from '../access/codes';
import { balanceOf } from '../books/entries';
import { isExpired } from '../books/productChanges';
import { empty, filled, offerUrl, pageUrl, readJson, records, signedIn, type Env } from '../context';
import { restrictedPersonalId } from '../data/personalIds';
import { eSimPdf } from '../documents/eSimCard';
import { apiNumber, assertPassword, changeableNumber, openAccounts, ownNumber } from '../ownership';
import type { ESim, Subscription } from '../records/account';
import type { Place, World } from '../records/world';
import { refuse } from '../refuse';
import { later } from '../world/orders';

/**
 * The eSIM's number counts from the moment its profile succeeds; before that, or after an error,
 * the plastic card's number is derived from the msisdn: 48123456789 gives 8848123456789.
 */
const cardNumberOf = ({ msisdn, eSim }: Subscription) =>
  eSim?.profile?.status === 'success' ? eSim.profile.cardNumber : `88${msisdn}`;

function profileOf({ eSim, puk }: Subscription) {
  // A profile that is still 'new' or has failed is refused just like a missing one, so its
  // activation code is not given out early.
  if (eSim?.profile?.status !== 'success') return refuse(404, 'profile_not_found');
  const { activationCode, cardNumber } = eSim.profile;
  return { qrCodeLink: activationCode, pin: '1234', puk: `1234${puk}`, simCardNumber: cardNumber };
}

/** Why a number's card cannot be exchanged. */
function problemOf({ account, subscription }: Place) {
  // The first problem found is the one reported, so an expired number is named before missing
  // personal data or credit.
  if (isExpired(subscription)) return 'customer_account_expired';
  if (!account.owner.personalId) return 'customer_personal_id_missing';
  // Postpaid accounts pass without a look at the balance; others need more than zero, so a balance
  // of exactly 0 is refused.
  const hasCredit = account.type === 'Postpaid' || balanceOf(account, subscription.msisdn) > 0;
  return hasCredit ? undefined : 'customer_account_zero_credit';
}

/** Each exchange makes a profile of its own, with another card number and activation code. */
function order(world: World, subscription: Subscription) {
  // The random part is padded to 14 digits, so a draw of 42 still gives a card number of full
  // length, 8948 followed by 00000000000042. The code's last part is 8 random bytes written as 16
  // hex digits.
  const profile: NonNullable<ESim['profile']> = {
    status: 'new',
    cardNumber: `8948${String(randomInt(1e14)).padStart(14, '0')}`,
    activationCode: `LPA:1$rsp.zorvo.example$${randomBytes(8).toString('hex').toUpperCase()}`,
  };
  // Replaces the whole object and so drops the accepted terms and both proofs; a further exchange
  // has to gather them again.
  subscription.eSim = { profile };
  // The callback holds on to this profile, not to subscription.eSim. It still reaches the right
  // one after other routes have copied eSim with a spread, and a newer order's profile is left
  // alone.
  later(world, () => void (profile.status = subscription.hasNoProfile ? 'error' : 'success'));
}

/** Plastic cards, and their exchange for a card inside the phone. */
export const eSim = new Hono<Env>()
  .get('/v1/sim-cards', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c).map(({ subscriptions }) => ({
        subscriptions: subscriptions.map((one) => ({
          msisdn: one.msisdn,
          type: one.eSim?.profile?.status === 'success' ? 'virtual' : 'physical',
          simCardNumber: cardNumberOf(one),
        })),
      })),
    }),
  )
  .post('/v1/sim-registration', signedIn, async (c) => {
    // At most the first three cards are looked at.
    const cards = records((await readJson(c))['cardsData']).slice(0, 3);
    const found = cards.map(({ msisdn, cardNumber }) => {
      const number = apiNumber(filled(msisdn));
      // Number and card must match on the same subscription of an unclaimed account.
      const account = c.var.world.unclaimed.find(({ subscriptions }) =>
        subscriptions.some((one) => one.msisdn === number && cardNumberOf(one) === cardNumber),
      );
      // No match gives the first reason. A matched account whose refusal is not
      // 'customer_account_unregistered' gives the second. Otherwise the value is false, which
      // means the card can be registered.
      const reason = !account
        ? 'msisdn_and_card_number_dont_match'
        : account.refusal !== 'customer_account_unregistered' && 'card_already_registered';
      return { account, cardNumber: filled(cardNumber), reason };
    });
    // One wrong card stops the whole registration before an account is changed; the details name a
    // reason per card number.
    const wrong = found.filter(({ reason }) => reason);
    if (wrong.length > 0) {
      const details = Object.fromEntries(wrong.map(({ cardNumber, reason }) => [cardNumber, reason]));
      refuse(400, 'sim_card_validation_failed', { details });
    }
    // Clearing the refusal is what registers the account. The test for account satisfies the
    // compiler, as cards without one were refused above.
    for (const { account } of found) if (account) account.refusal = undefined;
    return empty(c);
  })
  .get('/v1/e-sim/eligibility', signedIn, (c) => {
    assertPassword(c);
    return c.json({});
  })
  .get('/v1/e-sim/article-link', signedIn, (c) => c.json({ url: offerUrl(c, 'esim') }))
  .get('/v1/e-sim/terms', signedIn, (c) =>
    c.json({ name: 'Regulamin eSIM', url: pageUrl(c, 'documents/regulamin') }),
  )
  .post('/v1/e-sim/terms', signedIn, async (c) => {
    const { msisdn, email } = await readJson(c);
    const { subscription } = changeableNumber(c, filled(msisdn));
    // Checked for presence alone; the address is not kept.
    filled(email);
    // The spread keeps proofs and a profile that are already there.
    subscription.eSim = { ...subscription.eSim, hasAcceptedTerms: true };
    return empty(c);
  })
  .post('/v1/subscription/:number/e-sim/availability', signedIn, async (c) => {
    assertPassword(c);
    const place = changeableNumber(c, c.req.param('number'));
    const { account, subscription } = place;
    const { processType, otp } = await readJson(c);
    const problem = problemOf(place);
    if (problem) refuse(400, problem);
    // True for a profile in any status, even a failed one. It makes available false for
    // 'customer_verification' alone; the two proving steps answer true regardless.
    const orderExists = subscription.eSim?.profile !== undefined;
    switch (processType) {
      case 'customer_verification':
        // This step asks and changes nothing; the next two each leave a proof behind.
        break;
      case 'customer_authorization': {
        // The code goes to the number being exchanged, so entering it shows that the customer
        // holds that number.
        const delivery = { to: subscription.msisdn, length: 6 };
        requireCode(c.var.world, `e-sim:${subscription.msisdn}`, delivery, otp, {
          names: { invalid: 'otp_invalid', blocked: 'client_locked' },
        });
        subscription.eSim = { ...subscription.eSim, hasProvenNumber: true };
        break;
      }
      case 'external_verification':
        if (account.owner.personalId === restrictedPersonalId) refuse(400, 'customer_personal_id_restricted');
        subscription.eSim = { ...subscription.eSim, hasProvenPerson: true };
        break;
      default:
        refuse(400, 'invalid_process_type');
    }
    // Whoever goes on all the same may exchange the card once more.
    return c.json({ available: processType !== 'customer_verification' || !orderExists, orderExists });
  })
  .patch('/v1/subscription/:number/e-sim', signedIn, (c) => {
    assertPassword(c);
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const { hasProvenNumber, hasProvenPerson, hasAcceptedTerms } = subscription.eSim ?? {};
    // The three steps may come in any order, but a missing one stops the exchange here.
    if (!hasProvenNumber || !hasProvenPerson || !hasAcceptedTerms) refuse(403, 'forbidden');
    order(c.var.world, subscription);
    return empty(c);
  })
  .get('/v1/subscription/:number/e-sim/status', signedIn, (c) => {
    const { eSim } = ownNumber(c, c.req.param('number')).subscription;
    // Reports 'new' and 'error' as well, so the app can follow an order that has no readable
    // profile yet.
    return c.json({ status: eSim?.profile?.status ?? refuse(404, 'profile_not_found') });
  })
  .get('/v1/subscription/:number/e-sim/profile', signedIn, (c) =>
    c.json(profileOf(changeableNumber(c, c.req.param('number')).subscription)),
  )
  .get('/v1/subscription/:number/e-sim/profile/qr', signedIn, (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    // Uses the same profileOf as the route above, so the PDF too is refused until the profile has
    // succeeded.
    return eSimPdf(subscription.msisdn, profileOf(subscription));
  });
