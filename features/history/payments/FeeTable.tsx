/*
 * Draws the inactivity fees of one month: column headings, a row for each fee, and a centred line
 * below with the days of the month. `Table` gets the parts as components and the rows get one
 * payment each. Headings and rows both take their widths from `column`, in the order 1, 2, 1, and
 * have to stay in step.
 */
import dayjs from 'dayjs';

import type { Payment } from '@/core/api';
import { formatCurrency, formatDayFullMonth, formatDayShortMonth, formatFullMonthYear } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Table, Typography } from '@/ui-kit';

import { AmountCell, Cell, HeaderCell, column } from '../tableParts';

function Header() {
  const { t } = useTranslation('PrepaidFeeInformationView');
  return (
    <>
      <HeaderCell flex={column(1)}>{t('Date')}</HeaderCell>
      <HeaderCell flex={column(2)}>{t('Package')}</HeaderCell>
      <HeaderCell flex={column(1)} textAlign="right">
        {t('Fee')}
        <Typography variant="bodySmall1">{`\n${t('VAT')}`}</Typography>
      </HeaderCell>
    </>
  );
}

/**
 * A fee without a date leaves its cell empty and without a label, so the date formatters are not
 * called with nothing. A missing description becomes an empty text.
 */
function FeeRow({ item: { paymentDate, description = '', amount } }: { item: Payment }) {
  const { t } = useTranslation('PrepaidFeeInformationView');
  return (
    <>
      <Cell
        flex={column(1)}
        accessibilityLabel={paymentDate && `${t('Date')}, ${formatDayFullMonth(paymentDate)}`}
      >
        {paymentDate && formatDayShortMonth(paymentDate)}
      </Cell>
      <Cell flex={column(2)} accessibilityLabel={`${t('Package')}, ${description}`}>
        {description}
      </Cell>
      <AmountCell flex={column(1)} accessibilityLabel={`${t('Fee')} ${formatCurrency(amount)}`}>
        {formatCurrency(amount)}
      </AmountCell>
    </>
  );
}

/** The days that the fees are for: those of the whole month. */
function Footer({ items: [first] }: { items: readonly Payment[] }) {
  // Must stay above the early return, as hooks have to run in the same order on each render.
  const { t } = useTranslation('PrepaidFeeInformationView');
  // The first fee speaks for the month, which holds only if the list is not mixed. An empty list
  // or a missing date leaves the line out.
  if (!first?.paymentDate) return null;
  // A fee of 28 February 2026 gives 28, and the line reads '1 - 28 luty 2026'.
  const daysSum = dayjs(first.paymentDate).daysInMonth();
  return (
    <Typography variant="bodySmall2">
      {t('DateFirstDay', { daysSum }) + formatFullMonthYear(first.paymentDate)}
    </Typography>
  );
}

/** What one month without activity cost. */
export const FeeTable = ({ items }: { items: readonly Payment[] }) => (
  <Table
    items={items}
    HeaderComponent={Header}
    RowComponent={FeeRow}
    FooterComponent={Footer}
    footerPosition="center"
  />
);
