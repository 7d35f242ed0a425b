/*
 * Registers a customer in two stages: the account is stored as inactive and a code is sent, then
 * the activation route checks that code and makes the account active. Until then the login is not
 * reserved, because isTaken looks only at active customers. Emails pass through loginOf
 * everywhere, so logins are compared in lower case. Sending and checking must use the same key,
 * which activationOf gives to both. The password reset borrows codeLink for its own mail.
 */
import { Hono, type Context } from 'hono';

import { checkCode, sendCode } from '../access/codes';
import { decrypt } from '../access/loginKey';
import { strengthOf } from '../access/passwords';
import { activate, activationOf } from '../access/signIn';
import { empty, filled, readJson, records, type Env } from '../context';
import { person } from '../data/builders';
import { consents } from '../data/documents';
import type { World } from '../records/world';
import { refuse } from '../refuse';
import { statuteLinks } from './regulations';

const loginOf = (email: unknown) => filled(email).toLowerCase();

const isTaken = ({ customers }: World, login: string) =>
  customers.some((one) => one.login === login && one.isActive);

/** A link of a mail, which opens the app where the code is typed. */
export const codeLink = (c: Context, path: string, parameters: Record<string, string>) => {
  // The expiry is a timestamp in milliseconds, 15 * 60000 = 900000 after now. Being spread first,
  // the parameters cannot override it.
  const query = new URLSearchParams({ ...parameters, expiredDate: String(Date.now() + 15 * 60_000) });
  // The path starts with a slash, so it replaces the path and query of the request's address, and
  // the link keeps only the origin.
  return new URL(`/tarvik/${path}/confirmation-code?${query.toString()}`, c.req.url).href;
};

/**
 * Shared by a new registration and a repeated mail, so both store the code under the key that the
 * activation route checks.
 */
function sendActivation(c: Context<Env>, login: string) {
  const link = codeLink(c, 'register', { email: login });
  sendCode(c.var.world, activationOf(login), { to: login, link }, 'otp_blocked');
}

export const registration = new Hono<Env>()
  .get('/v1/sso/registration/statues', (c) => c.json({ documents: statuteLinks(c) }))
  .get('/v1/sso/registration/consents', (c) => c.json({ consents: consents.registration }))
  .post('/v1/sso/registration/email/availability', async (c) => {
    const { email } = await readJson(c);
    return c.json({ available: !isTaken(c.var.world, loginOf(email)) });
  })
  .post('/v1/sso/registration/password/strength', async (c) => {
    const { password } = await readJson(c);
    return c.json({ strength: strengthOf(decrypt(filled(password))) });
  })
  .post('/v1/sso/registration', async (c) => {
    const { world } = c.var;
    const { email, password, consentDecisions } = await readJson(c);
    const login = loginOf(email);
    const chosen = decrypt(filled(password));
    const selected = records(consentDecisions).map(({ id }) => id);
    // The login needs text, an @ and a dot with text after it, so a@b fails. This and the two
    // checks below come before the customer list is touched: a refused attempt leaves an earlier
    // inactive account in place.
    if (!/^\S+@\S+\.\S+$/.test(login) || isTaken(world, login)) refuse(400, 'email_not_available');
    if (strengthOf(chosen) !== 'strong') refuse(400, 'password_too_weak');
    if (consents.registration.some(({ id, required }) => required && !selected.includes(id)))
      refuse(400, 'missing_required_consent');

    // Whoever never activated the account may start again.
    world.customers = world.customers.filter((one) => one.login !== login);
    // The new entry is the only one with this login, as isTaken has ruled out an active one and
    // the filter has just removed the inactive ones. It starts with isActive false and waits for
    // the code.
    world.customers.push(person(login, chosen, '', [], { isActive: false, deviceContact: undefined }));
    sendActivation(c, login);
    return empty(c);
  })
  .post('/v1/sso/registration/activation-email', async (c) => {
    const login = loginOf((await readJson(c))['email']);
    // A mail goes out only for an account that still waits for activation; the answer is the same
    // in every case.
    if (c.var.world.customers.some((one) => one.login === login && !one.isActive)) sendActivation(c, login);
    return empty(c);
  })
  .post('/v1/sso/account/activation', async (c) => {
    const { email, activationCode } = await readJson(c);
    const login = loginOf(email);
    checkCode(c.var.world, activationOf(login), activationCode);
    // Runs only after the code has been checked, and activates every entry with this login, not
    // just the first.
    for (const customer of c.var.world.customers)
      if (customer.login === login) activate(c.var.world, customer);
    return empty(c);
  });
