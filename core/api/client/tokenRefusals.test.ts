/*
 * Pins down which refusals count against the held token, by handing `tellRefusal` an error with
 * the variables that were sent and counting the calls of a listener.
 */
import { onTokenRefused, tellRefusal } from './tokenRefusals';

const refusal = (code?: string, message?: string) => ({
  status: 401,
  errors: code ? [{ code, message }] : [],
});

test.each([
  ['a bare refusal', refusal(), undefined, true],
  ['a refused order', refusal('unauthorized'), { amount: 20 }, true],
  ['a wrong code', refusal('otp_invalid'), { amount: 20, otp: '123456' }, false],
  ['a wrong PUK', refusal('unauthorized'), { password: 'ENCRYPTED' }, false],
  ['a code sent in a session that is over', refusal('unauthorized', 'JWT is invalid'), { otp: '1' }, true],
  ['the wish for the e-password', refusal('invalid_password_type'), null, false],
])('whether %s is about the token', (_name, error, variables, isRefused) => {
  const listener = jest.fn();
  const stop = onTokenRefused(listener);
  tellRefusal(error, variables);
  // Taken off in every case, as the listeners live in the module and would pile up from one case
  // to the next.
  stop();
  expect(listener).toHaveBeenCalledTimes(isRefused ? 1 : 0);
});
