/*
 * Pins the table that leads from a refused token request to the next step of the sign-in. Each row
 * gives the status, the error code, the kind of customer and the whole expected outcome, so a row
 * also fails when an alert, a message or kept credentials turn up that it does not list. Some
 * codes stand in both groups because their outcome depends on who signs in.
 */
import { readRefusal } from './readRefusal';

/**
 * Without a code, errors is undefined and the status alone decides: 403 then leads to other_error,
 * 500 to default_error.
 */
const refusal = (status: number, code?: string) => ({ status, errors: code ? [{ code }] : undefined });

test.each([
  // Private persons
  [
    401,
    'unauthorized',
    false,
    { event: 'credentials_incorrect', alert: 'credentials_incorrect', isWrongSecret: true },
  ],
  [400, 'invalid_code', false, { alert: 'invalid_code' }],
  [400, 'invalid_grant', false, { event: 'default_error', alert: 'default_error' }],
  [403, 'account_inactive', false, { event: 'account_inactive', keepsFor: 'ACTIVATION' }],
  [403, 'account_locked', false, { event: 'account_locked', alert: 'account_locked' }],
  [403, 'otp_expired', false, { message: 'SSOAlert:Alert.code_expired.Title' }],
  [403, 'otp_blocked', false, { message: 'Error.TooManyAttempts' }],
  [403, undefined, false, { event: 'other_error', alert: 'default_error' }],
  [500, undefined, false, { event: 'default_error', alert: 'default_error' }],
  // A private person has no customer code to renew: the form stays.
  [403, 'zk5_expired', false, { event: 'other_error', alert: 'zk5_expired' }],
  // Businesses
  [401, 'unauthorized', true, { event: 'invalid_client', alert: 'invalid_client', isWrongSecret: true }],
  [429, 'too_many_requests', true, { event: 'too_many_requests_login', alert: 'too_many_requests_login' }],
  [429, 'other', true, { event: 'default_error', alert: 'default_error' }],
  [403, 'zk5_expired', true, { event: 'zk5_expired', keepsFor: 'NEW_SECRET' }],
  [403, 'zk5_blocked', true, { event: 'zk5_blocked' }],
  [403, 'account_inactive', true, { event: 'access_denied', alert: 'access_denied' }],
  [403, 'access_denied', true, { event: 'access_denied', alert: 'access_denied' }],
])('%p %p (business: %p) leads to %p', (status, code, isBusiness, outcome) =>
  expect(readRefusal(refusal(status, code), isBusiness)).toEqual(outcome),
);

// Neither value matches a status that readRefusal treats specially, so both must reach its final
// return, for private persons and businesses alike.
test('an answer that is no refusal of the operator counts as a fault', () => {
  expect(readRefusal('<html>', false).event).toBe('default_error');
  expect(readRefusal(new Error('Unexpected token'), true).event).toBe('default_error');
});
