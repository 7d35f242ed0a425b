/*
 * Replaces a forgotten password in three requests that share one code, kept under the key reset:
 * plus the login. The first sends the code with a link, the second checks it but keeps it, and the
 * PATCH checks it again and stores the password. Each request looks the customer up anew, so each
 * body has to carry both email and context.
 */
import { Hono } from 'hono';

import { forgetWrong } from '../access/attempts';
import { checkCode, sendCode } from '../access/codes';
import { decrypt } from '../access/loginKey';
import { strengthOf } from '../access/passwords';
import { endSessions } from '../access/sessions';
import { empty, filled, readJson, type Env } from '../context';
import { secret } from '../data/builders';
import type { World } from '../records/world';
import { refuse } from '../refuse';
import { codeLink } from './registration';

/**
 * Login and company must both match. The email is lowercased first, so stored logins have to be in
 * lower case to be found.
 */
const find = ({ customers }: World, { email, context }: Record<string, unknown>) => {
  const login = filled(email).toLowerCase();
  return (
    customers.find((one) => one.login === login && one.company === context) ??
    refuse(404, undefined, { message: 'No such account' })
  );
};

export const passwordReset = new Hono<Env>()
  .post('/v1/sso/password/reset', async (c) => {
    const { login, company } = find(c.var.world, await readJson(c));
    const link = codeLink(c, 'forgot-password', { email: login, context: company });
    sendCode(c.var.world, `reset:${login}`, { to: login, link }, 'otp_blocked');
    return empty(c);
  })
  .post('/v1/sso/password/reset/verification', async (c) => {
    const body = await readJson(c);
    // The code has to outlast this check, because the PATCH asks for the same one.
    checkCode(c.var.world, `reset:${find(c.var.world, body).login}`, body['otp'], { keep: true });
    return empty(c);
  })
  .patch('/v1/sso/password/reset', async (c) => {
    const { world } = c.var;
    const body = await readJson(c);
    const customer = find(world, body);
    const password = decrypt(filled(body['password']));
    // Tested before the code, so a customer whose choice is too weak can try another password with
    // the same code.
    if (strengthOf(password) !== 'strong') refuse(400, 'password_too_weak');
    checkCode(world, `reset:${customer.login}`, body['otp']);
    // The whole list is replaced, so no earlier secret of the customer remains.
    customer.secrets = [secret('password', password)];
    // A new password also opens an account that wrong ones had locked, and ends what the old one had opened.
    forgetWrong(world, customer.login);
    endSessions(world, customer);
    return empty(c);
  });
