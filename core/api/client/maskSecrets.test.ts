/*
 * Checks what the log shows of requests, addresses and answers: values under secret names turn
 * into ***, while the rest stays legible. The name code is treated differently in requests and in
 * answers.
 */
import { maskAddress, maskAnswer, maskRequest } from './maskSecrets';

const maskBody = (body: string) => maskRequest({ body }).body;

test('requests are logged without secrets, at any depth and in both notations', () => {
  expect(maskRequest({ method: 'POST', headers: { Authorization: 'Basic abc', a: 'b' } })).toEqual({
    method: 'POST',
    headers: { Authorization: '***', a: 'b' },
  });
  // In a request, code is secret at any depth; email is not among the secret names and stays.
  expect(maskBody('{"email":"a@b","list":[{"code":"1","x":{"personalId":"2"}}]}')).toBe(
    '{"email":"a@b","list":[{"code":"***","x":{"personalId":"***"}}]}',
  );
  // This is not JSON, so parsing throws and the body is masked as name=value pairs instead.
  expect(maskBody('username=a%40b&password=x%3D&grant_type=sso&otp_code=1')).toBe(
    'username=***&password=***&grant_type=sso&otp_code=***',
  );
});

test('an address is logged without the secrets in its query', () => {
  expect(maskAddress('/api/v1/payment/reference?operatorId=1&paymentHash=abc%2F&subscription=48600')).toBe(
    '/api/v1/payment/reference?operatorId=1&paymentHash=***&subscription=48600',
  );
});

test('answers keep the codes of errors, but no secret', () => {
  // The outer code is at depth 0 and masked; the one in errors is at depth 2 and kept. The url
  // loses all that follows its question mark, the fragment included.
  expect(
    maskAnswer({
      code: 'preauthorised',
      access_token: 'a',
      login: 'anna@example.com',
      paymentReference: { cardNumberMask: '**** 1', paymentHash: 'b' },
      errors: [{ code: 'otp_invalid', details: { puk: '1' } }],
      url: 'https://contact.example/chat?token=1#x',
    }),
  ).toEqual({
    code: '***',
    access_token: '***',
    login: '***',
    paymentReference: { cardNumberMask: '**** 1', paymentHash: '***' },
    errors: [{ code: 'otp_invalid', details: { puk: '***' } }],
    url: 'https://contact.example/chat?***',
  });
});

test('of a large answer the log takes only the beginning', () => {
  const accounts = Array.from({ length: 100_000 }, (_, id) => ({ id }));
  const logged = maskAnswer({ accounts, later: 1 }) as { accounts: unknown[] };
  // Of the 500 values, accounts takes one, then each item and its id take one each. That leaves
  // room for 250 items, and a last entry that tells of 99750 more.
  expect(logged.accounts.length).toBeLessThan(1000);
  expect(logged.accounts.at(-1)).toMatch(/^… \d+ more$/);
});
