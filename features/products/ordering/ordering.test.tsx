/*
 * Runs the product screens against canned API answers, from the product's details through the form
 * to the outcome. `open` selects a product in the store, mounts the screens and returns the
 * request mock together with `sent`, which reads the orders back from it. Many tests change an
 * answer object after mounting and then mark cached data as stale, so that the screens meet news
 * while they are open. Those for a new card also drive a mocked web page and fake time.
 */
import { act, screen } from '@testing-library/react-native';

import { makeStale, touchedBy } from '@/core/api';
import type { Product } from '@/core/products';
import {
  addPaymentReferencePendingOperation,
  deletePaymentReferencePendingOperation,
  selectProduct,
  store,
} from '@/core/store';
import { manageCardGroup } from '@/features/payments';
import { whenFree } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';
import { shownPage } from '@/test/webPage';

import { productsGroup } from '../ProductsGroup';

// Jest hoists this call above the imports, so the factory has to `require` the module itself.
// `shownPage` comes from the same module and lets a test act as the card page.
jest.mock('@/platform/webPage', () => require('@/test/webPage') as object);

beforeEach(() => {
  // Waiting for the status of a new card is driven by hand, without real seconds passing.
  jest.useFakeTimers();
});
// Keeps the fake clock from outliving the test that used it.
afterEach(() => jest.useRealTimers());

const msisdn = '48600100103';
const path = `/api/v1/subscription/${msisdn}`;
/**
 * `type` decides the group that a consent falls into, while `consentType` is what an order sends
 * back as its `type`. For `R` the derived values are `R-1` and `R-type`.
 */
const consent = (id: string, type: string, required = true) => ({
  id,
  documentId: `${id}-1`,
  consentType: `${id}-type`,
  type,
  title: `Zgoda ${id}`,
  content: 'Treść',
  required,
  documents: [{ name: 'Regulamin', url: '/regulamin' }],
});
/**
 * Its `activate` has no `parameters`, so by default the order goes without a card, even for a
 * prepaid number.
 */
const product: Product = {
  productId: 'SERIES',
  instanceId: '1',
  type: 'package',
  name: 'Seriale',
  status: 'inactive',
  priceList: [{ type: 'Subscription', basePrice: 30 }],
  operations: [{ name: 'activate' }],
};
/**
 * The presence of `parameters`, though empty, is what makes a prepaid number pay for the product
 * by card.
 */
const byCard = { operations: [{ name: 'activate', parameters: {} }] };
/**
 * The code inside `errors` is what the outcome screen compares with the refusals that a top-up can
 * heal.
 */
const refusal = (status: number, code: string) => Response.json({ status, errors: [{ code }] }, { status });

/**
 * `rest` is laid over the base product and `answers` over the default answers, key by key. A key
 * set to `undefined` takes the default away, which the tests use to make a request fail.
 */
interface Setting {
  rest?: Partial<Product>;
  ownershipModel?: string;
  type?: string;
  answers?: Record<string, unknown>;
}

/**
 * Starts on one of the two detail screens with nothing below it. The ownership model goes both
 * into the context and into the account that the API lists, so that the two agree.
 */
async function open(
  name: 'ProductPriceInfoView' | 'ActiveProductInfoView',
  { rest, ownershipModel = 'private', type = 'Prepaid', answers }: Setting = {},
) {
  const view = await openGroup([...productsGroup, ...manageCardGroup], name, {
    context: { msisdn, billAccountCode: '1', ownershipModel },
    elsewhere: ['AuthenticatedHomeView', 'UnknownOutcomeView'],
    actions: [selectProduct({ ...product, ...rest })],
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [account('1', { type, ownershipModel, subscriptions: [{ msisdn }] })],
      },
      [`GET ${path}/product/activation`]: { consents: [consent('R', 'regulation')] },
      [`GET ${path}/product/deactivation`]: { deactivationDate: '2026-04-01T10:00:00' },
      [`POST ${path}/product/change`]: { deactivationDate: '2026-04-01T10:00:00' },
      'GET /api/v1/account/billing-account/1/email': { email: 'anna@example.com' },
      'GET /api/v1/payment/consent/BlueMedia': { consents: [] },
      'GET /api/v1/payment/reference': { paymentReference: null },
      ...answers,
    },
  });
  // Evaluated anew at each call, so a test can check that nothing has gone out yet and later look
  // at the order itself.
  const sent = () =>
    view.request.mock.calls
      .filter(([url]) => url.endsWith('/product/change'))
      .map(([, options]) => JSON.parse(options!.body as string) as object);
  return { ...view, sent };
}

/**
 * The label is matched by its beginning only, since the error for a missing tick may be part of
 * the name.
 */
const accept = () => press(/^Akceptuję regulamin usługi/, 'checkbox');
const order = () => press('Zamawiam i płacę');

describe('an order', () => {
  test('carries what was accepted, once all that must be is', async () => {
    const consents = [
      consent('B', 'additional', false),
      consent('R', 'regulation'),
      consent('A', 'standard'),
    ];
    const { sent, opened } = await open('ProductPriceInfoView', {
      answers: { [`GET ${path}/product/activation`]: { consents } },
    });
    await press('Dalej');
    // Nothing is ticked yet: this press must bring up the error and send no request.
    await order();
    screen.getByRole('checkbox', { name: /Musisz zaakceptować regulamin, aby kontynuować/ });
    expect(sent()).toEqual([]);
    await accept();
    // Ticks the standard consents together. The optional `B` belongs to the additional ones and
    // stays unticked, so it must be missing from the decisions.
    await press(/^Zaznacz wszystkie zgody/, 'checkbox');
    await order();
    // For `A` this gives the document `A-1` and the type `A-type`, both taken over from the
    // consent that the API listed.
    const decision = (id: string) => ({
      decision: 'Selected',
      id,
      documentId: `${id}-1`,
      type: `${id}-type`,
    });
    // The order of the array counts for `toEqual`: `A` comes before `R`, although the API lists
    // `R` first.
    expect(sent()).toEqual([
      {
        id: 'SERIES',
        type: 'package',
        instanceId: '1',
        status: 'inactive',
        operation: 'activate',
        consentDecisions: [decision('A'), decision('R')],
      },
    ]);
    screen.getByRole('header', { name: 'Seriale oczekuje na aktywację' });
    // With the product at index 0, `first > 0` does not hold, so closing replaces the screen
    // instead of popping.
    await press('Zamknij');
    // Here nothing lies below the product.
    expect(opened).toHaveBeenLastCalledWith('AuthenticatedHomeView', { screen: 'ProductsFlow' });
  });

  test('tells the price of the product itself where there is no price list', async () => {
    // An empty price list makes the product's own `price` of 7 count, on the details and on the
    // form alike.
    await open('ProductPriceInfoView', { rest: { priceList: [], price: 7 } });
    screen.getByText('7,00 zł');
    await press('Dalej');
    screen.getByText('7,00 zł');
  });

  // The last column tells whether a top-up is offered. `other` is not among the curable codes, so
  // it gets the general title and no such button.
  test.each([
    ['insufficient_funds', 'Brak dostępnych środków na koncie', true],
    ['lifecycle_status_restricted', 'Twój numer stracił ważność', true],
    ['other', 'Nie udało się włączyć pakietu: Seriale', false],
  ])('refused for %s', async (code, title, isCurable) => {
    await open('ProductPriceInfoView', {
      answers: { [`POST ${path}/product/change`]: refusal(400, code) },
    });
    await press('Dalej');
    await accept();
    await order();
    screen.getByRole('header', { name: title });
    expect(screen.queryByRole('button', { name: 'Doładuj' }) !== null).toBe(isCurable);
  });

  // Unlike the refusals above, this one must not lead to the outcome screen: the header at the end
  // is still that of the form.
  test('for a number that the customer may only see keeps the form', async () => {
    await open('ProductPriceInfoView', {
      ownershipModel: 'restricted',
      answers: { [`POST ${path}/product/change`]: refusal(403, 'any') },
    });
    await press('Dalej');
    await accept();
    await order();
    screen.getByText('Brak uprawnień');
    screen.getByRole('header', { name: 'Włącz Seriale' });
  });

  // In the first row `products[0]` is undefined, so the base product is opened. In the second the
  // product was active before the order, so finding it active afterwards proves nothing.
  test.each<[string, Product[]]>([
    ['was never listed', []],
    ['is there from before', [{ ...product, status: 'active' }]],
  ])('without an answer is not taken for done because the product %s', async (_case, products) => {
    const { opened } = await open('ProductPriceInfoView', {
      rest: products[0],
      answers: {
        [`GET ${path}/products`]: { products },
        [`POST ${path}/product/change`]: new Response('<html>', { status: 504 }),
      },
    });
    await press('Dalej');
    await accept();
    await order();
    // A 504 with an HTML body tells neither success nor refusal, hence a screen of its own for an
    // unknown outcome.
    expect(opened).toHaveBeenLastCalledWith('UnknownOutcomeView', { place: 'products' });
  });

  // The selected product still says `inactive`, but the list says `pending`, and the list has to
  // win.
  test('of what is on its way already is not offered again, wherever it was recommended', async () => {
    await open('ProductPriceInfoView', {
      answers: { [`GET ${path}/products`]: { products: [{ ...product, status: 'pending' }] } },
    });
    screen.getByText(/^Tego już nie ma w ofercie/);
    expect(screen.queryByRole('button', { name: 'Dalej' })).toBeNull();
  });

  test('of what was given up just now waits for the whole list, and does not call it gone', async () => {
    const held: Product = { ...product, status: 'active', operations: [{ name: 'deactivate' }] };
    const answer = { products: [held] };
    // Mounted without `open`, because the way through the list of a kind matters here: it can hold
    // newer news than the whole list.
    const { cache, request } = await openGroup(productsGroup, 'ProductTypeView', {
      context: { msisdn, billAccountCode: '1' },
      params: { name: 'Platformy', type: 'streaming', showActiveProducts: true },
      answers: {
        'GET /api/v1/sso/client': { accounts: [account('1', { subscriptions: [{ msisdn }] })] },
        [`GET ${path}/products`]: answer,
        [`GET ${path}/product/activation`]: {},
      },
    });
    await press('Seriale');
    await press('Zrezygnuj');
    // Pops the question and the product's screen, which leads back to the list of the kind.
    await press('Nie teraz');
    // It was given up elsewhere, and of this the list of its kind has heard.
    answer.products = [product];
    act(() => makeStale(cache, touchedBy.products));
    await settle();

    // Taken before the mock is replaced, as the new implementation falls back on it for all other
    // addresses.
    const answers = request.getMockImplementation()!;
    // The promise runs its executor at once, so the real function is in place before `arrive` is
    // called.
    let arrive = () => {};
    const list = new Promise<Response>((resolve) => {
      arrive = () => resolve(Response.json(answer));
    });
    // Only the whole list is held back. The remaining requests go on as before, so the busy button
    // below can be put down to the list.
    request.mockImplementation((url, options) => (url.endsWith('/products') ? list : answers(url, options)));
    await press(/^Seriale/);
    // The whole list is still on its way, so the button waits instead of giving way to the note
    // that the product is gone.
    expect(screen.getByRole('button', { name: 'Dalej' })).toBeBusy();
    arrive();
    await settle();
    expect(screen.getByRole('button', { name: 'Dalej' })).toBeEnabled();
  });

  test('is not told as gone by an answer without a list', async () => {
    const answer: { products?: Product[] } = { products: [product] };
    await open('ProductPriceInfoView', { answers: { [`GET ${path}/products`]: answer } });
    // Done after the details have opened, so that later answers lack the list. A missing list is
    // not an empty one and must not end the order.
    delete answer.products;
    await press('Dalej');
    screen.getByRole('button', { name: 'Zamawiam i płacę' });
  });

  test('for a number that its owner has taken back does not turn to the only one left', async () => {
    // The account of the ordered number stands last, so `pop` below removes exactly that one and
    // leaves a single other number.
    const client = { accounts: [account('2'), account('1', { subscriptions: [{ msisdn }] })] };
    const { cache } = await open('ProductPriceInfoView', {
      answers: {
        'GET /api/v1/sso/client': client,
        'GET /api/v1/subscription/48600100102/product/activation': {},
      },
    });
    await press('Dalej');
    screen.getByText(/600 100 103/);
    client.accounts.pop();
    // Makes the screens fetch the client again, which now comes without the ordered number.
    act(() => makeStale(cache, touchedBy.sharing));
    await settle();
    expect(screen.queryByText(/600 100 102/)).toBeNull();
    expect(screen.queryByRole('button', { name: 'Zamawiam i płacę' })).toBeNull();
  });

  test('waits for its rules', async () => {
    // With its rules failing to load, the form shows a retry in place of the button that sends the
    // order.
    await open('ProductPriceInfoView', { answers: { [`GET ${path}/product/activation`]: undefined } });
    await press('Dalej');
    screen.getByRole('button', { name: 'Spróbuj ponownie' });
    expect(screen.queryByRole('button', { name: 'Zamawiam i płacę' })).toBeNull();
  });

  test('cannot begin when the rules cannot be read', async () => {
    // A required regulation without a document leaves the customer nothing to read, so the way is
    // barred on the details already.
    const consents = [{ ...consent('R', 'regulation'), documents: [] }];
    await open('ProductPriceInfoView', { answers: { [`GET ${path}/product/activation`]: { consents } } });
    expect(screen.getByRole('button', { name: 'Dalej' })).toBeDisabled();
  });
});

describe('a subscription of a prepaid number', () => {
  const card = { cardNumberMask: '4242', paymentHash: 'HASH' };

  // The first column completes the name of the test. All rows expect 30,00 zł: in the second the
  // prices are 30 and 45, and the first one counts.
  test.each<[string, Partial<Product>]>([
    ['', {}],
    [
      ', at the first of its prices',
      { priceList: [...product.priceList!, { type: 'Subscription', basePrice: 45 }] },
    ],
    [', also once more by who has it', { status: 'active', paymentType: 'Balance' }],
  ])('is paid for with the stored card%s', async (_case, rest) => {
    const { sent } = await open('ProductPriceInfoView', {
      rest: { ...byCard, ...rest },
      answers: { 'GET /api/v1/payment/reference': { paymentReference: card } },
    });
    await press('Dalej');
    screen.getByText('•••• 4242');
    screen.getByText('30,00 zł');
    await accept();
    await order();
    const parameters = {
      process_type: 'activation',
      payment_reference: 'HASH',
      account_email: 'anna@example.com',
    };
    // `toMatchObject` ignores the other fields of the order but still demands that exactly one was
    // sent.
    expect(sent()).toMatchObject([{ parameters }]);
  });

  test('does not go on before it is known whether there is a card', async () => {
    const { request } = await open('ProductPriceInfoView', {
      rest: byCard,
      answers: { 'GET /api/v1/payment/reference': undefined },
    });
    // A failed request for the card is not the same as having none, so there is no way on but to
    // try again.
    expect(screen.queryByRole('button', { name: 'Dalej' })).toBeNull();
    // Each call builds a new `Response`, since a body can be read only once.
    request.mockImplementation(() => Promise.resolve(Response.json({ paymentReference: card })));
    await press('Spróbuj ponownie');
    await press('Dalej');
    screen.getByText('•••• 4242');
  });

  test('is not ordered with an address that is none', async () => {
    const { sent } = await open('ProductPriceInfoView', {
      rest: byCard,
      answers: {
        'GET /api/v1/payment/reference': { paymentReference: card },
        'GET /api/v1/account/billing-account/1/email': { email: 'anna' },
      },
    });
    await press('Dalej');
    // Accepting the rules leaves the address as the only thing that can hold the order back.
    await accept();
    await order();
    screen.getByText('Adres e-mail jest niepoprawny');
    expect(sent()).toEqual([]);
  });

  // The last column is the number of orders expected: a card that could not be added must not lead
  // to one.
  test.each([
    ['success', 'Seriale oczekuje na aktywację', 1],
    ['error', 'Karta nie została dodana', 0],
  ])('with a new card that ends in %s', async (status, title, orders) => {
    const { sent } = await open('ProductPriceInfoView', {
      rest: byCard,
      answers: {
        'POST /api/v1/payment/reference': { url: '/card', processId: '7' },
        'GET /api/v1/payment/reference/status': { status },
      },
    });
    await press('Dalej');
    await accept();
    await press(/^Zaznacz, jeśli chcesz adres podstawowy/, 'checkbox');
    await order();
    // Pressing the button only opens the card page; the order waits for the outcome of the card.
    expect(sent()).toEqual([]);
    // Acts as if the page had reached the address that ends the card process, after which the
    // status is asked for.
    act(() => shownPage().onNavigate('/api/web/v1/payment/transaction'));
    await settle();
    screen.getByRole('header', { name: title });
    const parameters = {
      process_type: 'combined_activation',
      process_id: '7',
      account_email: 'anna@example.com',
    };
    // With 0 orders this is an empty array, which demands that nothing was sent.
    expect(sent()).toMatchObject(Array(orders).fill({ parameters }));
  });

  test('with a new card goes out also when another screen has seen the card first; a link waits for it', async () => {
    // Kept in a variable so that the status can turn from pending to success while the form waits.
    const answer = { status: 'pending' };
    const { sent } = await open('ProductPriceInfoView', {
      rest: byCard,
      answers: {
        'POST /api/v1/payment/reference': { url: '/card', processId: '7' },
        'GET /api/v1/payment/reference/status': answer,
      },
    });
    await press('Dalej');
    await accept();
    await press(/^Zaznacz, jeśli chcesz adres podstawowy/, 'checkbox');
    await order();
    act(() => shownPage().onNavigate('/api/web/v1/payment/transaction'));
    await settle();
    // The check sits inside the callback, so it looks at the orders at the very moment when the
    // link is let through.
    const follow = jest.fn(() => expect(sent()).toHaveLength(1));
    whenFree(follow);

    // Stands for the other screen, which clears the pending operation on seeing the card. The form
    // must not depend on that entry to send its order.
    act(() => void store.dispatch(deletePaymentReferencePendingOperation(msisdn)));
    answer.status = 'success';
    // Enough fake time for the form to ask for the status again and learn of the success.
    await act(() => jest.advanceTimersByTimeAsync(3000));
    expect(follow).toHaveBeenCalledTimes(1);
  });

  test('is paid for with the stored card, whatever became of another one', async () => {
    await open('ProductPriceInfoView', {
      rest: byCard,
      answers: {
        'GET /api/v1/payment/reference': { paymentReference: card },
        'GET /api/v1/payment/reference/status': { status: 'pending' },
      },
    });
    // The leftover of a process that is still pending, next to a card that is already stored. The
    // stored card has to win.
    const left = { type: 'ADD', msisdn, processId: '7', processType: 'combined_activation' };
    act(() => void store.dispatch(addPaymentReferencePendingOperation(left)));
    await press('Dalej');
    screen.getByText('•••• 4242');
  });

  test('asks for another card when the stored one was removed meanwhile', async () => {
    const reference: { paymentReference: object | null } = { paymentReference: card };
    const { cache } = await open('ProductPriceInfoView', {
      rest: byCard,
      answers: { 'GET /api/v1/payment/reference': reference },
    });
    await press('Dalej');
    screen.getByText('•••• 4242');
    // The form is open by now. Once the data about money is stale, the reference is fetched again
    // and comes without a card, which switches to the form for a new one.
    reference.paymentReference = null;
    act(() => makeStale(cache, touchedBy.money));
    await settle();
    screen.getByText(/przeniesiemy Cię na stronę operatora płatności/);
  });

  test('of a postpaid number has the same price, goes on the bill and needs no card', async () => {
    // The subscription price stands second on purpose: 30,00 zł shows that the entry is chosen by
    // its type and not by its place.
    const priceList = [
      { type: 'Balance', basePrice: 35 },
      { type: 'Subscription', basePrice: 30 },
    ];
    const { sent } = await open('ProductPriceInfoView', { rest: { ...byCard, priceList }, type: 'Postpaid' });
    screen.getByText('30,00 zł');
    await press('Dalej');
    screen.getByText('30,00 zł');
    expect(screen.queryByText(/z karty płatniczej/)).toBeNull();
    await accept();
    await order();
    // The order must carry no `parameters` at all, although the operation has them, because the
    // bill pays for it.
    expect(sent()).toEqual([expect.not.objectContaining({ parameters: expect.anything() as object })]);
  });
});

test('only a prepaid number is offered a card for what it has', async () => {
  // The base product is active here, and a number of type `Mix` must see the price but no button
  // for a card or a payment method.
  await open('ActiveProductInfoView', { rest: { status: 'active' }, type: 'Mix' });
  screen.getByText('30,00 zł');
  expect(screen.queryByRole('button', { name: /kart|metodę płatności/ })).toBeNull();
});

// The detail screen of an owned product has to tell a failed request from a missing card, just as
// the order does.
test('nobody is asked for a card before it is known whether there is one', async () => {
  await open('ActiveProductInfoView', {
    rest: { status: 'active', operations: [] },
    answers: { 'GET /api/v1/payment/reference': undefined },
  });
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
  expect(screen.queryByRole('button', { name: /kart/ })).toBeNull();
});

// In the first row `answer` is undefined, which leaves the default answers of `open` in place,
// among them a successful change.
test.each([
  [undefined, 'Seriale oczekuje na dezaktywację'],
  [refusal(400, 'any'), 'Nie udało się wyłączyć pakietu: Seriale'],
])('a product is given up', async (answer, title) => {
  const { sent } = await open('ActiveProductInfoView', {
    rest: { status: 'active', operations: [{ name: 'deactivate' }] },
    answers: answer && { [`POST ${path}/product/change`]: answer },
  });
  screen.getByText('Data dezaktywacji: 1 kwietnia, 10:00');
  await press('Zrezygnuj');
  await press('Potwierdzam');
  // The status sent is the one before the change, and giving up a product carries no consents.
  expect(sent()).toMatchObject([{ operation: 'deactivate', status: 'active', consentDecisions: [] }]);
  screen.getByRole('header', { name: title });
});

test('what was given up elsewhere meanwhile cannot be given up again', async () => {
  const held: Product = { ...product, status: 'active', operations: [{ name: 'deactivate' }] };
  const answer = { products: [held] };
  const { cache } = await open('ActiveProductInfoView', {
    rest: held,
    answers: { [`GET ${path}/products`]: answer },
  });
  await press('Zrezygnuj');
  // The list now holds the product as inactive with `activate` alone, so the open question loses
  // its permission to give it up.
  answer.products = [product];
  act(() => makeStale(cache, touchedBy.products));
  await settle();
  expect(screen.getByRole('button', { name: 'Potwierdzam' })).toBeDisabled();
});
