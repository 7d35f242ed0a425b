/*
 * Checks which entries the screen shows for postpaid and prepaid numbers, and what remains when
 * the products cannot be loaded. The open helper starts the screen inside its real group with set
 * answers, and the tests look at what is shown or which screen was opened.
 */
import { screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { openGroup, press } from '@/test/openGroup';

import { productsGroup } from '../ProductsGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100101';
/**
 * An empty array is truthy and becomes an answer with no products, while undefined leaves the
 * products request without an answer.
 */
const open = (type: string, products?: object[]) =>
  openGroup(productsGroup, 'OtherProductsView', {
    context: { msisdn, billAccountCode: '1' },
    elsewhere: ['TopUpsView'],
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { type, subscriptions: [{ msisdn }] })],
      },
      [`GET /api/v1/subscription/${msisdn}/products`]: products && { products },
    },
  });
const topUps = 'Doładowanie Zorvo na Kartę';

test('a postpaid number can pay for the top-ups of others', async () => {
  const { opened } = await open('Postpaid', []);
  await press(topUps);
  expect(opened).toHaveBeenLastCalledWith('TopUpsView', undefined);
});

test('a prepaid number is offered what it does not have yet', async () => {
  const product = { productId: '1', name: 'Nagrywanie', status: 'inactive' };
  // The two products differ in status: the inactive one must show, the active one must not.
  await open('Prepaid', [product, { ...product, productId: '2', name: 'Poczta głosowa', status: 'active' }]);
  expect(screen.getAllByRole('button', { name: 'Nagrywanie' })).not.toEqual([]);
  expect(screen.queryByText('Poczta głosowa')).toBeNull();
  expect(screen.queryByRole('button', { name: topUps })).toBeNull();
});

test('without an answer the fixed entries stay in reach', async () => {
  await open('Postpaid');
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
  screen.getByRole('button', { name: topUps });
});
