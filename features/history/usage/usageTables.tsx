/*
 * Holds the header and the row of the usage table for each kind of connection, paired in
 * `usageTables` so that a list can pick both by kind. Headers and rows take their widths from the
 * same `columns`, which keeps headings above their cells. The cells of a row carry a spoken label
 * besides their text, naming the heading that a screen reader would otherwise not read with the
 * value.
 */
import { formatCurrency, formatHourMinutes, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { UsageConnectionType } from '@/core/store';
import { useContacts } from '@/shell/contacts';
import { Column, DollarIcon, Row, Typography } from '@/ui-kit';

import { callDurationText } from './usageTexts';
import { AmountCell, Cell, HeaderCell, column } from '../tableParts';
import type { UsageHistoryEntry } from './api';

interface Use {
  item: UsageHistoryEntry;
}

/**
 * Shares of the width, passed through `column` by headers and rows alike. A number written
 * directly into one of them would put its cells out of line with the rest.
 */
export const columns = { time: 3, middle: 4, fee: 3 } as const;

const useTexts = () => useTranslation('UsageHistoryView').t;

function FeeHeader() {
  const t = useTexts();
  return <HeaderCell flex={column(columns.fee)} textAlign="right">{`${t('Fee')}\n${t('VAT')}`}</HeaderCell>;
}

function DataHeader() {
  const t = useTexts();
  return (
    <>
      <HeaderCell flex={column(columns.time)}>{t('Hour')}</HeaderCell>
      <HeaderCell flex={column(columns.middle)} textAlign="center">
        {t('Usage')}
      </HeaderCell>
      <FeeHeader />
    </>
  );
}

function VoiceHeader() {
  const t = useTexts();
  return (
    <>
      <HeaderCell flex={column(columns.time)}>{`${t('Hour')}\n${t('CallDuration')}`}</HeaderCell>
      <HeaderCell flex={column(columns.middle)}>{t('Number')}</HeaderCell>
      <FeeHeader />
    </>
  );
}

function SmsHeader() {
  const t = useTexts();
  return (
    <>
      <HeaderCell flex={column(columns.time)}>{t('Hour')}</HeaderCell>
      <HeaderCell flex={column(columns.middle)}>{t('Number')}</HeaderCell>
      <FeeHeader />
    </>
  );
}

/** When it was, with a sign if it cost something, and for a call how long it took. */
function Time({ item: { date, amount = 0 }, duration }: Use & { duration?: string }) {
  const t = useTexts();
  const time = date && formatHourMinutes(date);
  // Whatever is missing drops out of the label. A call of 65 seconds adds "(00:01:05)" after its
  // hour, while data and messages pass no duration.
  const spoken = [time && `${t('Hour')} ${time}`, duration && `${t('CallDurationFullText')} ${duration}`];
  return (
    <Row flex={column(columns.time)} columnGap={4}>
      <Cell accessibilityLabel={spoken.filter(Boolean).join(' ')}>
        {time}
        {duration ? <Typography variant="hintText1">{`\n${duration}`}</Typography> : null}
      </Cell>
      {Number(amount) !== 0 && <DollarIcon size={16} marginTop={2} />}
    </Row>
  );
}

function Fee({ item: { amount } }: Use) {
  const t = useTexts();
  const fee = formatCurrency(amount);
  return (
    <AmountCell flex={column(columns.fee)} accessibilityLabel={`${t('Fee')}. ${t('VAT')}. ${fee}`}>
      {fee}
    </AmountCell>
  );
}

/**
 * The name is shown above the number only if the contacts know it; otherwise the number stands
 * alone, in the text and in the label.
 */
function OtherParty({ item: { description } }: Use) {
  const t = useTexts();
  const { getContactName } = useContacts();
  const name = getContactName(description);
  const number = formatMsisdn(description);
  return (
    <Column flex={column(columns.middle)}>
      <Cell accessibilityLabel={[t('Number'), name, number].filter(Boolean).join(' ')}>
        {name ? <Typography variant="bodySmall2">{`${name}\n`}</Typography> : null}
        {number}
      </Cell>
    </Column>
  );
}

function DataRow({ item }: Use) {
  const t = useTexts();
  const { usage = '', unit = '', description } = item;
  // The digits stay as the operator sent them, only with a decimal comma: 1.456 reads "1,456 GB"
  // here, though the sums round it to "1,46 GB".
  const used = `${String(usage).replace('.', ',')} ${unit}`;
  return (
    <>
      <Time item={item} />
      <Cell
        flex={column(columns.middle)}
        textAlign="center"
        accessibilityLabel={[t('Usage'), used, description].filter(Boolean).join(' ')}
      >
        {description ? `${used}\n${description}` : used}
      </Cell>
      <Fee item={item} />
    </>
  );
}

/**
 * A length that is missing or is no number counts as 0 and reads "(00:00:00)", where the bare
 * conversion would show NaN.
 */
const VoiceRow = ({ item }: Use) => (
  <>
    <Time item={item} duration={callDurationText(Number(item.usage) || 0)} />
    <OtherParty item={item} />
    <Fee item={item} />
  </>
);

/**
 * The `usage` of a message is not shown, so `Time` has the hour alone.
 */
const SmsRow = ({ item }: Use) => (
  <>
    <Time item={item} />
    <OtherParty item={item} />
    <Fee item={item} />
  </>
);

/**
 * `satisfies` makes a kind without a table a compile error, yet keeps the exact component types of
 * each entry.
 */
export const usageTables = {
  data: { HeaderComponent: DataHeader, RowComponent: DataRow },
  voice: { HeaderComponent: VoiceHeader, RowComponent: VoiceRow },
  sms_mms: { HeaderComponent: SmsHeader, RowComponent: SmsRow },
} satisfies Record<UsageConnectionType, object>;
