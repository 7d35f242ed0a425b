/*
 * Checks which numbers and agreements the picker offers, and where a confirmed choice goes.
 * Picking a radio button changes nothing outside the picker; the choice takes effect with Gotowe.
 * It then either opens the destination screen or returns to the one that asked.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setUserContext } from '@/core/store';
import { account } from '@/test/account';
import { settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Account 3 is not authorized, so its number is missing from each of the expected lists.
 */
const accounts = [
  account('1', { agreements: [{ id: 'RAT/1' }] }),
  account('2', { type: 'Prepaid' }),
  account('3', { isAuthorized: false }),
];

// The filter narrows the numbers but leaves the agreement RAT/1 on offer. An explicit list beats
// the filter: 600 100 101 is offered although it is not prepaid. An empty list with onlyMsisdns
// shows the notice without any radio buttons.
test.each([
  [{}, ['600 100 101', '600 100 102', 'RAT/1']],
  [{ filter: 'Prepaid' }, ['600 100 102', 'RAT/1']],
  [{ filter: 'Prepaid', msisdns: ['48600100101'], onlyMsisdns: true }, ['600 100 101']],
  [{ msisdns: [], onlyMsisdns: true }, []],
])('%j offers %j', async (params, offered) => {
  await openDashboard('SelectContextView', { accounts, params: { ...params, onClose: jest.fn() } });
  // The count and the names together prove that nothing else is offered.
  expect(screen.queryAllByRole('radio')).toHaveLength(offered.length);
  offered.forEach((name) => screen.getByRole('radio', { name }));
});

test('the next screen opens for the choice', async () => {
  const { getState, opened } = await openDashboard('SelectContextView', {
    accounts,
    params: { destinationScreen: ['OtherProductsView'] },
    actions: [setUserContext({ msisdn: '48600100101', billAccountCode: '1' })],
  });
  fireEvent.press(screen.getByRole('radio', { name: 'RAT/1' }));
  // Still the old selection, because the radio button alone does not store the choice.
  expect(getState().user.context.agreementId).toBeUndefined();
  fireEvent.press(screen.getByRole('button', { name: 'Gotowe' }));
  await settle();
  expect(opened).toHaveBeenCalledWith('OtherProductsView', undefined);
  // An agreement replaces the number, so msisdn must be cleared and not kept beside it.
  expect(getState().user.context).toMatchObject({ agreementId: 'RAT/1', msisdn: undefined });
});

test('the choice goes back to the screen that asked', async () => {
  await openDashboard('MsisdnDetailsView', {
    accounts,
    actions: [setUserContext({ msisdn: '48600100101', billAccountCode: '1' })],
  });
  // Throws when no button names that number, so the bare call at the end is the check that the
  // details show the new one.
  const change = (number: string) => screen.getByRole('button', { name: `Mój numer ${number}, zmień numer` });
  fireEvent.press(change('600 100 101'));
  await settle();
  fireEvent.press(screen.getByRole('radio', { name: '600 100 102' }));
  fireEvent.press(screen.getByRole('button', { name: 'Gotowe' }));
  await settle();
  change('600 100 102');
});

// The filter leaves out the selected 600 100 101, so nothing on offer is chosen and Gotowe stays
// disabled.
test('a selected number that is not offered is no choice', async () => {
  await openDashboard('SelectContextView', {
    accounts,
    params: { filter: 'Prepaid', onClose: jest.fn() },
    actions: [setUserContext({ msisdn: '48600100101', billAccountCode: '1' })],
  });
  expect(screen.getByRole('button', { name: 'Gotowe' })).toBeDisabled();
});
