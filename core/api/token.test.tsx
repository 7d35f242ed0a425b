/*
 * Checks the exact form and headers of the token requests: signing in, refreshing and signing out.
 * The hooks run against the `operator` mock with fixed settings and a stored device id, so the
 * whole body can be compared as one text. That makes the order of the fields part of the check.
 */
import { act } from '@testing-library/react-native';

import { saveDeviceId, store } from '@/core/store';

import { settings } from '../settings';
import { lastRequest, operator, renderApiHook } from './testing/renderApiHook';
import { type AuthRequest, useAuthMutation, useLogoutMutation, useRefreshTokenMutation } from './token';

// Only these three settings are replaced; the others stay real. Jest lifts this call above the
// imports, so the hooks already see the fixed values.
jest.mock('../settings', () => ({
  settings: {
    ...jest.requireActual('../settings').settings,
    ...{ apiUrl: 'https://api.zorvo.example', clientId: 'id', clientSecret: 'secret' },
  },
}));

// The hooks read the device id from the store when they render, so it has to be there first.
beforeEach(() => void store.dispatch(saveDeviceId('device')));

/**
 * The spaces around the name are there to be trimmed: `user` below has none.
 */
const password: AuthRequest = {
  type: 'password',
  username: ' jan@zorvo.example ',
  password: 'a+b=',
  loginDatetime: '2024-03-05T14:07:09-0000',
  companyContext: 'SV',
};
/**
 * A form writes a space as `+` and a colon as `%3A`. `login_type` is `password` even for the
 * mobile network; the kind of login shows in the `x-login-type` header. The audience is the API
 * address without its scheme.
 */
const rest = (company: string) =>
  'scope=offline+tarvik&login_type=password&login_datetime=2024-03-05T14%3A07%3A09-0000' +
  `&device_id=device&company_id=${company}&audience=api.zorvo.example`;
const user = 'username=jan%40zorvo.example&password=a%2Bb%3D';

// The third column is the expected `x-login-type`: the `mode` when the request has one, otherwise
// its `type`. An empty `grantType` falls back to `sso`, and an empty `otp_code` is left out.
test.each<[string, AuthRequest, string, string]>([
  ['a typed password', password, 'password', `${user}&grant_type=sso&${rest('SV')}`],
  [
    'a PIN of a business customer',
    { ...password, grantType: 'b2b', mode: 'PIN_CODE', otp_code: '' },
    'PIN_CODE',
    `${user}&grant_type=b2b&${rest('SV')}`,
  ],
  [
    'an activation code',
    { ...password, grantType: '', otp_code: '1234' },
    'password',
    `${user}&grant_type=sso&${rest('SV')}&otp_code=1234`,
  ],
  [
    'the mobile network',
    { type: 'automatic', code: 'c', companyContext: 'MRN', loginDatetime: password.loginDatetime },
    'automatic',
    `code=c&grant_type=preauthorization_code&${rest('MRN')}`,
  ],
])('signs in with %s', async (_name, request, loginType, form) => {
  const { result } = renderApiHook(() => useAuthMutation());
  await act(() => result.current.run(request));

  const { url, method, headers, body } = lastRequest();
  expect([method, url, body]).toEqual(['POST', `${settings.apiUrl}/oauth/v1/token`, form]);
  expect(headers).toMatchObject({
    Authorization: `Basic ${btoa('id:secret')}`,
    'Content-Type': 'application/x-www-form-urlencoded',
    'x-login-type': loginType,
  });
});

test('refreshes a token', async () => {
  const { result } = renderApiHook(() => useRefreshTokenMutation());
  await act(() => result.current.run({ refresh_token: 'r' }));
  expect(lastRequest().body).toBe(
    'grant_type=refresh_token&refresh_token=r&device_id=device&audience=api.zorvo.example',
  );
  expect(lastRequest().headers).not.toHaveProperty('x-login-type');
});

test('signs out with the token', async () => {
  // A 204 response may not have a body, so it is built with null.
  operator.mockResolvedValue(new Response(null, { status: 204 }));
  const { result } = renderApiHook(() => useLogoutMutation());
  // Differs from the token that `renderApiHook` stores, which proves that the header carries the
  // token handed to `run`.
  await act(() => result.current.run({ access_token: 'ENDED' }));
  expect(lastRequest()).toMatchObject({ method: 'DELETE', headers: { Authorization: 'Bearer ENDED' } });
});
