/*
 * Runs the screens of the reset against the login machine, with canned answers in place of the
 * server. The tests cover which address and company a reset is about, what a failed check of the
 * code does to the flow, and whose account the screens name.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { saveContext, saveEmail } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { ForgotPasswordOtpCodeView } from './ForgotPasswordOtpCodeView';
import { ForgotPasswordView } from './ForgotPasswordView';
import { LinkExpiredView } from './LinkExpiredView';
import { NewPasswordSuccessView } from './NewPasswordSuccessView';
import { NewPasswordView } from './NewPasswordView';

test('an address that was corrected stays so when the customer comes back', async () => {
  const { services } = renderScreen(<ForgotPasswordView />, {
    actions: [saveEmail({ email: 'anna@example.com' })],
  });
  const { send } = services.loginService;
  // RemindPassword brings the login form's older spelling. After BACK the previous state is
  // SendEmailSuccessView, not SSOLoginView, so the form must leave the store's address alone.
  act(() => send(['LoginViaSSO', { type: 'RemindPassword', email: 'ana@example.com' }, 'EmailSent']));
  act(() => send('BACK'));
  expect(await screen.findByDisplayValue('anna@example.com')).toBeTruthy();
});

// Coming from the login form sets the company to MRN, although the store starts with SV; coming
// back from the code screen keeps SV.
test.each([
  ['the login form', ['LoginViaSSO'], { type: 'RemindPassword' }, 'MRN'],
  ["a link's code screen", ['ForgotPassword', 'OtpRequired'], { type: 'EnterEmail' }, 'SV'],
] as const)('a reset that comes from %s is about the right company', async (_from, before, step, context) => {
  // The blank after the address is deliberate: the body checked below must arrive without it.
  const { services, request } = renderScreen(<ForgotPasswordView />, {
    actions: [saveContext({ context: 'SV' }), saveEmail({ email: 'anna@example.com ' })],
    answers: { 'POST /api/v1/sso/password/reset': {} },
  });
  act(() => services.loginService.send([...before]));
  act(() => services.loginService.send(step));

  fireEvent.press(await screen.findByText('Dalej'));
  await waitFor(() =>
    expect(services.loginService.getState().matches('ForgotPasswordNavigator.SendEmailSuccessView')).toBe(
      true,
    ),
  );
  // The mock receives the URL first and the request options second, hence the body at index 1.
  const sent = request.mock.calls.find(([url]) => url.includes('password/reset'))?.[1]?.body;
  expect(JSON.parse(sent as string)).toEqual({ context, email: 'anna@example.com' });
});

// The 504 with an HTML body counts as no answer, so the customer stays at the code; the 500 in
// JSON is a refusal and leaves that state.
test.each([
  ['no answer keeps its screen', new Response('<html>', { status: 504 }), true],
  ['a refusal ends the reset', Response.json({ status: 500 }, { status: 500 }), false],
])('a code that gets %s', async (_what, answer, isKept) => {
  const { services } = renderScreen(
    <>
      <ForgotPasswordOtpCodeView />
      <SystemAlertHost />
    </>,
    { answers: { 'POST /api/v1/sso/password/reset/verification': answer } },
  );
  const { send, getState } = services.loginService;
  act(() => send(['ForgotPassword', 'OtpRequired']));
  // The first field gets the four digits in one go, and no button is pressed to send them.
  fireEvent.changeText(screen.getAllByLabelText(/cyfrę kodu/)[0]!, '1234');
  // This button belongs to the alert, which is why SystemAlertHost is rendered beside the screen.
  fireEvent.press(await screen.findByRole('button', { name: 'Rozumiem' }));
  expect(getState().matches('ForgotPasswordNavigator.ForgotPasswordOtpCodeView')).toBe(isKept);
});

test.each([
  ['the code', ForgotPasswordOtpCodeView],
  ['an old link', LinkExpiredView],
  ['the new password', NewPasswordView],
  ['the result', NewPasswordSuccessView],
])('the screen of %s names the account whose password it is', (_what, Screen) => {
  // With the company SV in the store, its name must appear and the other one's must not.
  renderScreen(<Screen />, { actions: [saveContext({ context: 'SV' })] });
  expect(screen.getByText(/Konta Sevrabox/)).toBeOnTheScreen();
  expect(screen.queryByText(/Zorvo/)).toBeNull();
});
