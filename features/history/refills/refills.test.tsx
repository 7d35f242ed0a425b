/*
 * Opens the refills screen with two refills from different years and checks the order of the
 * months and the labels for a screen reader. The clock is fixed, as the query counts its year back
 * from now.
 */
import { screen } from '@testing-library/react-native';

import { openGroup } from '@/test/openGroup';

import { historyGroup } from '../HistoryGroup';
import { context, now, path, texts } from '../testing/march';

beforeEach(() => {
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

test('refills stand month by month and say whether they brought a bonus', async () => {
  const refill = (created: string, bonus: boolean) => ({ created, bonus, description: 'Online', amount: 25 });
  // The older refill comes first in the answer, so the expected order proves the sorting.
  await openGroup(historyGroup, 'RefillsHistoryView', {
    context,
    answers: {
      [`GET ${path}/refills/history`]: {
        history: [refill('2025-12-30T10:00:00Z', false), refill('2026-01-02T10:00:00Z', true)],
      },
    },
  });
  expect(texts(/^\D+ 202\d$/)).toEqual(['styczeń 2026', 'grudzień 2025']);
  // The labels are read from the props, which keep the trailing space that the pattern does not
  // mention.
  expect(
    screen.getAllByLabelText(/^(Bonus|Brak bonusu)\.$/).map((one) => one.props.accessibilityLabel),
  ).toEqual(['Bonus. ', 'Brak bonusu. ']);
  screen.getByLabelText('Data, 2 stycznia.');
});
