/*
 * Renders the instalment agreement form, fills in both fields, presses the button and checks the
 * texts shown, the requests sent and the state reached. `open` first sends the machine the verify
 * method, because it decides which number the form asks for. Server answers come from a table
 * keyed by HTTP method and path, and `sent` lists what went out.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { SSoInstallmentsVerifyMethod } from '@/core/store';

import { AddSSOInstallmentsView } from './AddSSOInstallmentsView';
import { refusal, renderStep } from '../testing/renderStep';

const personalId = '90010112349';
/**
 * The path has `RAT_1_2026` where the body keeps `RAT/1/2026`: slashes would split the path into
 * more segments.
 */
const agreement = '/api/v1/sso/account/installment/RAT_1_2026';

const open = (ssoInstallmentsVerifyMethod: SSoInstallmentsVerifyMethod, answers?: Record<string, unknown>) =>
  renderStep(<AddSSOInstallmentsView />, {
    events: [{ type: 'Installments' }, { type: 'SetInstallmentsVerifyMethod', ssoInstallmentsVerifyMethod }],
    answers,
  });
const type = (name: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const next = () => fireEvent.press(screen.getByRole('button', { name: 'Dalej' }));

// The second and third rows sit just under the limits: ten digits of a PESEL for 11, nine
// characters of an invoice number for 10, seven digits of an account for 8.
test.each([
  ['INSTALLMENT', '', '', ['Wpisz poprawny numer PESEL', 'Wpisz numer pierwszej faktury']],
  [
    'INSTALLMENT',
    '9001011234',
    'RAT/1/202',
    ['Pesel powinien składać się z 11 cyfr', /powinien składać się z 10–20 znaków/],
  ],
  ['Billing_Account', personalId, '2000100', ['Numer konta powinien składać się z 8 cyfr']],
] as const)('%s with "%s" and "%s" says what is missing', async (method, pesel, number, messages) => {
  const { sent } = await open(method);
  type(/^Pesel/, pesel);
  type(/^Numer/, number);
  next();
  messages.forEach((message) => screen.getByText(message));
  expect(sent()).toEqual([]);
});

test('an agreement leads to the choice of a contact', async () => {
  const { flow, sent } = await open('INSTALLMENT', {
    [`POST ${agreement}/verification`]: { status: 'additional_verification' },
    [`POST ${agreement}/contact-data`]: { email: 'a***@b.pl' },
  });
  type(/^Pesel/, personalId);
  type(/^Numer/, 'RAT/1/2026');
  next();
  await waitFor(() =>
    expect(flow.getState().matches('SSOAuthorizationProcess.OtpProcess.OtpSelectorView')).toBe(true),
  );
  const body = { personalId, installmentId: 'RAT/1/2026' };
  // The order matters: contact data is asked for only after the verification has answered
  // `additional_verification`.
  expect(sent()).toEqual([
    [`POST ${agreement}/verification`, body],
    [`POST ${agreement}/contact-data`, body],
  ]);
});

test.each([
  ['an answer that leads nowhere', { status: 'otp' }, 'Błąd'],
  ['a refusal', refusal('wrong_personal_id'), 'Podane dane są niezgodne'],
])('%s keeps the form as it is', async (_what, answer, title) => {
  await open('INSTALLMENT', { [`POST ${agreement}/verification`]: answer });
  type(/^Pesel/, personalId);
  type(/^Numer/, 'RAT/1/2026');
  next();
  await screen.findByText(title);
  fireEvent.press(screen.getByRole('button', { name: 'Rozumiem' }));
  expect(screen.getByLabelText(/^Numer/)).toHaveProp('value', 'RAT/1/2026');
});
