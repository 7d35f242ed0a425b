import { app } from './app';
import { clientOf, codeOf } from './test/client';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test.each([
  ['another web site', 'http://localhost/operator/codes', 'https://evil.example'],
  ['a name that leads here', 'http://evil.example/operator/codes', undefined],
  ['another machine', 'http://192.168.1.7:8080/operator/requests', undefined],
])('nobody but this machine steers the operator: %s', async (_who, url, origin) => {
  const answer = await app.request(url, { headers: origin ? { origin } : {} });
  expect(answer.status).toBe(403);
});

test('the password alone opens the way in, and no bill', async () => {
  const { ask, token } = clientOf('untrusted');
  const session = await token('nowe-urzadzenie@example.com', 'haslo-urzadzenie');
  const status = async (path: string) => (await ask(path, { token: session })).status;
  for (const path of ['client', 'authorized-accounts', 'statues', 'trusted-device/device-1'])
    expect(await status(`/api/v1/sso/${path}`)).toBe(200);
  const closed = [
    '/api/v1/payment/financial-documents',
    '/api/v1/client/balance',
    '/api/v1/subscription/600500101/packages/summary',
    '/api/v1/subscription/600500101/products',
    '/api/v1/subscription/600500101/tariff',
  ];
  for (const path of closed)
    expect(codeOf(await ask(path, { token: session }))).toBe('403 device_not_trusted');
});

test('a device that is removed is signed out', async () => {
  const { ask, token } = clientOf('removed');
  const session = await token('anna@example.com', 'haslo-anny');
  const path = '/api/v1/sso/trusted-device/device-1';
  expect((await ask(path, { method: 'DELETE', token: session })).status).toBe(204);
  expect((await ask('/api/v1/sso/client', { token: session })).status).toBe(401);
});

test('a chat belongs to one visitor, and a customer’s page to one number and session', async () => {
  const { ask, token } = clientOf('chats');
  const chat = '/widget/webview/ssotarvik/';
  const open = async () => chat + (await ask(chat)).headers.get('location');
  const [mine, others] = [await open(), await open()];
  await ask(mine, { form: { text: 'Mój numer to 600 100 101' } });
  expect((await ask(mine)).body).toContain('Mój numer');
  expect((await ask(others)).body).not.toContain('Mój numer');

  const session = await token('anna@example.com', 'haslo-anny');
  const authorize = async (msisdn: string): Promise<string> =>
    (await ask('/api/v1/contact/authorization', { token: session, body: { msisdn, channel: 'chat' } })).body
      .url;
  const [first, second] = [await authorize('48600100101'), await authorize('48600100102')];
  await ask(first, { form: { text: 'Pytanie' } });
  expect((await ask(second)).body).not.toContain('Pytanie');
  await ask('/oauth/v1/logout', { method: 'DELETE', token: session });
  expect((await ask(first)).status).toBe(403);
});
