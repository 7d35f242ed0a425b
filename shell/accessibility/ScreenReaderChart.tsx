import { useEffect, useRef } from 'react';

import { useTranslation } from '@/core/i18n';
import { focusElement } from '@/platform/accessibility';
import { Column, Expandable, Typography } from '@/ui-kit';

const FOCUS_DELAY = 100;

/** Says what the list is and takes the screen reader there. */
function Header() {
  const { t } = useTranslation('accessible');
  const header = useRef(null);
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

interface ScreenReaderChartProps {
  /** What is drawn, place by place. */
  rows: readonly string[];
  /** Says what the chart is about. */
  hint?: string;
}

/** A chart in words, for those who cannot see it. */
export function ScreenReaderChart({ rows, hint }: ScreenReaderChartProps) {
  const { t } = useTranslation('accessible');
  return (
    <Expandable accessibilityDescriptionHint={hint}>
      <Column>
        <Header />
        {rows.map((row, position) => (
          <Typography key={position} variant="bodyMedium1">
            {`${row}, ${t('Chart.Position')} ${position + 1}. ${t('Chart.Total')} ${rows.length}`}
          </Typography>
        ))}
      </Column>
    </Expandable>
  );
}
