/*
 * Shows, creates and removes a link to a pay-TV account. The link is just the other account's
 * login, stored in payTv on the signed-in customer: linking sets it, unlinking clears it, and the
 * first route builds its answer from it. Linking checks the password against a customer of the
 * company SV and counts failures by login.
 */
import { Hono } from 'hono';

import { countWrong, forgetWrong, isLocked } from '../access/attempts';
import { decrypt } from '../access/loginKey';
import { empty, filled, readJson, signedIn, type Env } from '../context';
import { fromNow } from '../data/dates';
import { refuse } from '../refuse';

/** The pay-TV account that a customer may link to this one. */
export const payTv = new Hono<Env>()
  .get('/v1/sevrabox/client', signedIn, (c) => {
    const { payTv: id } = c.var.session.customer;
    if (!id) return c.json({ crossConnectionAvailability: 'ruvudoru_available', accounts: [] });
    // Apart from the dates, which are worked out at each request, these details are the same for
    // every linked account.
    const service = { contractType: 'DTH', cardNumber: '01234567890', countOfMultiRoom: 1 };
    const bill = { billingCycle: { from: fromNow(0, -1) }, dueDate: fromNow(8), totalFee: 69.9 };
    return c.json({
      crossConnectionAvailability: 'linked',
      accounts: [{ id, services: [{ ...service, ...bill }] }],
    });
  })
  .get('/v1/sevrabox/consent', signedIn, (c) =>
    c.json({ content: 'Zgadzam się na połączenie kont i wymianę danych, które są do tego potrzebne.' }),
  )
  .post('/v1/sevrabox/client', signedIn, async (c) => {
    const { world, session } = c.var;
    const { email, password } = await readJson(c);
    const login = filled(email).toLowerCase();
    const value = decrypt(filled(password));
    // Comes before the password comparison, so a locked login is refused even with the right
    // password.
    if (isLocked(world, login)) refuse(400, 'account_locked');
    const account = world.customers.find((one) => one.login === login && one.company === 'SV');
    // An unknown login and a wrong password take the same path, and both are counted. The result
    // of countWrong decides whether the answer already speaks of a lock.
    if (!account?.secrets.some((secret) => secret.value === value))
      return refuse(400, countWrong(world, login) ? 'account_locked' : 'invalid_client');
    forgetWrong(world, login);
    session.customer.payTv = login;
    return empty(c);
  })
  .delete('/v1/sevrabox/client', signedIn, (c) => {
    c.var.session.customer.payTv = undefined;
    return empty(c);
  });
