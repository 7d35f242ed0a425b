/*
 * Tests the offers on the dashboard by opening the whole screen with prepared answers and pressing
 * what the customer would press. What a press did is read from three places: the recorded
 * navigation, the addresses that the simulated device opened, and the state of the store. Fake
 * timers run during each test.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { updateVisible } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { press, settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The setting is spread last, so answers given in it replace the banners instead of joining them.
 */
const openBanners = async (banners: object[], setting = {}) => {
  const view = await openDashboard('MainCommonView', {
    accounts: [account('1')],
    answers: { 'GET /api/v2/banners': { banners } },
    ...setting,
  });
  await settle();
  return view;
};

test.each([
  ['app://LeadForm', 'LeadSelectOfferView', { leadId: 'b' }],
  ['app://InstallmentsView', 'InstallmentsView', { bannerId: 'b' }],
  ['https://zorvo.example/a', 'GenericWebView', expect.objectContaining({ headerTitle: 'Oferta' })],
  ['tel:600100100', undefined, undefined],
])('a banner with "%s" opens %s', async (bannerAction, name, params) => {
  // Only the second banner has an action, and the expected parameters carry its id 'b' or its
  // text, so a press that reached the first one would fail the test.
  const { opened } = await openBanners([
    { id: 'a', priority: 20, bannerAltText: 'Później' },
    { id: 'b', priority: 5, bannerAltText: 'Oferta', bannerAction },
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Oferta' }), { nativeEvent: { pageX: 0 } });
  await settle();
  // The row with tel: names no screen: there the last address opened on the device must be the
  // action itself.
  if (name) expect(opened).toHaveBeenCalledWith(name, params);
  else expect(device.opened.at(-1)).toBe(bannerAction);
});

test('a customer who has put the offers away sees none', async () => {
  await openBanners([{ id: 'b', bannerAltText: 'Oferta' }], { actions: [updateVisible([])] });
  expect(screen.queryByRole('button', { name: 'Oferta' })).toBeNull();
});

test.each([
  ['one number', ['48600100102'], 'ProductPriceInfoView', '48600100102'],
  ['two numbers', ['48600100101', '48600100102'], undefined, undefined],
])('a product that is recommended for %s', async (_name, msisdnList, target, msisdn) => {
  const product = { productId: '1', name: 'Roaming', status: 'inactive', price: 15 };
  const { opened, getState } = await openDashboard('MainCommonView', {
    accounts: [account('1'), account('2', { agreements: [{ id: 'RAT/1' }] })],
    answers: {
      'GET /api/v1/subscription/products/recommendations': { recommendedProducts: [{ product, msisdnList }] },
    },
  });
  await press(/^Roaming/);
  expect(getState().products.selectedProduct).toMatchObject(product);
  if (target) expect(opened).toHaveBeenCalledWith(target, undefined);
  else expect(screen.getAllByRole('radio')).toHaveLength(2);
  // One number has become the context by now. With two the choice is still open, one radio button
  // for each, so the context holds no number yet.
  expect(getState().user.context.msisdn).toBe(msisdn);
});
