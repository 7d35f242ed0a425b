import { randomBytes } from 'node:crypto';

import { Hono } from 'hono';

import { empty, signedIn, type Env } from '../context';
import type { Customer } from '../data/types';
import { decrypt, loginKey } from '../loginKey';
import { refuse } from '../refuse';
import type { World } from '../world';

const lifetime = 3600;
const token = () => randomBytes(32).toString('base64url');

function openSession(world: World, customer: Customer, loginType: string, companyId: string) {
  const session = {
    customer,
    loginType,
    accessToken: token(),
    refreshToken: token(),
    expires: Date.now() + lifetime * 1000,
  };
  world.sessions.push(session);
  return {
    access_token: session.accessToken,
    refresh_token: session.refreshToken,
    token_type: 'Bearer',
    expires_in: lifetime,
    login: customer.login,
    login_type: loginType,
    company_id: companyId,
  };
}

export const oauth = new Hono<Env>()
  .get('/v1/login/key', (c) => c.json({ key: loginKey }))
  .delete('/v1/logout', signedIn, (c) => {
    const { sessions } = c.var.world;
    sessions.splice(sessions.indexOf(c.var.session), 1);
    return empty(c);
  })
  .post('/v1/token', async (c) => {
    const form = new URLSearchParams(await c.req.text());
    const field = (name: string) => form.get(name) ?? '';
    const { customers } = c.var.world;
    const password = decrypt(field('password'), field('login_datetime'));
    const customer = customers.find(({ login }) => login === field('username').toLowerCase());
    if (customer?.password !== password) return refuse(401, 'unauthorized');
    return c.json(openSession(c.var.world, customer, field('grant_type'), field('company_id')));
  });
