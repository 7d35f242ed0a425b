/*
 * Opens the product screen with simulated answers and checks the texts that the customer sees: the
 * usage, the running products and the offer. The open helper holds the common setup, so a test
 * passes only what differs. The clock and the device are shared state and are set anew before each
 * test.
 */
import { act, screen } from '@testing-library/react-native';

import type { Product } from '@/core/products';
import { device } from '@/platform/simulatedDevice';
import { openGroup, press } from '@/test/openGroup';

import { productsGroup } from '../ProductsGroup';

beforeEach(() => {
  // The screen counts its periods back from now, so the dates expected below hold only with this
  // clock.
  jest.useFakeTimers({ now: new Date('2026-03-13T12:00:00') });
  Object.assign(device, { connection: 'wifi', contacts: undefined, screenReader: false });
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100101';
const path = `GET /api/v1/subscription/${msisdn}`;
const product = (name: string, status: Product['status'], rest: Partial<Product> = {}): Product => ({
  productId: name,
  type: 'package',
  name,
  status,
  ...rest,
});

const open = async (
  products: Product[],
  params: object = { showActiveProducts: true },
  setting: Parameters<typeof openGroup>[2] = {},
) => {
  // setting is spread before answers, and its own answers are merged in last. A test can so
  // replace one answer and keep the others.
  await openGroup(productsGroup, 'ProductTypeView', {
    params: { name: 'Internet', type: 'data', ...params },
    context: { msisdn, billAccountCode: '1' },
    elsewhere: ['UsageHistoryDetailsView'],
    ...setting,
    answers: {
      [`${path}/products`]: { products },
      [`${path}/packages/data/usages`]: {
        unit: 'GB',
        usages: ['2026-03-10', '2026-03-11'].map((day, position) => ({
          startDate: `${day}T00:00:00`,
          endDate: `${day}T23:59:59`,
          used: position + 1.25,
        })),
      },
      ...setting.answers,
    },
  });
};

test('what was used, drawn and in words', async () => {
  // The rows in words are rendered only while a screen reader is on.
  await open([], undefined, { device: { screenReader: true } });
  // The header is read first.
  await act(() => jest.advanceTimersByTimeAsync(500));
  // The two days of 1.25 and 2.25 GB add up to 3.5.
  screen.getByText('3,50 GB');
  screen.getByText('10 - 11 mar 2026');
  await press(/^Rozwiń Szczegółowe informacje o zużyciu danych/);
  screen.getByText('11 mar, 2,25 GB, Pozycja 2. z 2');
  await press('tydzień');
  await press(/^Rozwiń/);
  // 11 March 2026 is a Wednesday, and the week view names the weekday where the 30-day view gives
  // the date.
  screen.getByText('Środa, 2,25 GB, Pozycja 2. z 2');
  // What was used since this hour of yesterday is not that of one day.
  await press('dzień');
  // The day view takes its dates from the clock, 24 hours back from noon on the 13th, and not from
  // the bars.
  screen.getByText('12 - 13 mar 2026');
});

// The last column tells whether the choice of days stays. Only a refusal takes it away; the sum is
// missing in all three cases.
test.each([
  ['does not tell what was used', 'wifi', Response.json({ status: 417 }, { status: 417 }), false],
  ['is not reached', 'none', {}, true],
  ['has counted nothing', 'wifi', { unit: 'GB', usages: [] }, true],
] as const)(
  'there is neither a chart nor a sum where the operator %s',
  async (_case, connection, usages, hasDays) => {
    await open([], undefined, {
      device: { connection },
      answers: { [`${path}/packages/data/usages`]: usages },
    });
    expect(screen.queryByText('tydzień') !== null).toBe(hasDays);
    expect(screen.queryByText('Łącznie')).toBeNull();
  },
);

test('a product that runs says what is left, until when and who shares it', async () => {
  // The phone book has the number without the prefix 48 that the product gives, and the name must
  // still be found.
  device.contacts = [{ name: 'Babcia', phoneNumbers: ['600 100 103'] }];
  await open([
    product('Internet 10 GB', 'active', {
      cycleType: 'one-off',
      nextBillingPeriodStatusDate: '2026-04-01',
      categories: [
        {
          productType: 'data',
          usages: [
            { remaining: 1.5, total: 10, unit: 'GB' },
            { unlimited: true, description: 'w nocy' },
          ],
        },
      ],
      sharedMsisdns: ['48600100103', '48600100104'],
    }),
    product('Internet 5 GB', 'active', { nextBillingPeriodStatus: 'pending_deactivation' }),
  ]);
  [
    'Nielimitowane w nocy',
    '1,5 GB/ 10,0 GB',
    'Jednorazowy, ważny do 1 kwietnia',
    'Oczekuje na wyłączenie',
  ].forEach((text) => screen.getByText(text));
  screen.getByText('• Babcia (600 100 103)\n• 600 100 104');
  // Both products run, so nothing is left to offer.
  screen.getByText('Brak dostępnych pakietów i usług');
});

test('of a kind that is only offered nothing else shows', async () => {
  // Empty params leave showActiveProducts out, which the screen takes as false.
  await open([product('Internet 10 GB', 'active'), product('Dodatkowe 5 GB', 'inactive')], {});
  screen.getByRole('button', { name: 'Dodatkowe 5 GB' });
  expect(screen.queryByText('Internet 10 GB')).toBeNull();
  expect(screen.queryByText('Łącznie')).toBeNull();
  expect(screen.queryByText('Zużycie danych')).toBeNull();
});
