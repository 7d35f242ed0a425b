/*
 * Covers the address of the top-up page and the rule for changing an e-mail address. The second
 * test puts useSubscriptionEmail in a small form, presses its buttons in turn and collects what
 * validateEmail returns.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { logout, storeToken } from '@/core/store';
import { account } from '@/test/account';
import { settle } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton, Typography } from '@/ui-kit';

import { useLinks } from './useLinks';
import { useSubscriptionEmail } from './useSubscriptionEmail';

const start = [logout(), storeToken({ access_token: 'TOKEN', expires_in: 300 })];

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, undefined, ''],
  ['+48600100103', undefined, 'phone=600100103&'],
  ['48600100103', 'jan@example.com', 'phone=600100103&email=jan@example.com&'],
  [undefined, 'a@b.pl&phone=1', 'email=a@b.pl%26phone%3D1&'],
])('the top-up page for %p and %p', (msisdn, email, query) => {
  expect(useLinks().generatePaymentUrl(msisdn, email)).toBe(
    `/top-up/doladowanie?${query}utm_source=tarvik&utm_medium=app`,
  );
});

test('a known address is good as it stands, a new one must be typed twice', async () => {
  const answers: boolean[] = [];
  function Form() {
    const { emailInputHook: field, validateEmail } = useSubscriptionEmail('48600100103');
    return (
      <>
        <PrimaryButton onPress={() => field.onBaseInputChange('new@example.com')}>Change</PrimaryButton>
        <PrimaryButton onPress={() => field.setConfirmationInputValue('new@example.com')}>
          Confirm
        </PrimaryButton>
        <PrimaryButton onPress={() => answers.push(validateEmail())}>Send</PrimaryButton>
        <Typography>{`${field.baseInputValue} ${field.confirmationInputError}`}</Typography>
      </>
    );
  }
  renderScreen(<Form />, {
    actions: start,
    answers: {
      'GET /api/v1/sso/client': { accounts: [account('3', { type: 'Prepaid' })] },
      'GET /api/v1/account/billing-account/3/email': { email: 'old@example.com' },
    },
  });
  // The field starts empty and takes the loaded address once the answers above have come in.
  await settle();
  screen.getByText('old@example.com undefined');
  // The loaded address passes without a confirmation. After the change, Send fails and makes the
  // confirmation error visible; once the same address is confirmed, it passes. Hence true, false,
  // true.
  for (const step of ['Send', 'Change', 'Send']) fireEvent.press(screen.getByText(step));
  screen.getByText('new@example.com regexp_incorrect');
  for (const step of ['Confirm', 'Send']) fireEvent.press(screen.getByText(step));
  expect(answers).toEqual([true, false, true]);
});
