/*
 * Renders the row for a table of usages and checks the text after the title and the value handed
 * to the bar.
 */
import { screen } from '@testing-library/react-native';

import type { PackageUsage } from '@/core/api';
import { renderScreen } from '@/test/renderScreen';
import { ProgressBar } from '@/ui-kit';

import { PackageUsageRow } from './PackageUsageRow';

const reload = (remaining: number) => ({ unit: 'reload', remaining, total: 10 });

// The text rounds top-ups but the bar does not: 2.6 of 10 reads as 3 and still gives 26. The share
// is not capped either, so 12 of 10 gives 120.
test.each<[PackageUsage, text: string, share: number | undefined]>([
  [{ remaining: 7.24, total: 10, unit: 'GB' }, 'Pozostało 7,2 GB', 72.4],
  [{ remaining: 0, total: 10, unit: 'GB' }, 'Pozostało 0,0 GB', 0],
  [{ remaining: 3, unit: 'GB' }, 'Pozostało 3,0 GB', undefined],
  [{ unlimited: true, remaining: 0, total: 0 }, 'bez limitu', 100],
  [reload(1), '1 doładowanie', 10],
  [reload(2.6), '3 doładowania', 26],
  [reload(12), '12 doładowań', 120],
  [reload(0), '0 doładowań', 0],
  [{ total: 10, unit: 'GB' }, '', undefined],
  [{}, '', undefined],
])('%j reads "%s"', (usage, text, share) => {
  renderScreen(<PackageUsageRow testID="row" title="Internet" usage={usage} />);
  expect(screen.getByTestId('row')).toHaveTextContent(`Internet${text}`);
  // The query variant does not throw on no match, so a missing bar is compared as undefined.
  const [bar] = screen.UNSAFE_queryAllByType(ProgressBar.type);
  expect(bar?.props.value).toEqual(share === undefined ? undefined : expect.closeTo(share));
});
