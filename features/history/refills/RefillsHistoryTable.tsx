/*
 * Draws one month of refills as a table with four columns: date, type, bonus and amount. The
 * month's items go to the kit's Table, which is given a title, a header, a row and a footer.
 * Header and rows take their widths from one shared set of shares, so the columns stay aligned,
 * and the title takes its date from the first item.
 */
import { formatCurrency, formatDayFullMonth, formatDayShortMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Center, CircledTickFilledIcon, Table } from '@/ui-kit';

import type { Refill } from './api';
import { AmountCell, Cell, HeaderCell, MonthTitle, Total, column } from '../tableParts';

/**
 * Shares of the width, 24 in all, so the date gets 5/24. With large text column() returns
 * undefined and the shares no longer apply.
 */
const columns = { date: 5, type: 9, bonus: 4, amount: 6 };

interface Month {
  items: readonly Refill[];
}

const Title = ({ items }: Month) => <MonthTitle date={items[0]?.created} />;

function Header() {
  const { t } = useTranslation('RefillsHistoryView');
  return (
    <>
      <HeaderCell flex={column(columns.date)} allowFontScaling={false}>
        {t('Date')}
      </HeaderCell>
      <HeaderCell flex={column(columns.type)} allowFontScaling={false}>
        {t('Type')}
      </HeaderCell>
      <HeaderCell flex={column(columns.bonus)} allowFontScaling={false} textAlign="center">
        {t('Bonus')}
      </HeaderCell>
      <HeaderCell flex={column(columns.amount)} allowFontScaling={false} textAlign="right">
        {t('Amount')}
      </HeaderCell>
    </>
  );
}

/**
 * A screen reader hears the full name of the month, while the cell shows the short one. The bonus
 * cell is labelled in both cases, since without a bonus it is empty and would say nothing.
 */
function RefillRow({ item: { created, description = '', bonus = false, amount } }: { item: Refill }) {
  const { t } = useTranslation('RefillsHistoryView');
  return (
    <>
      <Cell
        flex={column(columns.date)}
        accessibilityLabel={created && `${t('Date')}, ${formatDayFullMonth(created)}. `}
      >
        {created && formatDayShortMonth(created)}
      </Cell>
      <Cell flex={column(columns.type)} accessibilityLabel={`${t('Type')} ${description}. `}>
        {description}
      </Cell>
      <Center flex={column(columns.bonus)} accessibilityLabel={`${bonus ? t('Bonus') : t('NoBonus')}. `}>
        {bonus && <CircledTickFilledIcon size={16} />}
      </Center>
      <AmountCell
        flex={column(columns.amount)}
        accessibilityLabel={`${t('Amount')} ${formatCurrency(amount)}. `}
      >
        {formatCurrency(amount)}
      </AmountCell>
    </>
  );
}

/**
 * The sum counts a missing amount as 0 and turns text into numbers.
 */
function Footer({ items }: Month) {
  const { t } = useTranslation('RefillsHistoryView');
  return <Total label={t('Total')} items={items} />;
}

/** The refills of one month. */
export const RefillsHistoryTable = ({ items }: Month) => (
  <Table
    items={items}
    TitleComponent={Title}
    HeaderComponent={Header}
    RowComponent={RefillRow}
    FooterComponent={Footer}
  />
);
