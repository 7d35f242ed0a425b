/*
 * Opens the details screen through the whole dashboard and checks what a customer sees and can
 * press there. openDetails stores the selection with a setUserContext action before the screen is
 * looked at, and its answers are keyed by request. The summary request fails when it gets no
 * answer, which the last test relies on.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setUserContext } from '@/core/store';
import { account } from '@/test/account';
import { press, settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const accounts = [account('1', { agreements: [{ id: 'RAT/1' }] }), account('2', { type: 'Prepaid' })];
const number = { msisdn: '48600100101', billAccountCode: '1' };
const agreement = { agreementId: 'RAT/1', billAccountCode: '1' };
const summary = 'GET /api/v1/subscription/48600100101/packages/summary';

/**
 * The context decides whether the screen shows a number or an agreement; params carry the tab that
 * is asked for.
 */
const openDetails = (context: object, params?: object, answers?: Record<string, unknown>) =>
  openDashboard('MsisdnDetailsView', { accounts, params, answers, actions: [setUserContext(context)] });

// A tab that the selection lacks is swapped: Installments becomes the services tab for a number,
// and ServicesPackages becomes Raty for an agreement. With no tab named, the services tab is the
// default.
test.each([
  ['a number', number, undefined, ['Pakiety i Usługi', 'Płatności'], 'Pakiety i Usługi'],
  ['a number', number, 'Installments', ['Pakiety i Usługi', 'Płatności'], 'Pakiety i Usługi'],
  ['a number', number, 'Payments', ['Pakiety i Usługi', 'Płatności'], 'Płatności'],
  ['an agreement', agreement, 'ServicesPackages', ['Raty', 'Płatności'], 'Raty'],
])('the tabs of %s when %p is asked for', async (_name, context, initialTab, tabs, active) => {
  await openDetails(context, { initialTab });
  // Filters a fixed list of names, so the comparison shows which tabs are present, not their order
  // on the screen.
  const buttons = (state?: object) =>
    ['Raty', 'Pakiety i Usługi', 'Płatności'].filter((name) =>
      screen.queryByRole('button', { name, ...state }),
    );
  expect(buttons()).toEqual(tabs);
  expect(buttons({ selected: true })).toEqual([active]);
});

// Account 3 is not among the accounts, so the screen renders the picker in place of the tabs, and
// choosing RAT/1 brings the tabs back.
test('whose number is no longer theirs chooses another', async () => {
  await openDetails({ msisdn: '48600300101', billAccountCode: '3' }, { initialTab: 'Payments' });
  expect(screen.queryByRole('button', { name: 'Doładuj konto' })).toBeNull();
  await press('RAT/1', 'radio');
  await press('Gotowe');
  screen.getByRole('button', { name: 'Raty' });
});

// Two packages share the kind data and the first one is shown; rakieta matches no tile, so its
// usage appears nowhere.
test('each kind of product says what is left and leads to its products', async () => {
  const { opened } = await openDetails(number, undefined, {
    [summary]: {
      packages: [
        { connectionType: 'data', usages: [{ description: 'W kraju', remaining: 3, total: 30, unit: 'GB' }] },
        { connectionType: 'data', usages: [{ description: 'Drugi' }] },
        { connectionType: 'rakieta', usages: [{ description: 'Nieznany' }] },
      ],
    },
  });
  screen.getByText('W kraju');
  expect(screen.queryByText(/Drugi|Nieznany/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Internet' }));
  await settle();
  expect(opened).toHaveBeenLastCalledWith('ProductTypeView', {
    name: 'Internet',
    type: 'data',
    showActiveProducts: true,
  });
});

// getByRole throws on two matches, so finding the retry button also proves that the failure is
// shown once. Pressing it takes the count of summary requests from 1 to 2.
test('a failure is told once, and the kinds of products stay in reach', async () => {
  const { request, opened } = await openDetails(number);
  const asked = () => request.mock.calls.filter(([url]) => url.endsWith('/summary')).length;
  expect(asked()).toBe(1);
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await settle();
  expect(asked()).toBe(2);
  fireEvent.press(screen.getByRole('button', { name: 'Usługi dodatkowe' }));
  await settle();
  expect(opened).toHaveBeenLastCalledWith('OtherProductsView', undefined);
});
