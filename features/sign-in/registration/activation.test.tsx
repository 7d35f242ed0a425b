/*
 * Answers the activation with a gateway timeout, which leaves open whether the account became
 * active, and follows the customer from the code to the sign-in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { saveRegistrationEmail } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { RegisterAccountOtpView } from './RegisterAccountOtpView';

test('whoever activates an account and gets no answer is sent to the sign-in, which knows', async () => {
  const { services } = renderScreen(
    <>
      <RegisterAccountOtpView route={{ params: {} }} />
      <SystemAlertHost />
    </>,
    {
      actions: [saveRegistrationEmail({ email: 'ewa@example.com' })],
      answers: { 'POST /api/v1/sso/account/activation': new Response('<html>', { status: 504 }) },
    },
  );
  const { send, getState } = services.loginService;
  // The machine has to be brought to the code step by its own events, because the screen is
  // rendered directly.
  act(() => send(['RegisterAccount', 'OtpRequired']));
  fireEvent.changeText(screen.getAllByLabelText(/cyfrę kodu/)[0]!, '1234');
  await screen.findByText('Nie wiemy jeszcze, czy się udało');
  fireEvent.press(screen.getByRole('button', { name: 'Rozumiem' }));
  // No navigator is rendered here, so the machine's state shows the destination.
  await waitFor(() => expect(getState().matches('SSOLoginView')).toBe(true));
});
