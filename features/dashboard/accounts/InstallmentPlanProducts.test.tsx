/*
 * Checks the wording and the bar for the instalments that are left, across the text forms and a
 * plan without instalments.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@/test/renderScreen';
import { ProgressBar } from '@/ui-kit';

import { InstallmentPlanProducts } from './InstallmentPlanProducts';

const plan = (all: number, paidCount: number) =>
  Array.from({ length: all }, (_, index) => ({
    sequenceNumber: index + 1,
    paid: index < paidCount,
    dueDate: '2026-01-01',
    amount: 10,
  }));

// With 21 of 24 paid, 3 are left and the bar gets 3 / 24 * 100 = 12.5. No instalments must give 0,
// not the NaN of 0 / 0.
test.each([
  [24, 21, 'Pozostały 3 raty', 12.5],
  [24, 23, 'Pozostała 1 rata', 100 / 24],
  [24, 2, 'Pozostało 22 rat', 2200 / 24],
  [24, 24, 'Pozostało 0 rat', 0],
  [0, 0, 'Pozostało 0 rat', 0],
])('of %i instalments %i are paid: "%s"', (all, paid, text, share) => {
  renderScreen(
    <InstallmentPlanProducts
      products={[{ name: 'Telefon' }, { name: 'Słuchawki' }]}
      installments={plan(all, paid)}
    />,
  );
  // Both products share the plan, so the text appears twice.
  expect(screen.getAllByText(text)).toHaveLength(2);
  const [bar] = screen.UNSAFE_getAllByType(ProgressBar.type);
  expect(bar?.props.value).toBeCloseTo(share);
});
