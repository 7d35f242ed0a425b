/*
 * Walks through the tariff screens as a customer would, finding things by their Polish labels,
 * with canned answers for the requests. The helper open starts the group on a given screen, choose
 * goes on to the confirmation, and asked reads back which requests were made. Several tests
 * replace the implementation of the request mock halfway, so that the next load meets a changed
 * offer or a recovered server.
 */
import { screen } from '@testing-library/react-native';

import { dashboardGroup } from '@/features/dashboard';
import type { RouteName } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import type { AvailableTariff, Tariff } from './api';
import { tariffPlanGroup } from './TariffPlanGroup';

// Set before each test opens its screens, so that the timers they start are the fake ones.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const msisdn = '48600100103';
const path = `/api/v1/subscription/${msisdn}`;
const terms = [{ name: 'Regulamin L', url: 'https://zorvo.example/l' }];
/**
 * The fee of 9.5 is expected as "9,50 zł" on the summary. The document holds the terms, without
 * which the plan cannot be ordered.
 */
const large = { id: 'L', name: 'Plan L', description: '100 GB', changePrice: 9.5, documents: terms };
const small = { ...large, id: 'S', name: 'Plan S', description: '10 GB' };
/**
 * The rest is spread last, so a test can override any field, for example the status or
 * accountStatus.
 */
const plan = (availableTariffs: AvailableTariff[], rest: Tariff = {}): Tariff => ({
  name: 'Plan M',
  description: '30 GB',
  status: 'active',
  documents: [{ name: 'Cennik', url: 'https://zorvo.example/cennik' }],
  availableTariffs,
  ...rest,
});
/**
 * Functions and not constants, because the body of a Response can be read only once and each test
 * needs its own.
 */
const done = () => new Response(null, { status: 204 });
const refused = (status: number) => Response.json({ status }, { status });

/**
 * Leaving out the tariff makes its load fail, which the retry tests rely on. The given answers are
 * spread last and so win over the defaults. The second account provides another number to pick for
 * the chat.
 */
const open = async (tariff?: Tariff, answers: object = {}, name: RouteName = 'TariffPlanView') => {
  const view = await openGroup([...tariffPlanGroup, ...dashboardGroup], name, {
    context: { msisdn, billAccountCode: '1', ownershipModel: 'restricted' },
    elsewhere: ['GenericWebView'],
    answers: {
      'GET /api/v1/sso/client': {
        accounts: [
          account('1', { type: 'Prepaid', ownershipModel: 'restricted', subscriptions: [{ msisdn }] }),
          account('2', { type: 'Prepaid', subscriptions: [{ msisdn: '48600100104' }] }),
        ],
      },
      [`GET ${path}/products`]: {
        products: [{ productId: '1', type: 'package', name: 'Pakiet 5 GB', status: 'active' }],
      },
      [`GET ${path}/tariff`]: tariff,
      ...answers,
    },
  });
  // Matching the end of the url keeps "tariff" from also counting "tariff/recommendations". A call
  // without a method counts as GET, as it does in fetch.
  const asked = (part: string, method = 'GET') =>
    view.request.mock.calls.filter(
      ([url, options]) => url.endsWith(`${path}/${part}`) && (options?.method ?? 'GET') === method,
    );
  return { ...view, asked };
};

/** From the plan to the last question, with the terms accepted. */
async function choose(name: string) {
  await press('Pokaż wszystkie plany');
  await press(name, 'radio');
  await press('Zmień taryfę');
  // Throws when the fee is missing, so it is a check by itself. The button pressed before and
  // after it has the same label on two screens: first the list, then the summary.
  screen.getByText('9,50 zł');
  await press('Zmień taryfę');
  expect(screen.getByRole('button', { name: 'Potwierdzam zmianę taryfy' })).toBeDisabled();
  await press(/^Akceptuję regulamin usługi/, 'checkbox');
}

describe('the chosen plan is ordered once its terms are accepted', () => {
  test('and the plan is asked for again, as the change is now under way', async () => {
    const { asked } = await open(plan([small, large]), { [`PATCH ${path}/tariff`]: done() });
    await choose('Plan L');
    // The plan has already been asked for on the way here, so only a count above this one shows
    // that the order made it load again.
    const before = asked('tariff').length;
    await press('Potwierdzam zmianę taryfy');
    // Comparing the whole list also proves that a single PATCH was sent, with nothing but the id
    // in it.
    expect(asked('tariff', 'PATCH').map(([, options]) => options?.body)).toEqual(['{"id":"L"}']);
    screen.getByRole('header', { name: 'Zmiana taryfy na “Plan L” oczekuje na realizację' });
    expect(asked('tariff').length).toBeGreaterThan(before);
    expect(asked('tariff/recommendations')).toEqual([]);
  });

  test('a refusal leads back to the plan', async () => {
    await open(plan([large]), { [`PATCH ${path}/tariff`]: refused(400) });
    await choose('Plan L');
    await press('Potwierdzam zmianę taryfy');
    screen.getByRole('header', { name: 'Nie udało się zmienić taryfy' });
    // After a failure this button closes the result and goes back to TariffPlanView, whose header
    // is the current plan.
    await press('Spróbuj ponownie');
    screen.getByRole('header', { name: 'Plan M' });
  });

  test('whoever has too little money is told so, and can top up', async () => {
    const errors = [{ code: 'insufficient_funds' }];
    // The status is the same 400 as in the plain refusal above; the code in the body is what
    // brings up the special text and the top-up.
    const { opened } = await open(plan([large]), {
      [`PATCH ${path}/tariff`]: Response.json({ status: 400, errors }, { status: 400 }),
    });
    await choose('Plan L');
    await press('Potwierdzam zmianę taryfy');
    screen.getByRole('header', { name: 'Brak dostępnych środków na koncie' });
    screen.getByRole('button', { name: 'Spróbuj ponownie' });
    jest.spyOn(console, 'warn').mockImplementation(); // the web view is handed a function
    await press('Doładuj');
    // The payment takes the number without its leading 48: 48600100103 becomes 600100103.
    const url = expect.stringContaining('phone=600100103') as string;
    expect(opened).toHaveBeenLastCalledWith('GenericWebView', expect.objectContaining({ url }));
  });

  test('whoever cannot be told which packages may be lost can ask again', async () => {
    // The products fail from the start, yet choose still reaches the checkbox, which shows that
    // their failure does not block the terms.
    const { request } = await open(plan([large]), { [`GET ${path}/products`]: undefined });
    await choose('Plan L');
    request.mockImplementation(() =>
      Promise.resolve(
        Response.json({ products: [{ productId: '1', type: 'package', name: 'Pakiet', status: 'active' }] }),
      ),
    );
    await press('Spróbuj ponownie');
    screen.getByText('Pakiet');
  });

  test('whoever may not change the number is told so', async () => {
    await open(plan([large]), { [`PATCH ${path}/tariff`]: refused(403) });
    await choose('Plan L');
    await press('Potwierdzam zmianę taryfy');
    screen.getByText('Brak uprawnień');
    // A 403 gets a message of its own, and the title of the ordinary failure must not appear with
    // it.
    expect(screen.queryByText('Nie udało się zmienić taryfy')).toBeNull();
  });
});

test('a plan without terms cannot be ordered', async () => {
  await open(plan([{ ...large, documents: [] }]));
  // No radio button is pressed next: the plans are already known when the list opens, so its first
  // and only plan is selected from the start.
  await press('Pokaż wszystkie plany');
  await press('Zmień taryfę');
  await press('Zmień taryfę');
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.getByRole('button', { name: 'Potwierdzam zmianę taryfy' })).toBeDisabled();
});

test('while a change is under way there is nothing else to do', async () => {
  await open(plan([], { status: 'pending' }));
  screen.getByRole('header', { name: /oczekuje na realizację/ });
  expect(screen.queryByText('Cennik')).toBeNull();
  expect(screen.queryByRole('button', { name: /taryfę|plany/ })).toBeNull();
});

test.each([
  ['nothing is on offer', plan([])],
  ['a change is under way', plan([large], { status: 'pending' })],
])('a link leads to a list without plans while %s', async (_case, tariff) => {
  // In the second case the answer does contain Plan L, but the pending status keeps it off the
  // list.
  await open(tariff, {}, 'AvailableTariffPlansView');
  screen.getByText('Brak dostępnych Taryf do zmiany');
  expect(screen.getByRole('button', { name: 'Zmień taryfę' })).toBeDisabled();
});

test.each([
  ['has lost its validity', plan([large], { accountStatus: 'Restricted' }), 'Twój numer stracił ważność', 0],
  ['is offered nothing', plan([]), 'Brak dostępnych taryf do zmiany', 1],
])('a number that %s is told why it cannot change', async (_case, tariff, reason, recommended) => {
  // The last column is both the number of requests for recommendations and the number of rows with
  // a fee of 9.5. It is 0 for the expired number, which still has a plan on offer, and 1 for the
  // empty offer.
  const { asked } = await open(tariff, {
    [`GET ${path}/tariff/recommendations`]: {
      tariffs: [
        { name: 'Druga', changePrice: 9.5, order: 2 },
        { name: 'Pierwsza', changePrice: 0, order: 1 },
      ],
    },
  });
  await press('Pokaż wszystkie plany');
  screen.getByText(reason);
  screen.getByRole('button', { name: 'Doładuj' });
  expect(asked('tariff/recommendations')).toHaveLength(recommended);
  // The answer lists order 2 before order 1, so finding "Pierwsza" first proves that the rows were
  // sorted.
  const names = screen.queryAllByLabelText(/^Nazwa taryfy: /).map(({ props }) => props.children as string);
  expect(names).toEqual(recommended ? ['Pierwsza', 'Druga'] : []);
  expect(screen.queryAllByLabelText('Opłata za zmianę: 9.5 zł')).toHaveLength(recommended);
});

test('a chat about another number does not change for which one a top-up is', async () => {
  // This promise never settles, which keeps the authorization of the chat under way while the test
  // goes on to the top-up.
  const { opened } = await open(plan([]), {
    'POST /api/v1/contact/authorization': new Promise(() => undefined),
  });
  jest.spyOn(console, 'warn').mockImplementation(); // the picker is handed a function
  await press('Pokaż wszystkie plany');
  await press('Czat z konsultantem');
  await press('600 100 104', 'radio');
  await press('Gotowe');
  await press('Doładuj');
  // The chat was for the number ending in 104; the top-up must still be for the selected one,
  // ending in 103.
  const url = expect.stringContaining('phone=600100103') as string;
  expect(opened).toHaveBeenLastCalledWith('GenericWebView', expect.objectContaining({ url }));
});

test.each([
  ['TariffPlanView', 'Pokaż wszystkie plany'],
  // A link leads here at once.
  ['AvailableTariffPlansView', undefined],
] as const)('plans that could not be had can be asked for again: %s', async (name, wanted) => {
  const { request } = await open(undefined, {}, name);
  if (wanted) await press(wanted);
  // A failed load must not be mistaken for an empty offer.
  expect(screen.queryByText(/^Brak dostępnych taryf/i)).toBeNull();
  // A new Response for every call, as several requests may each read a body.
  request.mockImplementation(() => Promise.resolve(Response.json(plan([large]))));
  await press('Spróbuj ponownie');
  screen.getByRole('radio', { name: 'Plan L' });
});

test('plans that arrive later choose nothing for the customer', async () => {
  await open(plan([small, large]), {}, 'AvailableTariffPlansView');
  // The list was mounted before its plans came in, so its selection started empty. Once they have
  // settled in, the button has to be still disabled.
  await settle();
  expect(screen.getByRole('button', { name: 'Zmień taryfę' })).toBeDisabled();
  await press('Plan S', 'radio');
  expect(screen.getByRole('button', { name: 'Zmień taryfę' })).toBeEnabled();
});

test.each([
  ['has gone', plan([])],
  ['was ordered elsewhere', plan([large], { status: 'pending' })],
])('the fee that is agreed to is the one of now, and a plan that %s says so', async (_case, later) => {
  const { request } = await open(plan([large]));
  await press('Pokaż wszystkie plany');
  // Answers every later request with the given plan, whatever its url. Nothing already on the
  // screen changes until something is loaded again.
  const offer = (tariff: Tariff) => request.mockImplementation(() => Promise.resolve(Response.json(tariff)));
  offer(plan([{ ...large, changePrice: 49 }]));
  // Opening the summary loads the plan again, so it shows 49 and not the 9.50 of the list.
  await press('Zmień taryfę');
  screen.getByText('49,00 zł');

  // Changed between the summary and the confirmation, so the last screen has to find out by itself
  // that the plan can no longer be ordered.
  offer(later);
  await press('Zmień taryfę');
  screen.getByText(/^Tego już nie ma w ofercie/);
  expect(screen.getByRole('button', { name: 'Potwierdzam zmianę taryfy' })).toBeDisabled();
});
