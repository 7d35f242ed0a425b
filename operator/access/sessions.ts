/*
 * Keeps a world's sessions: one is opened with empty tokens, given a pair by a separate grant, and
 * removed by customer or by device. Opening comes before granting, and a second grant overwrites
 * the tokens in the same session object.
 */
import { randomBytes } from 'node:crypto';

import type { Customer } from '../records/customer';
import type { Session, World } from '../records/world';

/**
 * In seconds, as expires_in tells it; the session's own expiry is in milliseconds, hence the
 * factor of 1000.
 */
const lifetime = 3600;
export const token = () => randomBytes(32).toString('base64url');

/** The record that the app keeps; each call makes new tokens. */
export function grant(session: Session, companyId: string) {
  session.accessToken = token();
  session.refreshToken = token();
  session.expires = Date.now() + lifetime * 1000;
  return {
    access_token: session.accessToken,
    refresh_token: session.refreshToken,
    token_type: 'Bearer',
    expires_in: lifetime,
    login: session.customer.login,
    login_type: session.loginType,
    company_id: companyId,
  };
}

/**
 * A known device only has its date renewed. An unknown one is left out, without any error, if its
 * id is empty or the customer does not trust new devices.
 */
function greetDevice({ trustsNewDevices, devices }: Customer, id: string) {
  const now = new Date().toISOString();
  const known = devices.find((device) => device.id === id);
  if (known) known.lastLoginDate = now;
  else if (trustsNewDevices && id !== '')
    devices.push({
      id,
      name: 'Telefon',
      browserName: '',
      type: 'Mobile',
      osName: 'android',
      createDate: now,
      lastLoginDate: now,
    });
}

export function openSession(world: World, customer: Customer, loginType: string, deviceId: string) {
  const session: Session = { customer, loginType, deviceId, accessToken: '', refreshToken: '', expires: 0 };
  world.sessions.push(session);
  greetDevice(customer, deviceId);
  // A proof that counts for one session lapses here, so such an account has to be proven again
  // after every sign-in.
  for (const account of customer.accounts) if (account.authorizedOnce) account.isAuthorized = false;
  return session;
}

/** Whoever signed in on a device that is no longer trusted is out. */
export const endSessionsOn = (world: World, customer: Customer, deviceId: string) =>
  void (world.sessions = world.sessions.filter(
    (session) => session.customer !== customer || session.deviceId !== deviceId,
  ));

export const endSessions = (world: World, customer: Customer) =>
  void (world.sessions = world.sessions.filter((session) => session.customer !== customer));
