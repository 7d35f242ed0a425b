/*
 * Checks useAlert together with the login service and the host that draws alerts. A probe
 * component hands the hook's result to the test, which shows an alert, presses its button and
 * reads where the sign-in stands afterwards. Two of the tests look at texts alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ApiErrorCode } from '@/core/api';
import { t } from '@/core/i18n';
import { renderScreen } from '@/test/renderScreen';
import { SystemAlertHost } from '@/ui-kit';

import { ssoAlerts } from './ssoAlerts';
import { useAlert } from './useAlert';

type Alerts = ReturnType<typeof useAlert>;

function open() {
  let alerts: Alerts | undefined;
  function Probe() {
    alerts = useAlert();
    return <SystemAlertHost />;
  }
  const view = renderScreen(<Probe />);
  // Probe has rendered by the time renderScreen returns, and the non-null assertion rests on that.
  return { ...view, alerts: alerts! };
}

test('every known refusal has its texts', () => {
  const keys = Object.values(ssoAlerts).flatMap((alert) => [alert!.title, alert!.subtitle]);
  // Compares the list of keys without a text, so that a failure names them.
  expect(keys.filter((key) => t(`SSOAlert:${key}`, '') === '')).toEqual([]);
});

test('an unknown code is a technical error, and its button tells the sign-in', () => {
  const { alerts, services } = open();
  // Brings the sign-in to a refused attempt first, so that closing the alert has a state to lead
  // on from.
  act(() => services.loginService.send(['LoginViaSSO', 'TryLogin', 'default_error']));
  act(() => alerts.showAlert('never_heard_of' as ApiErrorCode));
  expect(screen.getByText('Przepraszamy wystąpił błąd techniczny. Spróbuj ponownie później.')).toBeTruthy();
  fireEvent.press(screen.getByText('Rozumiem'));
  expect(services.loginService.getState().matches('SSOLoginView.FormConnector')).toBe(true);
});

test('an alert that a link has led on under leaves the customer there', () => {
  const { alerts, services } = open();
  const { loginService } = services;
  act(() => loginService.send(['LoginViaSSO', 'TryLogin', 'credentials_incorrect']));
  act(() => alerts.showAlert('credentials_incorrect'));
  // Restarts the sign-in while the alert is still open, as useAppLinks does for a link. The late
  // press must not move the flow, which by then waits for the code of a forgotten password.
  act(() => loginService.restart());
  act(() => loginService.send(['ForgotPassword', 'OtpRequired']));
  fireEvent.press(screen.getByText('Rozumiem'));
  expect(loginService.getState().step).toBe('ForgotPasswordNavigator.ForgotPasswordOtpCodeView');
});

test('a flow may say it in its own words', () => {
  const { alerts } = open();
  const table = { otp_invalid: { title: 'Alert.InvalidCode', subtitle: 'Alert.InvalidCode' } };
  expect(alerts.getAlertText('otp_invalid', table).title).toBe('Kod jest nieprawidłowy');
  // The flow's table is not filled up from ssoAlerts: otp_blocked has an entry there but none
  // here, so both texts come back empty.
  expect(alerts.getAlertText('otp_blocked', table)).toEqual({ title: '', subtitle: '' });
});
