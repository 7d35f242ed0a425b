/*
 * Tests the pay-TV part of the dashboard through the whole screen, from the answer of the client
 * request to the texts, the navigation and the opened address. The texts are looked up in Polish,
 * as the customer reads them. Fake timers and spies are undone after each test, so neither reaches
 * the next one.
 */
import { screen } from '@testing-library/react-native';

import { LoginType, switchCurrentLoginContext } from '@/core/store';
import * as appLinks from '@/platform/appLinks';
import { account } from '@/test/account';
import { press } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Complete enough for a bill: the cycle that starts in March gives 'Rachunek za marzec', and the
 * fee of 79.99 is shown as '79,99 zł'.
 */
const television = {
  contractType: 'DVBT',
  cardNumber: '01234567890',
  countOfMultiRoom: 2,
  billingCycle: { from: '2026-03-01' },
  dueDate: '2026-04-15',
  totalFee: 79.99,
};

const open = (client: object, setting: object = {}) =>
  openDashboard('MainCommonView', {
    accounts: [account('1')],
    answers: { 'GET /api/v1/sevrabox/client': client },
    ...setting,
  });

test('who can link a pay-TV account is told so', async () => {
  const { opened } = await open({
    crossConnectionAvailability: 'ruvudoru_available',
    accounts: [{ id: '1', services: [television] }],
  });
  // The account does hold a service, so its absence shows that the offer to link comes before the
  // list.
  expect(screen.queryByText('Telewizja naziemna')).toBeNull();
  await press('Dowiedz się więcej o SevraBox');
  expect(opened).toHaveBeenCalledWith('SevraboxSetupGroup', undefined);
});

test('linked services show with their bills', async () => {
  // 'RADIO' has no name of its own and appears as 'Telewizja Sevra Box'. Its fee of 0 gives no
  // bill, which is why just one is counted below.
  await open({ accounts: [{ id: '1', services: [television, { contractType: 'RADIO', totalFee: 0 }] }] });
  const texts = ['Telewizja naziemna', '01234567890', 'Multiroom HD: 2'];
  const bill = ['Rachunek za marzec', 'Płatność do 15 kwietnia', '79,99 zł'];
  [...texts, ...bill, 'Telewizja Sevra Box'].forEach((text) => screen.getByText(text));
  expect(screen.getAllByText(/^Rachunek za/)).toHaveLength(1);
});

test.each([
  [true, 'ruvudoru://login'],
  [false, expect.stringMatching(/^market:/) as string],
])("a service opens the provider's app (installed: %s)", async (isInstalled, address) => {
  // Both functions are replaced, so the test decides whether the app is installed and nothing is
  // really opened. Without the app the address must be one of the store, starting with market:.
  jest.spyOn(appLinks, 'canOpenUrl').mockResolvedValue(isInstalled);
  const openUrl = jest.spyOn(appLinks, 'openUrl').mockResolvedValue();
  await open({ accounts: [{ id: '1', services: [television] }] });
  await press(/Telewizja naziemna/);
  expect(openUrl).toHaveBeenCalledWith(address);
});

test('whoever signed in without an account sees no pay-TV', async () => {
  const client = { accounts: [{ id: '1', services: [television] }] };
  // The answer still holds a filled account, so it is the kind of login that hides the service,
  // not a lack of data.
  await open(client, { actions: [switchCurrentLoginContext(LoginType.AUTOMATIC)] });
  expect(screen.queryByText('Telewizja naziemna')).toBeNull();
});
