/*
 * Follows product links through the whole group of product screens, with answers given for the
 * client and the product list. Each test opens the deeplink screen and then checks a header or
 * button of the screen it was replaced by.
 */
import { screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { openGroup } from '@/test/openGroup';

import { productsGroup } from '../ProductsGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100103';
const follow = (data: object, products: object[]) =>
  openGroup(productsGroup, 'DeeplinkProductsView', {
    params: { data },
    context: { msisdn, billAccountCode: '1' },
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { type: 'Prepaid', subscriptions: [{ msisdn }] })],
      },
      [`GET /api/v1/subscription/${msisdn}/products`]: { products },
    },
  });

// The first link matches a product by id and lands on its details. The second has an id that
// matches nothing, so its type decides.
test.each([
  [{ id: 'NET' }, 'Internet 10 GB'],
  [{ id: 'none', type: 'roaming' }, 'Roaming'],
])('a link with %j', async (data, title) => {
  await follow(data, [{ productId: 'NET', type: 'package', name: 'Internet 10 GB', status: 'inactive' }]);
  screen.getByRole('header', { name: title });
});

// The number holds an active product in both cases. With an inactive entry of the same id the
// offer wins; without one the held product, which allows only "deactivate", opens with its resign
// button.
test.each([
  ['can have again leads to the order', ['inactive'], 'Dalej'],
  ['cannot have again leads to what there is', [], 'Zrezygnuj'],
])('a link to what the number has and %s', async (_case, offers, button) => {
  const product = { productId: 'NET', type: 'package', name: 'Internet 10 GB' };
  await follow({ id: 'NET' }, [
    { ...product, instanceId: '1', status: 'active', operations: [{ name: 'deactivate' }] },
    ...offers.map((status) => ({ ...product, status, operations: [{ name: 'activate' }] })),
  ]);
  screen.getByRole('button', { name: button });
});

// Without an id no product matches, and the type is none of the known kinds, which leaves the last
// fallback.
test('a link that says nothing known leads to the other products', async () => {
  await follow({ type: 'rakieta' }, []);
  screen.getByRole('header', { name: 'Usługi dodatkowe' });
});
