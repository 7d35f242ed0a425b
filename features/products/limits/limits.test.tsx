/*
 * Runs the limit screens as a customer would, against canned answers, and looks at the texts shown
 * and the requests sent. The helper open starts the group at one of the two limits and adds sent,
 * which collects the bodies of the changes. The checks on a typed store limit are also tested
 * directly, without a screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openGroup, press, settle } from '@/test/openGroup';

import { checkNewLimit } from './checkNewLimit';
import { premiumRateGroup } from './PremiumRateGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
// Real timers come back after each test, so the fake ones do not leak into the next.
afterEach(() => jest.useRealTimers());

const msisdn = '48600100101';
const path = `/api/v1/subscription/${msisdn}`;
/**
 * A function, so that each use gets a Response of its own.
 */
const done = () => new Response(null, { status: 204 });
/**
 * With 30 of 100 used, the details screen should show 70,00 left.
 */
const limit = { total: 100, used: 30, status: 'active', productId: 'P', type: 'limit' };

/**
 * The answers of a test are spread last and so replace the defaults for the same method and path.
 */
const open = async (name: 'PremiumRateDetailsView' | 'GooglePlayLimitView', answers: object) => {
  const view = await openGroup(premiumRateGroup, name, {
    context: { msisdn, billAccountCode: '1' },
    elsewhere: ['ManageConsentsGroup'],
    answers: {
      'GET /api/v1/product/premium-rate/available-amounts': { amounts: [0, 30, 60] },
      [`GET ${path}/premium-rate`]: limit,
      [`GET ${path}/partner/GP/limit`]: { amount: 50, usage: 20 },
      ...answers,
    },
  });
  // Keeps requests under the path of the number that are not GET. The nested defaults count a call
  // without options, or without a method, as GET.
  const sent = () =>
    view.request.mock.calls
      .filter(([url, { method = 'GET' } = {}]) => url.startsWith(path) && method !== 'GET')
      .map(([, options]) => JSON.parse(options!.body as string) as object);
  return { ...view, sent };
};

describe('the limit for special numbers', () => {
  // The same steps run twice: an accepted order, and one with no answer defined, which must end on
  // the failure title.
  test.each([
    [done(), 'Zlecenie zmiany limitu Premium zostało przyjęte'],
    [undefined, 'Przepraszamy, nie udało się przyjąć zlecenia zmiany limitu'],
  ])('is changed to one of those on offer', async (answer, title) => {
    const { sent } = await open('PremiumRateDetailsView', { [`PATCH ${path}/premium-rate`]: answer });
    screen.getByText('100,00 zł / miesiąc');
    screen.getByText('Pozostało 70,00 zł z 100,00 zł');
    await press('Zmień limit');
    await press('Zmień');
    // Pressing without a choice must send nothing and show the message; choosing an amount then
    // removes it.
    expect(sent()).toEqual([]);
    screen.getByText('Kwota jest wymagana');
    await press(/60/, 'radio');
    expect(screen.queryByText('Kwota jest wymagana')).toBeNull();
    await press('Zmień');
    expect(sent()).toEqual([{ amount: '60', productId: 'P', status: 'active', type: 'limit' }]);
    screen.getByRole('header', { name: title });
  });

  test('is on its way, also when the answer to the order was lost', async () => {
    // A copy, because the test changes its status later and the shared limit must stay as it is
    // for the others.
    const answer = { ...limit };
    await open('PremiumRateDetailsView', {
      [`GET ${path}/premium-rate`]: answer,
      [`PATCH ${path}/premium-rate`]: new Response('<h1>Gateway Time-out</h1>', { status: 504 }),
    });
    await press('Zmień limit');
    await press(/60/, 'radio');
    // Switched after the form has loaded, so the fresh read that follows the 504 finds "pending"
    // and the order counts as accepted.
    answer.status = 'pending';
    await press('Zmień');
    screen.getByRole('header', { name: 'Zlecenie zmiany limitu Premium zostało przyjęte' });
  });

  // Even with an amount chosen the button stays disabled, since the order needs the product fields
  // of the limit.
  test('cannot be changed while it is not known', async () => {
    await open('PremiumRateDetailsView', { [`GET ${path}/premium-rate`]: undefined });
    await press('Zmień limit');
    await press(/60/, 'radio');
    expect(screen.getByRole('button', { name: 'Zmień' })).toBeDisabled();
  });

  test('cannot be changed while a change is under way', async () => {
    await open('PremiumRateDetailsView', { [`GET ${path}/premium-rate`]: { ...limit, status: 'pending' } });
    screen.getByRole('header', { name: 'Zmiana w trakcie realizacji' });
    expect(screen.queryByRole('button', { name: 'Zmień limit' })).toBeNull();
  });
});

// The rows follow the order of the checks: "0,00" is refused when the limit is already 0 but
// allowed in place of 50, 150 is still accepted and 150,01 is not. Negative amounts and words fall
// through to the last check.
test.each([
  ['', 50, 'Kwota jest wymagana'],
  ['50,00', 50, ' Wpisz inną kwotę, niż obecny limit.'],
  ['0,00', 0, ' Wpisz inną kwotę, niż obecny limit.'],
  ['0,00', 50, undefined],
  ['150', undefined, undefined],
  ['150,01', 50, 'Kwota nie może być większa niż 150 zł'],
  ['-5', 50, 'Niepoprawna kwota'],
  ['dużo', 50, 'Niepoprawna kwota'],
])('a store limit of "%s" in place of %p', (text, current, problem) => {
  // Turns any whitespace, non-breaking spaces included, into plain spaces so that formatted
  // amounts can be compared with the texts above.
  expect(checkNewLimit(text, current)?.replace(/\s/g, ' ')).toBe(problem);
});

test('the store limit is typed', async () => {
  const { sent } = await open('GooglePlayLimitView', { [`POST ${path}/partner/GP/limit`]: done() });
  screen.getByText('50 zł / miesiąc');
  screen.getByText('Pozostało 30,00 zł z 50,00 zł');
  await press('Zmień limit');
  const field = screen.getByLabelText(/^Ustaw limit/);
  fireEvent.changeText(field, '12,5');
  expect(field).toHaveProp('selectTextOnFocus', true);
  // Leaving the field completes the text to "12,50"; the order then carries the number 12.5.
  fireEvent(field, 'endEditing', { nativeEvent: { text: '12,5' } });
  await settle();
  expect(field).toHaveDisplayValue('12,50');
  await press('Zmień');
  expect(sent()).toEqual([{ amount: 12.5 }]);
  screen.getByText('12,50 zł / miesiąc');
  // Closing pops the result alone, which brings back the store limit.
  await press('Zamknij');
  screen.getByRole('header', { name: 'Limit Google Play' });
});
