import { act, fireEvent, within } from '@testing-library/react-native';

import { logout, setUserContext, storeToken } from '@/core/store';
import { account } from '@/test/account';
import { openGroup, press } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';

import { loadedScreen } from '../navigation/routes';
import { SelectContext } from './SelectContext';
import { SelectedContextTile, type SelectedContextTileProps } from './SelectedContextTile';

const numbers = (...msisdns: string[]) => msisdns.map((msisdn) => ({ msisdn }));
const home = account('1', {
  subscriptions: numbers('48600100101', '48600100102', '48600100103'),
  agreements: [{ id: 'RAT/1' }],
});
const card = account('2', { type: 'Prepaid', subscriptions: numbers('48600100109') });

const token = storeToken({ access_token: 'TOKEN', refresh_token: 'REFRESH', expires_in: 300 });

async function show(screen: React.ReactElement, accounts?: object[], context: object = {}) {
  const view = renderScreen(screen, {
    device: { contacts: [{ name: 'Mama', phoneNumbers: ['600 100 102'] }] },
    actions: [logout(), token, setUserContext(context)],
    answers: { 'GET /api/v1/sso/client': accounts && { accounts } },
  });
  // The answers arrive and are drawn; a list draws further rows a little later.
  await act(() => jest.advanceTimersByTimeAsync(100));
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

describe('the tile of the chosen number', () => {
  const number = { msisdn: '48600100101', billAccountCode: '1' };
  const customOnPress = jest.fn();

  test.each<[string, SelectedContextTileProps, object[], object, string | undefined]>([
    ['offers a change', {}, [home], number, 'Mój numer 600 100 101, zmień numer'],
    ['knows nothing else to offer', {}, [card], { msisdn: '48600100109' }, undefined],
    [
      'counts what the filter leaves',
      { filter: 'Prepaid' },
      [home, card],
      { msisdn: '48600100109' },
      undefined,
    ],
    [
      'offers the only number of the kind asked for in place of another',
      { filter: 'Prepaid' },
      [home, card],
      number,
      'Mój numer 600 100 101, zmień numer',
    ],
    ['may not change', { changeContextAllowed: false }, [home], number, undefined],
    [
      'opens something else',
      { changeContextAllowed: false, customOnPress },
      [home],
      number,
      'Mój numer 600 100 101',
    ],
    ['names an agreement', {}, [home], { agreementId: 'RAT/1' }, 'Umowa ratalna RAT/1, zmień umowę'],
  ])('%s', async (_what, props, accounts, context, label) => {
    const view = await show(<SelectedContextTile changeContextAllowed {...props} />, accounts, context);
    const labels = view
      .queryAllByRole('button')
      .map((button) => (button.props as { accessibilityLabel?: string }).accessibilityLabel)
      .filter((text) => !text?.startsWith('Awatar'));
    expect(labels).toEqual(label ? [label] : []);
  });

  test('lists the other numbers of the account by the names that the customer knows', async () => {
    const view = await show(<SelectedContextTile showAdditionalNumbers />, [home, card], number);
    view.getByText('• Mama (600 100 102)\n• 600 100 103');
    expect(view.queryByText(/600 100 109/)).toBeNull();
  });
});

test('who may change to a prepaid number is offered no agreement', async () => {
  const Tile = () => <SelectedContextTile changeContextAllowed filter="Prepaid" />;
  const { opened } = await openGroup([loadedScreen('TariffPlanView', Tile)], 'TariffPlanView', {
    elsewhere: ['SelectContextView'],
    context: { msisdn: '48600100101' },
    answers: { 'GET /api/v1/sso/client': { accounts: [home, card] } },
  });
  await press(/zmień numer$/);
  const choice = { filter: 'Prepaid', onlyMsisdns: true };
  expect(opened).toHaveBeenCalledWith('SelectContextView', expect.objectContaining(choice));
});

describe('the picker', () => {
  test('holds one choice of either kind and applies it when it is confirmed', async () => {
    const view = await show(<SelectContext />, [home, card]);
    const done = view.getByRole('button', { name: 'Gotowe' });
    expect(done).toBeDisabled();

    fireEvent.press(view.getByText('Mama'));
    fireEvent.press(view.getByText('RAT/1'));
    within(view.getByRole('radio', { checked: true })).getByText('RAT/1');
    expect(view.getState().user.context.agreementId).toBeUndefined();

    fireEvent.press(done);
    expect(view.getState().user.context).toMatchObject({ agreementId: 'RAT/1', billAccountCode: '1' });
  });

  test('waits for a choice where there is nothing to choose', async () => {
    const view = await show(<SelectContext onlyMsisdns />, []);
    view.getByRole('header', { name: 'Wybierz numer' });
    expect(view.getByRole('button', { name: 'Gotowe' })).toBeDisabled();
  });

  test('can ask again for numbers that did not come', async () => {
    const view = await show(<SelectContext />);
    view.request.mockResolvedValueOnce(Response.json({ accounts: [home] }));
    fireEvent.press(view.getByRole('button', { name: 'Spróbuj ponownie' }));
    await act(() => jest.advanceTimersByTimeAsync(100));
    view.getByText('Mama');
  });

  test('draws only the first of a thousand numbers', async () => {
    const many = Array.from({ length: 1000 }, (_, i) => String(48700000000 + i));
    const view = await show(<SelectContext onlyMsisdns />, [
      account('1', { subscriptions: numbers(...many) }),
    ]);
    view.getByText('700 000 000');
    expect(view.getAllByRole('radio').length).toBeLessThan(100);
  });
});
