/*
 * Draws the usage of one day as a table: a title with the day, columns that depend on the kind of
 * usage, and a footer with the totals. The title and footer are the same for each kind, while the
 * remaining parts come from usageTables. All items must be of one day, since the title reads the
 * date of the first.
 */
import { memo } from 'react';

import { capitalize, formatCurrency, formatDayFullMonth, formatWeekday, isToday } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { UsageConnectionType } from '@/core/store';
import { SectionTitle, Table, Typography } from '@/ui-kit';

import { column } from '../tableParts';
import { dataTotalText } from './dataTotalText';
import { columns, usageTables } from './usageTables';
import type { UsageHistoryEntry } from './api';

interface Day {
  items: readonly UsageHistoryEntry[];
}

/**
 * With no items or no date there is no title at all, rather than one with an invalid date.
 */
function Title({ items }: Day) {
  const { t } = useTranslation('UsageHistoryView');
  const date = items[0]?.date;
  if (!date) return null;
  const day = isToday(date) ? capitalize(t('Today')) : formatWeekday(date);
  return <SectionTitle>{`${day}, ${formatDayFullMonth(date)}`}</SectionTitle>;
}

function Footer({ items }: Day) {
  const { t } = useTranslation('UsageHistoryView');
  // Number() matters for amounts that come as text: 0 + '1.2' would join them to '01.2' instead of
  // adding. A missing amount counts as 0.
  const fees = items.reduce((sum, { amount = 0 }) => sum + Number(amount), 0);
  return (
    <>
      <Typography variant="bodySmall2" flex={column(columns.time)}>
        {t('Total')}
      </Typography>
      <Typography variant="bodySmall2" flex={column(columns.middle)} textAlign="center">
        {dataTotalText(items)}
      </Typography>
      <Typography
        variant="bodySmall2"
        flex={column(columns.fee)}
        textAlign="right"
        fontVariant={['tabular-nums']}
      >
        {formatCurrency(fees)}
      </Typography>
    </>
  );
}

/** What was used on one day. */
export const UsageDetailsTable = memo(function UsageDetailsTable({
  items,
  kind,
}: Day & { kind: UsageConnectionType }) {
  // The parts of the kind are spread last, so a title or footer given there would win over these.
  return <Table items={items} TitleComponent={Title} FooterComponent={Footer} {...usageTables[kind]} />;
});
