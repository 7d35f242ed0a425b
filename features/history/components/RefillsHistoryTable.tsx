/*
 * Draws the refills of one month as a table with a title, column headings, a row for each refill
 * and a total. The parts are separate components that `Table` puts together from the same list of
 * items. Headings and rows share the widths 2, 4, 2 and 3, which have to change together or the
 * columns no longer line up.
 */
import { formatCurrency, formatDayFullMonth, formatDayShortMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Center, CircledTickFilledIcon, Table } from '@/ui-kit';

import type { Refill } from '../api/refillsHistory';
import { AmountCell, Cell, HeaderCell, MonthTitle, Total } from './tableParts';

interface Month {
  items: readonly Refill[];
}

/**
 * The first refill gives the date for the whole table, so the list must hold a single month. An
 * empty list gives an undefined date.
 */
const Title = ({ items }: Month) => <MonthTitle date={items[0]?.created} />;

function Header() {
  const { t } = useTranslation('RefillsHistoryView');
  return (
    <>
      <HeaderCell flex={2} allowFontScaling={false}>
        {t('Date')}
      </HeaderCell>
      <HeaderCell flex={4} allowFontScaling={false}>
        {t('Type')}
      </HeaderCell>
      <HeaderCell flex={2} allowFontScaling={false} textAlign="center">
        {t('Bonus')}
      </HeaderCell>
      <HeaderCell flex={3} allowFontScaling={false} textAlign="right">
        {t('Amount')}
      </HeaderCell>
    </>
  );
}

/**
 * A missing description becomes an empty text and a missing bonus counts as none. The tick has no
 * text of its own, so its cell carries a label in both cases, also when nothing is drawn.
 */
function RefillRow({ item: { created, description = '', bonus = false, amount } }: { item: Refill }) {
  const { t } = useTranslation('RefillsHistoryView');
  return (
    <>
      <Cell flex={2} accessibilityLabel={`${t('Date')}, ${formatDayFullMonth(created)}. `}>
        {formatDayShortMonth(created)}
      </Cell>
      <Cell flex={4} accessibilityLabel={`${t('Type')} ${description}. `}>
        {description}
      </Cell>
      <Center flex={2} accessible accessibilityLabel={`${bonus ? t('Bonus') : t('NoBonus')}. `}>
        {bonus && <CircledTickFilledIcon size={16} />}
      </Center>
      <AmountCell flex={3} accessibilityLabel={`${t('Amount')} ${formatCurrency(amount)}. `}>
        {formatCurrency(amount)}
      </AmountCell>
    </>
  );
}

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
