/*
 * Checks the operator from outside, through requests like those of the app. A table covers single
 * requests that must be refused with an exact status and code, and two longer tests follow a
 * forgotten customer code and a repeated eSIM exchange to their end. Each test makes its own
 * client under its own name and signs in before it asks for anything.
 */
import { clientOf, codeOf } from './test/client';

// Keeps whatever the operator logs out of the test output.
beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const [ewa, piotr] = ['/api/v1/subscription/48600300101', '/api/v1/subscription/48600200101'];
const shares = '/api/v1/sso/connected-subscriptions';
/**
 * Well formed apart from its payment reference, which belongs to no card of this number, so the
 * refusal can be pinned on the card.
 */
const strangersCard = {
  id: 'SERIES',
  operation: 'activate',
  consentDecisions: [{ id: 'terms' }],
  parameters: { payment_reference: 'of somebody else' },
};

// Each row gives the name of the case, the expected status with its error code, the method and
// path in one string, and the body.
test.each<[refused: string, code: string, request: string, body: object]>([
  [
    'a share with another network',
    '400 account_not_supported',
    `PUT ${shares}/48600300101`,
    { recipient: '48500100100' },
  ],
  [
    'a second share of a number',
    '400 too_many_connected_numbers',
    `PUT ${shares}/48600300101`,
    { recipient: '48600200101' },
  ],
  [
    'an unknown answer to an invitation',
    '400 invalid_status',
    `PATCH ${shares}/invitation/status`,
    { msisdn: '48600300101', status: 'maybe' },
  ],
  [
    'the card of another number',
    '400 payment_reference_not_found',
    `POST ${ewa}/product/change`,
    strangersCard,
  ],
  ['an eSIM without terms and proofs', '403 forbidden', `PATCH ${ewa}/e-sim`, {}],
  ['another plan for a contract', '400 tariff_change_not_allowed', `PATCH ${ewa}/tariff`, { id: 'L' }],
  ['a plan that costs more than is there', '400 insufficient_funds', `PATCH ${piotr}/tariff`, { id: 'L' }],
])('the operator refuses %s', async (refused, code, request, body) => {
  const { ask, token } = clientOf(refused);
  // "PATCH /api/v1/…/tariff" splits at its space into method and path; the default only satisfies
  // the type.
  const [method, path = ''] = request.split(' ');
  // Paths under Piotr's number are asked with his session and the rest with Ewa's, so a new row
  // for a third customer needs another branch here.
  const session = path.startsWith(piotr)
    ? await token('piotr@example.com', 'haslo-piotra')
    : await token('ewa@example.com', 'haslo-ewy');
  expect(codeOf(await ask(path, { method, token: session, body }))).toBe(code);
});

test('a forgotten customer code brings the number only together with a new one', async () => {
  const { ask, token, lastCode, encrypt } = clientOf('new code');
  const session = await token('bez-numeru@example.com', 'haslo-numer');
  const number = '/api/v2/sso/account/subscription/48600900101';
  const numbers = async () =>
    (await ask('/api/v1/sso/authorized-accounts', { token: session })).body.accounts.length as number;

  const body = { processType: 'restore_password', personalId: '90010112349' };
  await ask(`${number}/verification`, { token: session, body });
  const confirmed = await ask(number, { method: 'PUT', token: session, body: { otp: await lastCode() } });
  // The right one-time code is accepted with 204, and yet the count stays 0: proof alone does not
  // add the number.
  expect([confirmed.status, await numbers()]).toEqual([204, 0]);

  // Setting the new customer code is the step that completes the authorisation, so the count goes
  // from 0 to 1.
  const password = await encrypt('54321');
  await ask('/api/v1/sso/account/password', { token: session, body: { msisdn: '48600900101', password } });
  expect(await numbers()).toBe(1);
});

test('each exchange of a card makes another eSIM', async () => {
  const { ask, token, lastCode } = clientOf('exchanges');
  // Set before the exchanges, because they read the profile straight after asking for it, without
  // waiting.
  await ask('/operator/pace', { body: { pending: 0 } });
  const session = await token('ewa@example.com', 'haslo-ewy');
  // Called without `otp`, the field is undefined and so drops out of the JSON body.
  const check = (processType: string, otp?: string) =>
    ask(`${ewa}/e-sim/availability`, { token: session, body: { processType, otp } });
  // Goes through the whole exchange in order: the first check asks for a code, the second hands it
  // back, then come the other verification and the terms. The 204 on the PATCH shows that all
  // demands were met.
  const exchange = async () => {
    await check('customer_authorization');
    await check('customer_authorization', await lastCode());
    await check('external_verification');
    await ask('/api/v1/e-sim/terms', { token: session, body: { msisdn: '48600300101', email: 'a@b.pl' } });
    expect((await ask(`${ewa}/e-sim`, { method: 'PATCH', token: session })).status).toBe(204);
    return (await ask(`${ewa}/e-sim/profile`, { token: session })).body;
  };
  // The awaits run one after the other, so the second exchange starts when the first is complete
  // and `lastCode` cannot pick up a code of the other run.
  const [first, second] = [await exchange(), await exchange()];
  expect(second.simCardNumber).not.toBe(first.simCardNumber);
  expect(second.qrCodeLink).not.toBe(first.qrCodeLink);
});
