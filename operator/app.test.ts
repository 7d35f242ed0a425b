/*
 * Tests the whole operator by asking the app directly, without a server. The tests follow journeys
 * of a customer, such as paying, adding a number, trusting a device, ordering or sharing, and one
 * sends malformed input to the writing endpoints. Each test names its own world, whose state
 * starts apart from the others, so amounts and locks can be checked exactly.
 */
import { app } from './app';
import { clientOf, codeOf } from './test/client';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test('a payment made on its page pays the bills, tells the app, and stays in its own world', async () => {
  const [mine, other] = [clientOf('payer'), clientOf('neighbour')];
  await mine.ask('/operator/pace', { body: { pending: 0 } });
  const token = await mine.token('anna@example.com', 'haslo-anny');
  const balance = '/api/v1/account/billing-account/20001001/balance';
  // Read from the account instead of written down, so the test holds for whatever amount the data
  // has.
  const due = (await mine.ask(balance, { token })).body.balance.amount;
  // With nothing due, the balance of 0 after the payment would prove nothing.
  expect(due).toBeGreaterThan(0);

  const body = { operatorId: 'op-1', items: [{ billAccountCode: '20001001', amount: due }] };
  const { url, transactionId } = (await mine.ask('/api/v1/payment/transaction', { token, body })).body;
  // The payment page is asked without a token: its address alone has to lead to the transaction.
  expect((await mine.ask(url)).body).toContain('Zapłać');
  const paid = await mine.ask(url, { form: { result: 'success' } });
  expect(paid.headers.get('location')).toBe('/api/web/v1/payment/transaction');

  expect(
    (await mine.ask(`/api/v1/payment/transaction/status?id=${transactionId}`, { token })).body.status,
  ).toBe('success');
  expect((await mine.ask(balance, { token })).body.balance.amount).toBe(0);
  // The payment was made before this stream is opened, so its message must have been kept for a
  // late listener. The world is named by cookie, since this request does not go through the
  // client.
  const stream = (
    await app.request('/operator/push-stream', { headers: { cookie: 'world=payer' } })
  ).body!.getReader();
  // The first chunk is not the payment; its message comes in the second.
  await stream.read();
  const { value } = await stream.read();
  expect(new TextDecoder().decode(value)).toContain('"operation":"payment","status":"success"');
  // The reader would otherwise keep the stream open after the test.
  await stream.cancel();

  const otherToken = await other.token('anna@example.com', 'haslo-anny');
  // The same customer and account in the other world still owe the full amount.
  expect((await other.ask(balance, { token: otherToken })).body.balance.amount).toBe(due);
});

test('a number is added by its PESEL and a code, and four wrong codes lock it', async () => {
  const { ask, token, lastCode } = clientOf('numbers');
  const session = await token('bez-numeru@example.com', 'haslo-numer');
  const number = '/api/v2/sso/account/subscription/48600900101';
  const verify = (personalId: string) =>
    ask(`${number}/verification`, { token: session, body: { processType: 'verification', personalId } });
  // The empty fields show that the code alone finishes what the verification began.
  const confirm = (otp: string) =>
    ask(number, { method: 'PUT', token: session, body: { otp, personalId: '', password: '' } });

  expect(codeOf(await verify('11111111111'))).toBe('400 wrong_personal_id');
  expect((await verify('90010112349')).body).toEqual({ status: 'otp' });
  expect((await confirm(await lastCode())).status).toBe(204);
  // Adding one number brings in the billing account to which it belongs.
  expect((await ask('/api/v1/sso/authorized-accounts', { token: session })).body.accounts).toEqual([
    { billAccountCode: '20009001' },
  ]);

  // The number may be verified again although it is already added, because an account of the
  // customer's own can be found as well. This asks for a fresh code to be guessed at.
  await verify('90010112349');
  const answers = [];
  for (let i = 0; i < 4; i++) answers.push(codeOf(await confirm('no')));
  expect(answers).toEqual([...Array<string>(3).fill('400 otp_invalid'), '400 otp_blocked']);
  // Once locked, even the right code is refused.
  expect(codeOf(await confirm(await lastCode()))).toBe('400 otp_blocked');
});

test('an unknown device is trusted after a code to the contact on record', async () => {
  const { ask, token, lastCode } = clientOf('devices');
  const session = await token('nowe-urzadzenie@example.com', 'haslo-urzadzenie');
  const state = async () => (await ask('/api/v1/sso/trusted-device/device-1', { token: session })).body.state;

  // For this customer signing in is not enough to make a device trusted; the code has to be
  // confirmed first.
  expect(await state()).toBe('untrusted');
  await ask('/api/v1/sso/trusted-device/otp', { token: session, body: { deviceId: 'device-1' } });
  const body = { otp: await lastCode(), device: { id: 'device-1', type: 'Mobile', name: 'Nivo 5' } };
  expect((await ask('/api/v1/sso/trusted-device', { token: session, body })).status).toBe(204);
  expect(await state()).toBe('trusted');
});

test('a customer sees no account of others, and none that is still to be proven', async () => {
  const { ask, token } = clientOf('ownership');
  const session = await token('anna@example.com', 'haslo-anny');
  // The answer is 404 and not 403, so it does not reveal that these accounts exist.
  for (const code of ['20003001', '20001004'])
    expect((await ask(`/api/v1/sso/account/${code}`, { token: session })).status).toBe(404);
});

test('whatever comes in, the answer is an error body that the app can read', async () => {
  const { ask, token } = clientOf('odd');
  const session = await token('anna@example.com', 'haslo-anny');
  // Broken JSON, then valid JSON that is no object, then fields of the wrong type. A toString that
  // is a number makes any conversion to text throw.
  const odd = [
    '{',
    '[]',
    'null',
    '"text"',
    '{"email":{},"items":[null],"device":7,"password":[],"consentDecisions":[{"id":{}}]}',
    '{"amount":{"toString":1},"brand":{"toString":1},"msisdn":"","password":"x"}',
  ];
  // Taken from the app's own routes, so a new endpoint is tested without being listed here. The
  // letter P selects POST, PUT and PATCH. Hono lists a path once for each handler, and the set
  // removes the repeats. A :code becomes an account, and any other parameter, with its pattern, a
  // phone number.
  const endpoints = new Set(
    app.routes
      .filter(({ method, path }) => /^P/.test(method) && /^\/(api|oauth|operator\/answers)/.test(path))
      .map(
        ({ method, path }) =>
          `${method} ${path.replace(':code', '20001001').replace(/:\w+(\{[^}]*\})?/g, '48600100101')}`,
      ),
  );
  // If the filter matched nothing, the loops below would pass without a single request.
  expect(endpoints.size).toBeGreaterThan(40);
  const refused = new Set<string>();
  for (const endpoint of endpoints)
    for (const body of odd) {
      const [method, path = ''] = endpoint.split(' ');
      const answer = await ask(path, {
        method,
        token: path === '/oauth/v1/token' ? undefined : session,
        body,
      });
      // One refusal among the odd bodies is enough; an endpoint that takes them all shows up in
      // the check after the loops.
      if (answer.status >= 400) refused.add(endpoint);
      // Success is allowed, since some bodies may do no harm. An answer of 400 or more must repeat
      // its status in the body, and 500 or more fails in any case.
      if (answer.status >= 500 || (answer.status >= 400 && answer.body.status !== answer.status))
        throw new Error(`${endpoint} answers ${body} with ${answer.status} ${JSON.stringify(answer.body)}`);
    }
  // This one reads no body.
  expect([...endpoints].filter((endpoint) => !refused.has(endpoint))).toEqual([
    'POST /api/v1/sso/trusted-device/otp',
  ]);

  // Two million bytes are over the app's limit of 1024 * 1024, which is 1048576.
  expect((await ask('/api/v2/event', { token: session, body: 'x'.repeat(2_000_000) })).status).toBe(413);
  expect(codeOf(await ask('/api/v9/nothing'))).toBe('404 not_found');
  // Without a boundary in its type a multipart body cannot be parsed; that has to count as the
  // sender's error, not as a 500.
  const headers = { 'content-type': 'multipart/form-data', origin: 'http://localhost' };
  expect((await app.request('/top-up/doladowanie', { method: 'POST', headers, body: '--' })).status).toBe(
    400,
  );
});

test('a journey replaces answers, reads what was sent, and starts anew', async () => {
  const { ask, token } = clientOf('steering');
  const session = await token('anna@example.com', 'haslo-anny');
  const path = '/api/v1/subscription/*/packages/summary';
  // The star stands for the number, and the answer is good for one request only.
  await ask('/operator/answers', {
    body: { method: 'GET', path, status: 503, body: { status: 503 }, times: 1 },
  });

  const summary = () => ask('/api/v1/subscription/600100101/packages/summary', { token: session });
  // The elements are evaluated from left to right: the first request uses up the replacement, the
  // second reaches the real endpoint.
  expect([(await summary()).status, (await summary()).status]).toEqual([503, 200]);
  const { body: requests } = await ask('/operator/requests');
  expect(requests).toContainEqual(
    expect.objectContaining({
      method: 'GET',
      path: '/api/v1/subscription/600100101/packages/summary',
    }),
  );

  // The reset drops the sessions too, so the token from before it is unknown.
  await ask('/operator/reset', { method: 'POST' });
  expect((await summary()).status).toBe(401);
});

test('a product costs its first price once, and nothing when the balance is too low', async () => {
  const { ask, token } = clientOf('products');
  const session = await token('piotr@example.com', 'haslo-piotra');
  const number = '/api/v1/subscription/600200101';
  const order = (id: string) =>
    ask(`${number}/product/change`, {
      token: session,
      body: { id, operation: 'activate', consentDecisions: [{ id: 'terms', decision: 'Selected' }] },
    });

  // This refusal must neither charge nor activate anything, as the balance at the end confirms.
  expect(codeOf(await order('NET10'))).toBe('400 insufficient_funds');
  expect((await order('SERIES')).status).toBe(200);
  expect(codeOf(await order('SERIES'))).toBe('400 product_already_active');
  const { body } = await ask('/api/v1/sso/account/20002001', { token: session });
  // What is left after exactly one charge: neither of the two refused orders cost anything.
  expect(body.subscriptions[0].balance.amount).toBe(4.2);
});

test('the chart of a week has the last seven calendar days of the customer', async () => {
  const { ask, token } = clientOf('week');
  const session = await token('anna@example.com', 'haslo-anny');
  // Midnight, a week ago, as the app has it.
  const start = new Date(new Date().setUTCHours(0, 0, 0, 0) - 7 * 86_400_000);
  const range = `startDate=${start.toISOString()}&endDate=${new Date(Date.now() - 60_000).toISOString()}`;
  const path = `/api/v1/subscription/600100101/packages/data/usages?${range}&periods=7`;
  const usages = (await ask(path, { token: session })).body.usages as {
    startDate: string;
    endDate: string;
  }[];
  // With today the 10th, start is midnight of the 3rd and the expected days are the 4th to the
  // 10th, hence i + 1. The day of start itself is not shown.
  const days = Array.from({ length: 7 }, (_, i) =>
    new Date(start.getTime() + (i + 1) * 86_400_000).toISOString().slice(0, 10),
  );
  expect(usages.map(({ startDate }) => startDate.slice(0, 10))).toEqual(days);
  // Start and end share a date, so no bar of the chart reaches over midnight.
  expect(usages.map(({ endDate }) => endDate.slice(0, 10))).toEqual(days);
});

test('a shared number appears with whoever accepts it, and goes when it is taken back', async () => {
  const { ask, token } = clientOf('sharing');
  const [anna, ewa] = [
    await token('anna@example.com', 'haslo-anny'),
    await token('ewa@example.com', 'haslo-ewy'),
  ];
  // Compared as text, so the number is found wherever in the accounts it stands.
  const accounts = async () =>
    JSON.stringify((await ask('/api/v1/sso/client', { token: anna })).body.accounts);
  const answer = { msisdn: '48600300101', status: 'accepted' };
  const invitation = '/api/v1/sso/connected-subscriptions/invitation/status';

  expect((await ask(invitation, { method: 'PATCH', token: anna, body: answer })).status).toBe(204);
  expect(await accounts()).toContain('48600300101');
  const consents = '/api/v1/subscription/48600300101/consents';
  // Accepting a shared number lets Anna see it but not decide its consents.
  expect(codeOf(await ask(consents, { token: anna, body: { consentDecisions: [] } }))).toBe(
    '403 access_denied',
  );

  const status = '/api/v1/sso/connected-subscriptions/48600300101/status';
  await ask(status, { method: 'PATCH', token: ewa, body: { status: 'revoked' } });
  // Anna's token is still the same: taking the number back works without a new sign-in.
  expect(await accounts()).not.toContain('48600300101');
});
