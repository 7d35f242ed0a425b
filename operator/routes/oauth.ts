/*
 * Opens, renews and ends sessions. The token route reads a form, finds a customer or a session by
 * the grant type, and lets grant build the answer. The sign-in and preauthorisation grants open a
 * new session, while a refresh goes on with the one it finds. Sessions and unused preauthorisation
 * codes are both held in the world, where logout and the token route take them out again.
 */
import { Hono } from 'hono';
import { createMiddleware } from 'hono/factory';

import { loginKey } from '../access/loginKey';
import { grant, openSession, token } from '../access/sessions';
import { signIn } from '../access/signIn';
import { empty, tokenOf, type Env } from '../context';
import { automaticLogin } from '../data/customers';
import { refuse } from '../refuse';

const env: Record<string, string | undefined> = process.env;
/**
 * Both are read once, when the module loads, so a changed environment counts only after a restart.
 */
const id = env['EXPO_PUBLIC_CLIENT_ID'];
const secret = env['EXPO_PUBLIC_CLIENT_SECRET'];

/** The app's own credentials. Where the operator was given none, any pair will do. */
const fromTheApp = createMiddleware(async (c, next) => {
  // A missing or malformed header ends as an empty pair, which fails both tests below. If only one
  // of the two credentials is set, that counts as none, and a pair merely needs a colon.
  const encoded = /^Basic ([\w+/=]+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? '';
  const pair = Buffer.from(encoded, 'base64').toString();
  if (id && secret ? pair !== `${id}:${secret}` : !pair.includes(':')) refuse(401, 'invalid_client');
  await next();
});

export const oauth = new Hono<Env>()
  .get('/v1/login/key', (c) => c.json({ key: loginKey }))
  // A browser cannot prove that it is on the mobile network, so everybody passes for the same demo customer.
  .get('/v1/preautorization-code', (c) => {
    const code = token();
    c.var.world.preauthorizations.add(code);
    return c.json({ code });
  })
  // A session that has ended already is as good as signed out.
  .delete('/v1/logout', (c) => {
    const { world } = c.var;
    const token = tokenOf(c) ?? refuse(401, 'unauthorized');
    // An access token that matches no session leaves the list as it was, and the answer is the
    // same.
    world.sessions = world.sessions.filter(({ accessToken }) => accessToken !== token);
    return empty(c);
  })
  .post('/v1/token', fromTheApp, async (c) => {
    const { world } = c.var;
    const form = new URLSearchParams(await c.req.text());
    const deviceId = form.get('device_id') ?? '';
    const companyId = form.get('company_id') ?? 'MRN';

    switch (form.get('grant_type')) {
      case 'sso':
      case 'b2b': {
        const { customer, secret: kind } = signIn(world, form);
        const session = openSession(world, customer, form.get('grant_type') ?? '', deviceId);
        session.secret = kind;
        return c.json(grant(session, companyId));
      }
      case 'preauthorization_code': {
        // The delete both checks and spends the code, because it returns false for one that is not
        // there. A second request with the same code therefore gets invalid_code.
        if (!world.preauthorizations.delete(form.get('code') ?? '')) refuse(400, 'invalid_code');
        const customer = world.customers.find(({ login }) => login === automaticLogin);
        if (!customer) return refuse(403, 'access_denied');
        return c.json(grant(openSession(world, customer, 'automatic', deviceId), companyId));
      }
      case 'refresh_token': {
        // The refresh token counts only together with the device id its session was opened with; a
        // form without device_id is compared as an empty string. The company comes from the
        // customer here, not from the form.
        const session = world.sessions.find(
          (one) => one.refreshToken === form.get('refresh_token') && one.deviceId === deviceId,
        );
        return session ? c.json(grant(session, session.customer.company)) : refuse(400, 'invalid_grant');
      }
      default:
        return refuse(400, 'unsupported_grant_type');
    }
  });
