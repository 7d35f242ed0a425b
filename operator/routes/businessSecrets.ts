/*
 * Lets a business replace its password or its customer code without a session. Both routes hand
 * the number, the kind of secret and the rule for it to one function, which takes an existing
 * secret as proof. Wrong proofs are counted by login, and a locked login is turned away before any
 * secret is compared.
 */
import { Hono } from 'hono';

import { countWrong, forgetWrong, isLocked } from '../access/attempts';
import { decrypt } from '../access/loginKey';
import { empty, filled, readJson, type Env } from '../context';
import { secret } from '../data/builders';
import { apiNumber } from '../ownership';
import type { Secret } from '../records/customer';
import type { World } from '../records/world';
import { refuse } from '../refuse';

/**
 * Takes 8 to 12 characters with at least one digit, one capital and one small letter, and at most
 * three of the listed signs. "Abcdef1!" passes; "Abc1!!!!" fails on its fourth sign.
 */
const ePassword = /^(?=.*\d)(?=.*[A-Z])(?=.*[a-z])(?!(?:.*[!()=+:,.]){4})[\da-zA-Z!()=+:,.]{8,12}$/;
const customerCode = /^\d{5}$/;

/** Puts a new secret in place of the old one of its kind. Any secret that signs in proves who asks. */
function change(
  world: World,
  number: string,
  kind: Secret['kind'],
  body: Record<string, unknown>,
  rule: RegExp,
) {
  const login = apiNumber(number);
  const [oldSecret, newSecret] = [decrypt(filled(body['old'])), decrypt(filled(body['new']))];
  if (isLocked(world, login)) refuse(429, 'too_many_requests');
  const customer = world.customers.find((one) => one.login === login && one.kind === 'business');
  // The old secret may be of another kind than the new one, so a password can prove a change of
  // the customer code. One marked "zk5_blocked" proves nothing.
  const proof = customer?.secrets.find(
    ({ value, demand }) => value === oldSecret && demand !== 'zk5_blocked',
  );
  // An unknown number is counted and answered just like a wrong secret, so the answer does not
  // tell them apart. The status becomes 429 when `countWrong` returns true.
  if (!customer || !proof) return refuse(countWrong(world, login) ? 429 : 403, 'access_denied');
  // The proof was right, so the count is cleared even if the new secret is then refused by its
  // rule.
  forgetWrong(world, login);
  if (!rule.test(newSecret)) refuse(400, 'invalid_password');
  if (newSecret === oldSecret) refuse(400, kind === 'zk5' ? 'zk5_not_changed' : 'password_not_changed');
  // Removes every secret of this kind before adding the new one, so exactly one is left. Secrets
  // of other kinds stay, along with their demands.
  customer.secrets = [...customer.secrets.filter((one) => one.kind !== kind), secret(kind, newSecret)];
}

/** A business sets these before it is let in, so there is no session yet. */
export const businessSecrets = new Hono<Env>()
  .patch('/v1/subscription/:number/password', async (c) => {
    change(c.var.world, c.req.param('number'), 'password', await readJson(c), ePassword);
    return empty(c);
  })
  .patch('/v1/subscription/:number/zorvokod', async (c) => {
    change(c.var.world, c.req.param('number'), 'zk5', await readJson(c), customerCode);
    return empty(c);
  });
