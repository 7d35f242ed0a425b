/*
 * Reads the points of the payments graph out as lines of text inside an expandable section. When
 * the header mounts, it draws the screen reader's focus to itself, so that listening starts above
 * the first line.
 */
import { useEffect, useRef } from 'react';

import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { focusElement } from '@/platform/accessibility';
import { Column, Expandable, Typography } from '@/ui-kit';

import type { PaymentsGraphPoint } from '../graphPoints';

const FOCUS_DELAY = 100;

/** Says what the list is and takes the screen reader there. */
function Header() {
  const { t } = useTranslation('accessible');
  const header = useRef(null);
  // Runs once for each mount. The focus waits 100 ms, and unmounting before that cancels it, so
  // that no focus is asked for on a header that is gone.
  useEffect(() => {
    const waiting = setTimeout(() => focusElement(header), FOCUS_DELAY);
    return () => clearTimeout(waiting);
  }, []);
  return (
    <Typography ref={header} variant="bodyMedium2" accessibilityRole="header">
      {t('ScreenReaderChart')}
    </Typography>
  );
}

/** The graph in words. */
export function ScreenReaderPaymentsGraph({ data }: { data: PaymentsGraphPoint[] }) {
  const { t } = useTranslation('accessible');
  // Positions are spoken from 1: of 5 points, the one at index 2 is announced as position 3 with a
  // total of 5.
  return (
    <Expandable>
      <Column>
        <Header />
        {data.map(({ month, y }, position) => (
          <Typography key={position} variant="bodyMedium1">
            {`${month}, ${formatCurrency(y)}, ${t('Chart.Position')} ${position + 1}. ${t('Chart.Total')} ${data.length}`}
          </Typography>
        ))}
      </Column>
    </Expandable>
  );
}
