/*
 * Tests signing in through the HTTP endpoints, from plain passwords and lockouts to refreshed
 * tokens, one-time codes and registration. Each test takes a client under a name of its own, so
 * that wrong tries and used codes of one do not reach another. Within a test the requests build on
 * each other and must keep their order.
 */
import { clientOf, codeOf, now } from '../test/client';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
// Runs after a failed test too, so a clock moved by the lock test does not stay moved for the
// others.
afterEach(() => jest.useRealTimers());

test('the right password opens the session of its customer, a wrong one none', async () => {
  const { ask, signIn, token } = clientOf('login');

  expect(codeOf(await signIn('anna@example.com', 'haslo-ewy'))).toBe('401 unauthorized');
  expect(codeOf(await ask('/api/v1/sso/client', { token: 'made-up' }))).toBe('401 unauthorized');

  const { body } = await ask('/api/v1/sso/client', { token: await token('anna@example.com', 'haslo-anny') });
  // The name shows that the token leads to Anna's own record, not merely to some session.
  expect(body.firstname.vocative).toBe('Anno');
});

test('four wrong passwords lock the account for 15 minutes, even for the right one', async () => {
  const { signIn } = clientOf('lock');
  const answers = [];
  // One request after the other, so that the count rises in a known order. The fourth wrong try is
  // counted and already answers with the lock.
  for (let i = 0; i < 4; i++) answers.push(codeOf(await signIn('ewa@example.com', 'zle-haslo')));
  expect(answers).toEqual([...Array<string>(3).fill('401 unauthorized'), '403 account_locked']);
  expect(codeOf(await signIn('ewa@example.com', 'haslo-ewy'))).toBe('403 account_locked');

  // One millisecond past the fifteen minutes. The listed timers stay real, because faked ones do
  // not run by themselves and a request waiting on them would hang.
  jest.useFakeTimers({
    doNotFake: ['setTimeout', 'nextTick', 'setImmediate'],
    now: Date.now() + 15 * 60_000 + 1,
  });
  expect((await signIn('ewa@example.com', 'haslo-ewy')).status).toBe(200);
});

test('an encrypted password works only with the time that it was encrypted for, and not for long', async () => {
  const { encrypt, signIn } = clientOf('replay');
  // The first 19 characters drop the milliseconds and the Z: 2026-01-05T09:00:00.000Z becomes
  // 2026-01-05T09:00:00-0000, the form that decrypt looks for.
  const hourAgo = `${new Date(Date.now() - 3_600_000).toISOString().slice(0, 19)}-0000`;
  const old = await encrypt('haslo-anny', hourAgo);

  // The first names the present time, which differs from the sealed one. The second names the
  // sealed time rightly, but its 60 minutes are over the limit of 15. Both end in the same
  // refusal.
  const sent = { foreign: { login_datetime: now() }, stale: { login_datetime: hourAgo } };
  for (const more of Object.values(sent))
    expect(codeOf(await signIn('anna@example.com', '', { password: old, ...more }))).toBe(
      '400 invalid_timestamp',
    );
});

test('logging out and refreshing end the old token', async () => {
  const { ask, signIn } = clientOf('tokens');
  const first = (await signIn('anna@example.com', 'haslo-anny')).body;
  const refresh = { grant_type: 'refresh_token', refresh_token: first.refresh_token, device_id: 'device-1' };

  const second = (await ask('/oauth/v1/token', { form: refresh })).body;
  // The first token is refused although its lifetime has not run out, because refreshing put
  // another in its place.
  expect((await ask('/api/v1/sso/client', { token: first.access_token })).status).toBe(401);
  expect((await ask('/oauth/v1/logout', { method: 'DELETE', token: second.access_token })).status).toBe(204);
  expect((await ask('/api/v1/sso/client', { token: second.access_token })).status).toBe(401);
});

test('a code of the mobile network signs in once', async () => {
  const { ask } = clientOf('automatic');
  const { code } = (await ask('/oauth/v1/preautorization-code')).body;
  const form = { grant_type: 'preauthorization_code', code, device_id: 'device-1', company_id: 'MRN' };

  expect((await ask('/oauth/v1/token', { form })).body.login_type).toBe('automatic');
  // The same form a second time: the first use has consumed the code.
  expect(codeOf(await ask('/oauth/v1/token', { form }))).toBe('400 invalid_code');
});

test('a business with a text-message code, and one that has to change its customer code first', async () => {
  const { ask, encrypt, signIn, lastCode } = clientOf('business');
  const business = { grant_type: 'b2b' };

  // The secret is right, so this is 403 and not 401: what a secret demands is looked at only after
  // it has matched.
  expect(codeOf(await signIn('48600800101', '4321', business))).toBe('403 otp_verification_needed');
  expect(codeOf(await signIn('48600800101', '4321', { ...business, otp_code: 'wrong' }))).toBe(
    '403 otp_invalid',
  );
  expect((await signIn('48600800101', '4321', { ...business, otp_code: await lastCode() })).status).toBe(200);

  expect(codeOf(await signIn('48600800201', '12345', business))).toBe('403 zk5_expired');
  // Sent without a token, since the expired code opens no session; the old code in the body is the
  // proof instead.
  const body = { old: await encrypt('12345'), new: await encrypt('54321') };
  expect((await ask('/api/v1/subscription/48600800201/zorvokod', { method: 'PATCH', body })).status).toBe(
    204,
  );
  expect((await signIn('48600800201', '54321', business)).status).toBe(200);
});

test('a customer code and the mobile network open less than a password', async () => {
  const { ask, signIn } = clientOf('levels');
  // Gives the access level and the outcome of one guarded endpoint. A success has no error code,
  // which is why '200 ' ends in a space.
  const look = async (token: string) => [
    (await ask('/api/v1/sso/client', { token })).body.accessLevel,
    codeOf(await ask('/api/v1/e-sim/eligibility', { token })),
  ];
  const business = async (secret: string) =>
    look((await signIn('48600800101', secret, { grant_type: 'b2b' })).body.access_token);
  // One login with two secrets: the level depends on the secret that was used, not on the
  // customer.
  expect(await business('12345')).toEqual(['basic', '403 invalid_business_client_password_type']);
  expect(await business('Firma2026')).toEqual(['full', '200 ']);

  const { code } = (await ask('/oauth/v1/preautorization-code')).body;
  const form = { grant_type: 'preauthorization_code', code, device_id: 'device-1', company_id: 'MRN' };
  const { access_token } = (await ask('/oauth/v1/token', { form })).body;
  // No secret was typed here, so the level is null, and the refusal is the one for personal
  // clients.
  expect(await look(access_token)).toEqual([null, '403 invalid_personal_client_password_type']);
});

test('whoever registers can sign in once the code of the mail has come back, and later with a new password', async () => {
  const { ask, encrypt, signIn, lastCode } = clientOf('registration');
  const email = 'nowa@example.com';
  const required = [{ id: 'data_processing', decision: 'selected' }];
  const register = async (consentDecisions: object[]) =>
    ask('/api/v1/sso/registration', {
      body: { email, password: await encrypt('Zielony7Kot'), consentDecisions },
    });

  // A refused registration must leave nothing behind, or the same address could not register on
  // the next line.
  expect(codeOf(await register([]))).toBe('400 missing_required_consent');
  expect((await register(required)).status).toBe(204);
  // The password is right but the address is unproven. Repeating the login with the mailed code
  // activates the customer and signs in at once.
  expect(codeOf(await signIn(email, 'Zielony7Kot'))).toBe('403 account_inactive');
  expect((await signIn(email, 'Zielony7Kot', { otp_code: await lastCode() })).status).toBe(200);

  const reset = { context: 'MRN', email };
  await ask('/api/v1/sso/password/reset', { body: reset });
  const otp = await lastCode();
  // Verifying does not use up the code: the same one goes along with the new password below.
  expect((await ask('/api/v1/sso/password/reset/verification', { body: { ...reset, otp } })).status).toBe(
    204,
  );
  const body = { ...reset, otp, password: await encrypt('Czarny8Pies') };
  expect((await ask('/api/v1/sso/password/reset', { method: 'PATCH', body })).status).toBe(204);
  // The new password replaces the old one; it does not become a second secret beside it.
  expect((await signIn(email, 'Zielony7Kot')).status).toBe(401);
  expect((await signIn(email, 'Czarny8Pies')).status).toBe(200);
});
