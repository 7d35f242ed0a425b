import { Hono, type Context } from 'hono';

import { checkCode, sendCode } from '../codes';
import { empty, filled, readJson, signedIn, text, type Env } from '../context';
import { apiNumber, changeableNumber } from '../ownership';
import { addAccount, assertKnown, findAccount, proofOf, type Knowledge } from '../proof';
import { refuse } from '../refuse';
import { decrypt } from '../loginKey';

const known = ({ personalId, password }: Record<string, unknown>): Knowledge => ({
  personalId: text(personalId ?? ''),
  password: text(password ?? ''),
});

const accountOf = (c: Context<Env>) => {
  const msisdn = apiNumber(c.req.param('number') ?? '');
  const account = findAccount(c.var.world, c.var.session.customer, ({ subscriptions }) =>
    subscriptions.some((one) => one.msisdn === msisdn),
  );
  return { account, msisdn, subject: proofOf(c.var.session.customer, account) };
};

export const masked = (contact = '') =>
  contact.includes('@') ? contact.replace(/^(.).*(?=@)/, '$1***') : contact.replace(/^48\d{6}/, '48******');

/** A signed-in customer proves that a number is theirs, and adds its account. */
export const numberAuthorisation = new Hono<Env>()
  .post('/v2/sso/account/subscription/:number/verification', signedIn, async (c) => {
    const { account, msisdn, subject } = accountOf(c);
    const { processType, ...body } = await readJson(c);
    if (processType === 'restore_password' && account.type === 'Prepaid')
      refuse(400, 'zk5_restore_password_not_allowed');
    const knowledge = known(body);
    assertKnown(c.var.world, c.var.session.customer, account, knowledge);

    if (knowledge.password && account.owner.personalId) return c.json({ status: 'success' });
    if (account.owner.phone && account.owner.email) return c.json({ status: 'additional_verification' });
    sendCode(c.var.world, subject, { to: msisdn, length: 6 });
    return c.json({ status: account.owner.personalId ? 'otp' : 'one_time_otp' });
  })
  .get('/v1/sso/account/subscription/:number/contact-data', signedIn, (c) => {
    const { phone, email } = accountOf(c).account.owner;
    return c.json({ phone: masked(phone), email: masked(email) });
  })
  .post('/v2/sso/account/subscription/:number/additional-verification', signedIn, async (c) => {
    const { account, subject } = accountOf(c);
    const body = await readJson(c);
    assertKnown(c.var.world, c.var.session.customer, account, known(body));
    const to = body['contactType'] === 'email' ? account.owner.email : account.owner.phone;
    sendCode(c.var.world, subject, { to: to ?? refuse(400, 'no_contact_type'), length: 6 });
    return empty(c);
  })
  .put('/v2/sso/account/subscription/:number', signedIn, async (c) => {
    const { account, subject } = accountOf(c);
    const body = await readJson(c);
    const knowledge = known(body);
    // A secret proves a number without a code, but only where the owner's PESEL is on record.
    if (text(body['otp']) === '' && knowledge.password && account.owner.personalId)
      assertKnown(c.var.world, c.var.session.customer, account, knowledge);
    else checkCode(c.var.world, subject, body['otp']);
    addAccount(c.var.world, c.var.session.customer, account);
    return empty(c);
  })
  .post('/v1/sso/account/password', signedIn, async (c) => {
    const { password, msisdn } = await readJson(c);
    const { account, subscription } = changeableNumber(c, filled(msisdn));
    const code = decrypt(filled(password));
    if (!account.isAuthorized) refuse(403, 'access_denied');
    if (!/^\d{5}$/.test(code) || code === subscription.zk5) refuse(400, 'zk5_not_changed');
    subscription.zk5 = code;
    return empty(c);
  });
