import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Row, Typography } from '@/ui-kit';

interface AmountProps {
  amount?: number;
  /** What it was before corrections. */
  formerAmount?: number;
}

/** What a bill or a document came to, at the head of its details. */
export function Amount({ amount, formerAmount }: AmountProps) {
  const { t } = useTranslation('FinancialDocumentsView');
  if (amount === undefined) return null;
  return (
    <>
      <Typography variant="bodyMedium1">{t('Amount')}</Typography>
      <Row flexWrap="wrap" alignItems="baseline" columnGap={8} marginBottom={24}>
        <Typography variant="headline4" fontVariant={['tabular-nums']}>
          {formatCurrency(amount)}
        </Typography>
        {formerAmount === undefined ? null : (
          <Typography variant="bodyMedium1" textDecorationLine="line-through">
            {`(${formatCurrency(formerAmount)})`}
          </Typography>
        )}
      </Row>
    </>
  );
}
