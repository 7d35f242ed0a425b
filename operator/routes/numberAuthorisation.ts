/*
 * Leads a customer through several requests that prove a number and end with its account being
 * added. What links the requests is the world's proofs map, keyed by the subject that proofOf
 * makes from customer and account. Verification sets or clears the entry and may send a code; the
 * PUT then checks that code or relies on the entry known. A customer who asked for a new customer
 * code is not finished at the PUT: the entry moves to may_set_new_code, and the password route
 * adds the account after storing the code.
 */
import { Hono, type Context } from 'hono';

import { checkCode, sendCode } from '../access/codes';
import { decrypt } from '../access/loginKey';
import { addAccount, assertKnown, findAccount, proofOf, type Knowledge } from '../access/proof';
import { empty, filled, onTheWayIn, readJson, text, type Env } from '../context';
import { apiNumber } from '../ownership';
import type { Subscription } from '../records/account';
import { refuse } from '../refuse';

/**
 * Missing and null fields are replaced before text sees them, so a body may leave out either one.
 */
const known = ({ personalId, password }: Record<string, unknown>): Knowledge => ({
  personalId: text(personalId ?? ''),
  password: text(password ?? ''),
});

/**
 * Picks the account and then the number in it with the same predicate. The non-null assertion
 * depends on findAccount returning only an account that satisfies that predicate.
 */
function find(c: Context<Env>, number: string) {
  const msisdn = apiNumber(number);
  const isIt = (one: Subscription) => one.msisdn === msisdn;
  const account = findAccount(c.var.world, c.var.session.customer, (one) => one.subscriptions.some(isIt));
  const subscription = account.subscriptions.find(isIt)!;
  return { account, subscription, msisdn, subject: proofOf(c.var.session.customer, account) };
}

const accountOf = (c: Context<Env>) => find(c, c.req.param('number') ?? '');

/**
 * An address keeps its first character and its domain, so a local part of anna becomes a***. A
 * number keeps the prefix and what follows the six hidden digits: 48123456789 becomes 48******789.
 * A missing contact gives an empty string.
 */
export const masked = (contact = '') =>
  contact.includes('@') ? contact.replace(/^(.).*(?=@)/, '$1***') : contact.replace(/^48\d{6}/, '48******');

/** A signed-in customer proves that a number is theirs, and adds its account. */
export const numberAuthorisation = new Hono<Env>()
  .post('/v2/sso/account/subscription/:number/verification', onTheWayIn, async (c) => {
    const { account, msisdn, subject } = accountOf(c);
    const { processType, ...body } = await readJson(c);
    if (processType === 'restore_password' && account.type === 'Prepaid')
      refuse(400, 'zk5_restore_password_not_allowed');
    const knowledge = known(body);
    // Stands before any change to proofs and before any code is sent, so neither happens until the
    // given knowledge has been checked.
    assertKnown(c.var.world, c.var.session.customer, account, knowledge);

    const { personalId, phone, email, needsNoCode } = account.owner;
    const { proofs } = c.var.world;
    // A reset needs a code in any case. Otherwise an owner with a personalId who gave a password,
    // or who needs no code, is done here, and the PUT will accept the entry known without an otp.
    // In the remaining cases the entry is deleted, so that a known left by an earlier try cannot
    // replace the code.
    if (processType === 'restore_password') proofs.set(subject, 'asked_for_new_code');
    else if (personalId && (knowledge.password || needsNoCode)) {
      proofs.set(subject, 'known');
      return c.json({ status: 'success' });
    } else proofs.delete(subject);
    // With two contacts on record no code is sent yet: the customer first picks one through
    // additional-verification. Otherwise the code goes to the number being proved.
    if (phone && email) return c.json({ status: 'additional_verification' });
    sendCode(c.var.world, subject, { to: msisdn, length: 6 });
    return c.json({ status: personalId ? 'otp' : 'one_time_otp' });
  })
  .get('/v1/sso/account/subscription/:number/contact-data', onTheWayIn, (c) => {
    const { phone, email } = accountOf(c).account.owner;
    return c.json({ phone: masked(phone), email: masked(email) });
  })
  .post('/v2/sso/account/subscription/:number/additional-verification', onTheWayIn, async (c) => {
    const { account, subject } = accountOf(c);
    const body = await readJson(c);
    assertKnown(c.var.world, c.var.session.customer, account, known(body));
    // Anything other than email means the phone. If that contact is missing, refuse runs while the
    // arguments are being evaluated, before sendCode is called.
    const to = body['contactType'] === 'email' ? account.owner.email : account.owner.phone;
    sendCode(c.var.world, subject, { to: to ?? refuse(400, 'no_contact_type'), length: 6 });
    return empty(c);
  })
  .put('/v2/sso/account/subscription/:number', onTheWayIn, async (c) => {
    const { account, subject } = accountOf(c);
    const { proofs } = c.var.world;
    const { otp } = await readJson(c);
    // A code that was given is checked even if the entry is already known; the entry counts only
    // when the otp is empty.
    if (text(otp) !== '') checkCode(c.var.world, subject, otp);
    else if (proofs.get(subject) !== 'known') refuse(400, 'otp_invalid');

    // Whoever has forgotten the customer code gets the number with the new one.
    if (proofs.get(subject) === 'asked_for_new_code') proofs.set(subject, 'may_set_new_code');
    else {
      proofs.delete(subject);
      addAccount(c.var.world, c.var.session.customer, account);
    }
    return empty(c);
  })
  .post('/v1/sso/account/password', onTheWayIn, async (c) => {
    const { password, msisdn } = await readJson(c);
    const { account, subject, subscription } = find(c, filled(msisdn));
    const code = decrypt(filled(password));
    if (c.var.world.proofs.get(subject) !== 'may_set_new_code') refuse(403, 'access_denied');
    // The new code must be exactly five digits and differ from the current one: with 12345 stored,
    // both 1234 and 12345 are refused.
    if (!/^\d{5}$/.test(code) || code === subscription.zk5) refuse(400, 'zk5_not_changed');
    subscription.zk5 = code;
    // Removing the entry makes the permission good for one change; another one has to start again
    // from verification.
    c.var.world.proofs.delete(subject);
    addAccount(c.var.world, c.var.session.customer, account);
    return empty(c);
  });
