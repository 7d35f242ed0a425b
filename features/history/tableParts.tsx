import { formatCurrency, formatFullMonthYear } from '@/core/format';
import { isTextLarge, Typography, type TypographyProps } from '@/ui-kit';

/** A column's share of the width. Cells of large letters stand one below the other, each as high as it must be. */
export const column = (share: number) => (isTextLarge() ? undefined : share);

export const MonthTitle = ({ date, ...props }: TypographyProps & { date?: string }) => (
  <Typography variant="bodyLarge2" accessibilityRole="header" marginBottom={8} {...props}>
    {date && formatFullMonthYear(date)}
  </Typography>
);

export const HeaderCell = (props: TypographyProps) => <Typography variant="bodySmall2" {...props} />;

/** A screen reader hears the name of the column with what stands in it. */
export const Cell = (props: TypographyProps & { accessibilityLabel: string | undefined }) => (
  <Typography variant="bodySmall1" {...props} />
);

export const AmountCell = (props: TypographyProps & { accessibilityLabel: string }) => (
  <Cell textAlign="right" fontVariant={['tabular-nums']} {...props} />
);

interface TotalProps {
  label: string;
  items: readonly { amount?: number | string }[];
}

export const Total = ({ label, items }: TotalProps) => (
  <Typography variant="bodyMedium2" fontVariant={['tabular-nums']}>
    {`${label} ${formatCurrency(items.reduce((sum, { amount = 0 }) => sum + Number(amount), 0))}`}
  </Typography>
);
