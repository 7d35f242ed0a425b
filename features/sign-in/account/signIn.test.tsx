/*
 * Drives the sign-in by pressing buttons on rendered screens, then reads the requests made and the
 * state of the login machine. The first test holds back the encryption key to stop an attempt
 * halfway. The other two start on the code screen through openCodeScreen and check where a lost
 * connection or a further demand leads. The simulated device outlives a single test, so its
 * connection is restored after each one.
 */
import { generateKeyPairSync } from 'node:crypto';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout, setTempCredentials, SSOLoginSubtype, switchSsoLoginSubtype } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { ZK4OtpVerificationView } from '../business/ZK4OtpVerificationView';
import { SSOLoginView } from './SSOLoginView';

/**
 * One key serves the whole file, as requestToken cannot get as far as the token request without
 * one.
 */
const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const key = publicKey.export({ type: 'spki', format: 'pem' });
const keyAddress = 'GET /oauth/v1/login/key';

afterEach(() => {
  device.connection = 'wifi';
});

test('whoever turns away before the password is sent is not signed in', async () => {
  const { services, request, cache } = renderScreen(<SSOLoginView />, { actions: [logout()] });
  await waitFor(() => expect(cache.isFetching()).toBe(0));
  // The mock assigns this when a key is requested, so the test decides when the key arrives.
  let release!: (answer: Response) => void;
  request.mockImplementation((url: string) =>
    url.includes('key')
      ? new Promise((resolve) => (release = resolve))
      : Promise.resolve(Response.json({ access_token: 'TOKEN' })),
  );
  act(() => services.loginService.send('LoginViaSSO'));
  fireEvent.changeText(screen.getByLabelText(/^Adres e-mail/), 'ewa@example.com');
  fireEvent.changeText(screen.getByLabelText(/^Hasło/), 'a-password');
  fireEvent.press(screen.getByText('Zaloguj się'));
  // Calls from before the mock was set count as well. Once the second is out, its answer is held
  // back and the attempt waits between key and token.
  await waitFor(() => expect(request.mock.calls.filter(([url]) => url.includes('key'))).toHaveLength(2));

  fireEvent.press(screen.getByText('Nie pamiętam hasła'));
  release(Response.json({ key }));
  // A token request would follow the key only after further awaits, so its absence means something
  // only after a pause.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(request.mock.calls.filter(([url]) => url.includes('token'))).toEqual([]);
  expect(services.loginService.getState().matches('ForgotPasswordNavigator')).toBe(true);
  expect(screen.getByText('Zaloguj się')).toBeVisible();
});

const openCodeScreen = (answers = {}) => {
  const business = { username: '600800101', password: '4321' };
  const view = renderScreen(
    <>
      <ZK4OtpVerificationView />
      <SystemAlertHost />
    </>,
    {
      actions: [logout(), switchSsoLoginSubtype(SSOLoginSubtype.BUSINESS), setTempCredentials(business)],
      answers: { [keyAddress]: { key }, ...answers },
    },
  );
  // Walks the machine to the code screen without a real refusal: the three events are sent in
  // order, and the last is the one that a business customer's refusal raises.
  act(() => view.services.loginService.send(['LoginViaSSO', 'TryLogin', 'otp_verification_needed']));
  return view;
};

test('a code that cannot be sent for want of a connection is told, and the screen stays', async () => {
  const { services } = openCodeScreen();
  device.connection = 'none';
  fireEvent.press(screen.getByText('Wyślij ponownie'));
  fireEvent.press(await screen.findByText('Rozumiem'));
  expect(services.loginService.getState().matches('ZK4OtpVerificationView')).toBe(true);
  expect(await screen.findByText('Wyślij ponownie')).toBeVisible();
});

// For a business, readRefusal gives this code an event but no alert. useRefusal sends it directly
// if the machine accepts it, and otherwise may go by way of the login form; the test fixes only
// where that ends.
test('what the operator demands after the code has its screen, too', async () => {
  const refusal = { status: 403, errors: [{ code: 'password_change_required' }] };
  const { services } = openCodeScreen({
    'POST /oauth/v1/token': Response.json(refusal, { status: 403 }),
  });
  fireEvent.press(screen.getByText('Wyślij ponownie'));
  await waitFor(() => expect(services.loginService.getState().matches('EPasswordSetupView')).toBe(true));
});
