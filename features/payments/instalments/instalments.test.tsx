/*
 * Runs the instalments screens through their real group with canned answers for the plans request.
 * The tests cover the way from a product to its schedule, the empty and failed states, and giving
 * an agreement a name and removing it.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openGroup, press } from '@/test/openGroup';

import { installmentsGroup } from './InstallmentsGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const context = { agreementId: 'RAT/1', billAccountCode: '1' };
/**
 * The number sets both the month and the amount: installment(3, false) is due on 2026-03-05 and
 * costs 30. Only 1 to 9 give a valid month, because of the fixed leading zero.
 */
const installment = (sequenceNumber: number, paid: boolean) => ({
  sequenceNumber,
  paid,
  dueDate: `2026-0${sequenceNumber}-05`,
  amount: 10 * sequenceNumber,
});
/**
 * The instalments are out of order on purpose (4, 2, 3, 1), so the schedule test fails if they are
 * not sorted.
 */
const plan = {
  id: 'RAT/1',
  salesDate: '2026-01-01',
  status: 'ACTIVE',
  installments: [installment(4, false), installment(2, true), installment(3, false), installment(1, true)],
  products: [{ name: 'Telefon' }, { name: 'Słuchawki' }],
};
/**
 * An empty array is truthy and becomes an answer without plans, whereas undefined stays undefined
 * and stands for a request that gets no answer.
 */
const openPlans = (installmentPlans?: object[]) =>
  openGroup(installmentsGroup, 'InstallmentsView', {
    context,
    answers: { 'GET /api/v1/installment-plans': installmentPlans && { installmentPlans } },
  });

// Pressing the second product shows that it leads to the instalments of the plan it shares with
// the first. Paid ones read "z" with their date and open ones "do", in the order 1 to 4.
test('each product of a plan leads to the schedule, what is paid first', async () => {
  await openPlans([plan, { ...plan, status: 'PAID_OFF', products: [{ name: 'Tablet' }] }]);
  screen.getByText('Umowa rozliczona');
  await press('Słuchawki');
  expect(screen.getAllByText(/^Płatność/).map(({ props }) => props.children)).toEqual([
    'Płatność z 5 stycznia',
    'Płatność z 5 lutego',
    'Płatność do 5 marca',
    'Płatność do 5 kwietnia',
  ]);
});

test('a plan without a word of what was bought is shown all the same', async () => {
  await openPlans([{ ...plan, products: null }]);
  await press(/^Umowa ratalna/);
  screen.getByText('Raty nieopłacone');
});

test.each([
  ['no plans', [], 'Nie masz żadnych umów ratalnych'],
  ['no answer', undefined, /^Przepraszamy/],
])('with %s', async (_name, plans, text) => {
  await openPlans(plans);
  screen.getByText(text);
});

test('an agreement takes a short name and can lose it again', async () => {
  const { getState } = await openPlans([plan]);
  const rename = async (name: string) => {
    await press('Zmień nazwę umowy');
    fireEvent.changeText(screen.getByLabelText('Nazwa'), name);
  };
  // Seventeen characters, one more than the limit, so saving is blocked.
  await rename('12345678901234567');
  screen.getByText('Nazwa nie może przekraczać 16 znaków');
  expect(screen.getByRole('button', { name: 'Zapisz' })).toBeDisabled();
  // Eighteen characters are typed, but the outer spaces do not count: the remaining 16 are
  // accepted and stored trimmed.
  fireEvent.changeText(screen.getByLabelText('Nazwa'), ' 1234567890123456 ');
  await press('Zapisz');
  expect(getState().agreementsName.names).toEqual({ 'RAT/1': '1234567890123456' });
  // Saving an empty name removes the agreement's entry instead of storing an empty string.
  await rename('');
  await press('Zapisz');
  expect(getState().agreementsName.names).toEqual({});
});
