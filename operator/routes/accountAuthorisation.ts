/*
 * Lets a customer add a billing account after proving a right to it. The path names the account
 * directly or through an instalment agreement; both lead to the same account and the same proof
 * subject. The personal number is checked first, then a code goes to the owner's phone or mail
 * box, and the final PUT checks that code and adds the account. The subject ties the steps
 * together, so they all have to derive it in the same way.
 */
import { Hono, type Context } from 'hono';

import { checkCode, sendCode } from '../access/codes';
import { addAccount, assertKnown, findAccount, proofOf } from '../access/proof';
import { empty, filled, onTheWayIn, readJson, text, type Env } from '../context';
import type { Account } from '../records/account';
import { refuse } from '../refuse';
import { masked } from './numberAuthorisation';

/** In a path an agreement's "/" is written "_". */
const inPath = (id: string) => id.replaceAll('/', '_');

/**
 * Turns the kind in the path into a test for accounts. Agreement ids are converted before
 * comparing, "A/12" to "A_12", since a "_" in the path could stand for either character.
 */
const kinds: Record<string, (id: string) => (account: Account) => boolean> = {
  installment: (id) => (account) => account.agreements.some((one) => inPath(one.id) === id),
  'billing-account': (id) => (account) => account.billAccountCode === id,
};

const accountOf = (c: Context<Env>) => {
  // The route pattern admits just these two kinds; the refusal covers a kind that is added to the
  // pattern but not here.
  const isIt = kinds[c.req.param('kind') ?? '']?.(c.req.param('id') ?? '') ?? refuse(404, 'not_found');
  const account = findAccount(c.var.world, c.var.session.customer, isIt);
  return { account, subject: proofOf(c.var.session.customer, account) };
};

const assertOwner = (c: Context<Env>, account: Account, { personalId }: Record<string, unknown>) =>
  assertKnown(c.var.world, c.var.session.customer, account, { personalId: filled(personalId) });

const path = '/v1/sso/account/:kind{installment|billing-account}/:id';

const contactData = (c: Context<Env>) => {
  const { phone, email } = accountOf(c).account.owner;
  return c.json({ phone: masked(phone), email: masked(email) });
};

/** The same proof for a billing account, or for the account of an instalment agreement. */
export const accountAuthorisation = new Hono<Env>()
  .post(`${path}/verification`, onTheWayIn, async (c) => {
    const { account, subject } = accountOf(c);
    assertOwner(c, account, await readJson(c));
    // Asked again on the code screen, it means "send the code once more".
    const last = c.var.world.codes.find((one) => one.subject === subject && !one.used);
    // The code goes to where the earlier one went. On the first request there is none, so nothing
    // is sent, and the answer is the same either way.
    if (last) sendCode(c.var.world, subject, { to: last.to, length: 6 });
    return c.json({ status: 'additional_verification' });
  })
  .get(`${path}/contact-data`, onTheWayIn, contactData)
  .post(`${path}/contact-data`, onTheWayIn, async (c) => {
    assertOwner(c, accountOf(c).account, await readJson(c));
    return contactData(c);
  })
  .post(`${path}/additional-verification`, onTheWayIn, async (c) => {
    const { account, subject } = accountOf(c);
    const body = await readJson(c);
    assertOwner(c, account, body);
    // Anything but "email" means the phone.
    const to = text(body['contactType']) === 'email' ? account.owner.email : account.owner.phone;
    // `refuse` throws before `sendCode` is entered, so an owner without the chosen contact gets
    // 400 and no code is made.
    sendCode(c.var.world, subject, { to: to ?? refuse(400, 'no_contact_type'), length: 6 });
    return c.json({ status: 'otp' });
  })
  .put(path, onTheWayIn, async (c) => {
    const { account, subject } = accountOf(c);
    const { otp } = await readJson(c);
    // Has to come before the account is added. Its result is not used, so a wrong code stops the
    // request only by throwing.
    checkCode(c.var.world, subject, otp);
    addAccount(c.var.world, c.var.session.customer, account);
    return empty(c);
  });
