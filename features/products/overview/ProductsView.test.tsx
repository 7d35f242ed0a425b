/*
 * Runs the products screen against set answers and checks its sections, the order of offers, the
 * repeated request for pending products, the names of the kinds and the banners for agreements.
 * The open helper builds the account, the context and the answers; the tests then press tiles and
 * look at which screen was opened with which parameters.
 */
import { act, screen } from '@testing-library/react-native';

import { productsKey, type Product } from '@/core/products';
import { loadedScreen } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { ProductsView } from '../ProductsGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100101';
const path = `GET /api/v1/subscription/${msisdn}`;
/**
 * The name doubles as productId, so products in one list need different names.
 */
const product = (name: string, status: Product['status'], rest: Partial<Product> = {}): Product => ({
  productId: name,
  type: 'package',
  name,
  status,
  ...rest,
});
/**
 * With an operation other than activate the offer must be left out, however cheap it is.
 */
const subscription = (name: string, price: number, operation = 'activate') =>
  product(name, 'inactive', {
    price,
    priceList: [{ type: 'Subscription', basePrice: price }],
    operations: [{ name: operation }],
  });
const topUps = {
  [`${path}/top-ups/history`]: {
    topUps: [{ type: 'automatic', status: 'active', prepaidMsisdn: '48600100103', amount: 20 }],
  },
};

/**
 * With an agreementId the context has no msisdn, which brings up the banners. The answers given
 * here are spread last and so replace a default for the same request.
 */
const open = async (
  products: Product[] | undefined,
  answers: Record<string, unknown> = {},
  agreementId?: string,
) => {
  const view = await openGroup(
    [loadedScreen('ProductsFlow', ProductsView, { titleKey: null })],
    'ProductsFlow',
    {
      context: { msisdn: agreementId ? undefined : msisdn, agreementId, billAccountCode: '1' },
      elsewhere: [
        'ProductTypeView',
        'ProductPriceInfoView',
        'ActiveProductInfoView',
        'ActiveTopUpView',
        'LeadSelectOfferView',
      ],
      answers: {
        'GET /api/v1/sso/client': {
          accounts: [
            account('1', {
              subscriptions: [{ msisdn }],
              agreements: agreementId ? [{ id: agreementId }] : [],
            }),
          ],
        },
        [`${path}/products`]: products && { products },
        ...answers,
      },
    },
  );
  // Counts requests by the end of their path, so the top-up history is not counted.
  const asked = () => view.request.mock.calls.filter(([url]) => url.endsWith('/products')).length;
  return { ...view, asked };
};

test('what runs stands under one heading, products before top-ups', async () => {
  const { opened } = await open([product('Internet 30 GB', 'active')], topUps);
  // Both sections have an entry here, yet the second must not repeat the heading.
  expect(screen.getAllByRole('header', { name: 'Aktywne' })).toHaveLength(1);
  screen.getByText(/600 100 103/);
  await press('Internet 30 GB');
  expect(opened).toHaveBeenLastCalledWith('ActiveProductInfoView', undefined);
});

test('a top-up alone has the heading, too', async () => {
  const { opened } = await open([], topUps);
  screen.getByRole('header', { name: 'Aktywne' });
  await press(/^Doładowanie/);
  expect(opened.mock.lastCall?.[0]).toBe('ActiveTopUpView');
});

test('subscriptions are offered from the cheapest, while there is none', async () => {
  const offer = [subscription('Filmy', 30), subscription('Seriale', 10), subscription('Sport', 5, 'other')];
  const { cache } = await open(offer);
  const names = () => screen.queryAllByText(/^(Filmy|Seriale|Sport)$/).map(({ props }) => props.children);
  // Sport costs least at 5 but cannot be activated, so 10 and 30 remain, in that order.
  expect(names()).toEqual(['Seriale', 'Filmy']);

  // The held product is a subscription by its paymentType, the offers by their price list. One
  // that is held is enough to hide them all.
  const held = product('Muzyka', 'active', { paymentType: 'Subscription' });
  act(() => {
    cache.setQueryData(productsKey(msisdn), { products: [...offer, held] });
  });
  await settle();
  expect(names()).toEqual([]);
});

test('what is ordered is asked for again, and leads nowhere', async () => {
  const waiting = await open([product('Roaming 3 GB', 'pending')]);
  screen.getByRole('header', { name: 'Oczekujące na realizację' });
  expect(screen.queryByRole('button', { name: /Roaming 3 GB/ })).toBeNull();
  // One request for the first load and one more because an id is pending. The second answer brings
  // the same ids, so there is no third.
  expect(waiting.asked()).toBe(2);
  waiting.unmount();
  expect((await open([product('Roaming 3 GB', 'active')])).asked()).toBe(1);
});

test('kinds of products are called as the operator calls them, and stay in reach when it is silent', async () => {
  // Both products name the same kind; the first name, Telefon, holds and is also what the next
  // screen gets.
  const named = (displayName: string) => ({ categories: [{ productType: 'voice', displayName }] });
  const first = await open([
    product('A', 'active', named('Telefon')),
    product('B', 'active', named('Inaczej')),
  ]);
  await press('Telefon');
  expect(first.opened).toHaveBeenLastCalledWith('ProductTypeView', {
    name: 'Telefon',
    type: 'voice',
    showActiveProducts: false,
  });
  first.unmount();

  // Without a list the tiles remain, as the kinds are fixed in the code.
  await open(undefined);
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
  screen.getByRole('button', { name: 'Roaming' });
});

test('for an instalment agreement the operator’s offers take the place of products', async () => {
  const banners = [
    { id: '7', bannerImage: '/7.svg', bannerAltText: 'Światłowód', bannerAction: 'app://LeadForm' },
  ];
  // The banner's id must reach the next screen as leadId.
  const { opened } = await open([], { 'GET /api/v2/banners': { banners } }, 'RAT/1');
  await press('Światłowód');
  expect(opened).toHaveBeenLastCalledWith('LeadSelectOfferView', { leadId: '7' });
  expect(screen.queryByRole('button', { name: 'Roaming' })).toBeNull();
});
