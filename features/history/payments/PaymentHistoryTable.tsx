/*
 * Draws one month of payments as a table: a heading with the month, a header row, a row for each
 * payment and a total. The exported component hands the items and the parts to the kit's Table.
 * The title reads its date from the first item alone, so the caller must pass payments of a single
 * month. A flag picks between a plain title and one with a button that opens the refills.
 */
import type { Payment } from '@/core/api';
import { formatCurrency, formatDayShortMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { Box, CardIcon, LinkButton, Row, Table } from '@/ui-kit';

import { AmountCell, Cell, HeaderCell, MonthTitle, Total, column } from '../tableParts';

/**
 * Both the size of the icon and the width of the box kept for it, so descriptions line up whether
 * or not a row has an icon.
 */
const ICON = 16;

interface Month {
  items: readonly Payment[];
}

const Title = ({ items }: Month) => <MonthTitle date={items[0]?.paymentDate} />;

/**
 * The row brings the bottom margin of 8 itself, so the title's own default of 8 is set to 0;
 * otherwise the two would add up.
 */
function TitleWithRefills({ items }: Month) {
  const { t } = useTranslation('PaymentHistoryView');
  const navigation = useAppNavigation();
  return (
    <Row flexWrap="wrap" justifyContent="space-between" columnGap={16} marginBottom={8}>
      <MonthTitle date={items[0]?.paymentDate} marginBottom={0} />
      <LinkButton hideIcon flexShrink={1} onPress={() => navigation.navigate('RefillsHistoryView')}>
        {t('History')}
      </LinkButton>
    </Row>
  );
}

/**
 * The 24 before the package heading is the icon box of a row, 16, plus its right margin, 8. Change
 * one and the heading no longer stands above the descriptions.
 */
function Header() {
  const { t } = useTranslation('PaymentHistoryView');
  return (
    <>
      <HeaderCell flex={column(2)}>{t('Date')}</HeaderCell>
      <Row flex={column(5)} paddingRight={8}>
        <HeaderCell marginLeft={24}>{t('Package')}</HeaderCell>
      </Row>
      <HeaderCell flex={column(3)} textAlign="right">{`${t('Fee')}\n${t('VAT')}`}</HeaderCell>
    </>
  );
}

/**
 * Without a date the first cell stays empty and gets no label, so no bare column name is read out.
 */
function PaymentRow({ item: { paymentDate, paymentType, description = '', amount } }: { item: Payment }) {
  const { t } = useTranslation('PaymentHistoryView');
  const date = paymentDate && formatDayShortMonth(paymentDate);
  const fee = formatCurrency(amount);
  return (
    <>
      <Cell flex={column(2)} accessibilityLabel={date && `${t('Date')}: ${date}`}>
        {date}
      </Cell>
      <Row flex={column(5)} paddingRight={8}>
        <Box width={ICON} marginRight={8} paddingTop={2}>
          {paymentType === 'Subscription' && <CardIcon size={ICON} />}
        </Box>
        <Cell flex={1} accessibilityLabel={`${t('Package')}, ${description}`}>
          {description}
        </Cell>
      </Row>
      <AmountCell flex={column(3)} accessibilityLabel={`${t('Fee')}, ${t('VAT')}, ${fee}`}>
        {fee}
      </AmountCell>
    </>
  );
}

function Footer({ items }: Month) {
  const { t } = useTranslation('PaymentHistoryView');
  return <Total label={t('Total')} items={items} />;
}

interface PaymentHistoryTableProps extends Month {
  /** Leads to the refills as well. */
  showNavigationButton: boolean;
}

/** The payments of one month. */
export const PaymentHistoryTable = ({ items, showNavigationButton }: PaymentHistoryTableProps) => (
  <Table
    items={items}
    TitleComponent={showNavigationButton ? TitleWithRefills : Title}
    HeaderComponent={Header}
    RowComponent={PaymentRow}
    FooterComponent={Footer}
  />
);
