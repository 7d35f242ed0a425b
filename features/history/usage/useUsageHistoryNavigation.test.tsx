/*
 * Presses a button wired to `useUsageHistoryNavigation` and checks both where the customer lands
 * and what the store then holds. The choice may change only on the way to the single uses; the
 * sums and the requests to sign in leave it alone.
 */
import { screen } from '@testing-library/react-native';

import { LoginType, switchCurrentLoginContext } from '@/core/store';
import { loadedScreen } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press } from '@/test/openGroup';
import { PrimaryButton } from '@/ui-kit';

import { historyGroup } from '../HistoryGroup';
import { useUsageHistoryNavigation } from './useUsageHistoryNavigation';

/**
 * Does what a chart would: "24" is its period of one day, which the hook turns into the range "1".
 */
function Chart() {
  const { onUsageHistoryPress } = useUsageHistoryNavigation();
  return <PrimaryButton onPress={() => onUsageHistoryPress('data', '24')}>Historia</PrimaryButton>;
}

const msisdn = '48600100103';
/**
 * What the store holds as long as nothing is dispatched, so finding it again proves that the press
 * left the choice untouched.
 */
const chosenBefore = { selectedDays: '30', selectedConnectionType: 'voice' };

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The login is switched before the screen opens. `status` sets both the response and its body, and
 * the state is read only after the press.
 */
async function pressHistory(type: string, status = 200, login: LoginType = LoginType.SSO) {
  const view = await openGroup(
    [loadedScreen('MainCommonView', Chart, { titleKey: null }), ...historyGroup],
    'MainCommonView',
    {
      context: { msisdn, billAccountCode: '1' },
      actions: [switchCurrentLoginContext(login)],
      answers: {
        'GET /api/v1/sso/client': {
          accounts: [account('1', { type, subscriptions: [{ msisdn }] })],
        },
        [`GET /api/v1/subscription/${msisdn}/packages/accumulated-usages`]: Response.json(
          { status, usages: [] },
          { status },
        ),
      },
    },
  );
  await press('Historia');
  return view.getState().usageHistory;
}

test('a number that is topped up goes on to each use of the chart’s kind and time', async () => {
  expect(await pressHistory('Prepaid')).toEqual({ selectedDays: '1', selectedConnectionType: 'data' });
  screen.getByRole('header', { name: 'Zużycie danych' });
});

// The way to the sums returns before anything is dispatched, so the pressed kind and time are
// dropped.
test('a number that gets a bill sees the sums first, of the time chosen before', async () => {
  expect(await pressHistory('Postpaid')).toEqual(chosenBefore);
  screen.getByRole('button', { name: 'SMS i MMS' });
});

// The first is stopped by the 417 that the sums were refused with, before any check of the login;
// the second gets its sums and is stopped by that check.
test.each([
  ['a business without its e-password', 417, LoginType.SSO, 'Wymagane jest zalogowanie eHasłem'],
  ['whoever has not signed in', 200, LoginType.AUTOMATIC, 'Wymagane jest zalogowanie'],
])('%s is asked to sign in', async (_who, status, login, title) => {
  expect(await pressHistory('Prepaid', status, login)).toEqual(chosenBefore);
  screen.getByText(title);
  // Here is no screen below to go back to.
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  await press('Nie teraz');
});
